namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>
/// The lesson of the first game ever: a single pair, and a hand that pulls the band between the two. If they have rolled too far apart, the
/// hand first shows how to tilt the machine.
/// </summary>
sealed class Tutorial : Component
{
    public const string SaveKey = "ConnectPairTutorial";

    const float DelayForInput = 2, DelayForTilt = 1, DelayForHelper = 2, Patience = 0.5f;

    float patience;

    public event Action? OnTutorialCompleted;

    public required PairItemProducer Producer { get; init; }
    public required PairItemsBinder Binder { get; init; }
    public required PairsHelper Helper { get; init; }
    public required SmartphoneAccelerationHelper TiltHelper { get; init; }

    public static bool IsNeedTutorial => !Preferences.HasKey(SaveKey);

    public void StartTutorial()
    {
        Binder.Locks++;
        this.Invoke(() => Binder.Locks--, DelayForInput);
        this.Invoke(TiltHelper.ActivateHelper, DelayForTilt);
        Producer.SpawnPairs(1);
        (patience, Helper.Patience) = (Helper.Patience, float.MaxValue);
        Producer.OnAllItemsPaired += Complete;
        this.Invoke(() => Helper.Patience = Patience, DelayForHelper);
    }

    void Complete()
    {
        Producer.OnAllItemsPaired -= Complete;
        Preferences.SetInt(SaveKey, 1);
        Helper.Patience = patience;
        OnTutorialCompleted?.Invoke();
    }
}
