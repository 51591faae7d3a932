/*
 * Runs a two-second routine that locks the binder and freezes the producer's toys, lights up two
 * near twins with the band between them after the first second, and undoes it all after the next.
 */
namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Shows a pair that can be joined now: all toys freeze in the dark, and two light up.</summary>
sealed class BindHelperSystem : Component
{
    const float Darkness = 1, Light = 1;

    public event Action? OnHelperCompleted;

    public required PairItemProducer Producer { get; init; }
    public required PairItemsBinder Binder { get; init; }

    public bool IsHelping { get; private set; }

    public void ActivateHelper()
    {
        if (!IsHelping) Run(HelperRoutine);
    }

    async Task HelperRoutine()
    {
        IsHelping = true;
        Binder.Locks++;
        // A copy, so that the very toys frozen here are released later, whatever the producer
        // offers by then.
        PairItem[] items = [.. Producer.PairItemsForBinding];
        foreach (var item in items) item.SetHiddenState();
        var pair = Producer.NearTwins;
        await Delay.Seconds(Darkness);
        // Without near twins the toys just stay dark for both seconds.
        if (pair != null)
        {
            foreach (var item in pair) item.SetHighlightState();
            Binder.EnableLineForPairItems(pair[0], pair[1]);
        }
        await Delay.Seconds(Light);
        foreach (var item in items) item.SetDefaultState();
        Binder.DisableLine();
        Binder.Locks--;
        IsHelping = false;
        // Comes last, so that listeners find IsHelping false and the lock given back.
        OnHelperCompleted?.Invoke();
    }
}
