namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// Locks all buttons while a ball rolls or cards are shuffled. Locks may overlap; the buttons react again when the last one has ended.
/// </summary>
sealed class InputsLocker : Component
{
    const float ForPurchase = 2.6f, ForShuffle = 1.2f;

    int locks;

    public required BannersController Controller { get; init; }
    public required IReadOnlyList<AlphaGroup> Receivers { get; init; }

    protected override void OnCreate()
    {
        Controller.OnBannerPurchased += _ => DisableInputsForTime(ForPurchase);
        Controller.OnShufflePurchased += _ => DisableInputsForTime(ForShuffle);
    }

    public void DisableInputsForTime(float seconds) => Run(LockFor(seconds));

    IEnumerator LockFor(float seconds)
    {
        Lock(1);
        yield return Wait.Seconds(seconds);
        Lock(-1);
    }

    void Lock(int more)
    {
        locks += more;
        foreach (var receiver in Receivers) receiver.Interactable = locks == 0;
    }
}
