namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>
/// The first game ever begins with a single pair, and a hand that pulls the band between them. If they have rolled too far apart, it shows
/// first how the machine is tilted.
/// </summary>
sealed class Tutorial : Component
{
    public const string SaveKey = "ConnectPairTutorial";

    const float DelayForInput = 2, DelayForTilt = 1, DelayForHelper = 2, HandTime = 1;

    static readonly Vector2 aside = new(-70, 0);

    PairItem[] activePairItems = [];
    FingerTutorial? finger;
    bool isHelping, wasNear;

    public event Action? OnTutorialCompleted;

    public required PairItemProducer Producer { get; init; }
    public required PairItemsBinder Binder { get; init; }
    public required TiltDish Dish { get; init; }
    public required SmartphoneAccelerationHelper TiltHelper { get; init; }

    public static bool IsNeedTutorial => !Preferences.HasKey(SaveKey);

    protected override void OnDisable() => finger?.Stop();

    public void StartTutorial()
    {
        Binder.Locks++;
        this.Invoke(() => Binder.Locks--, DelayForInput);
        this.Invoke(TiltHelper.ActivateHelper, DelayForTilt);
        Producer.SpawnPairs(1);
        activePairItems = [.. Producer.PairItemsForBinding];
        Producer.OnAllItemsPaired += Complete;
        this.Invoke(StartHelper, DelayForHelper);
    }

    void StartHelper() => isHelping = true;

    protected override void OnUpdate()
    {
        if (!isHelping) return;
        var isNear = PairItemsBinder.IsNear(activePairItems[0], activePairItems[1]);
        if (finger != null && isNear == wasNear) return;
        wasNear = isNear;
        finger?.Stop();
        finger = FingerTutorial.Repeat(isNear
            ? HandGesture.DragNDrop(HandTime, activePairItems[0].Node, activePairItems[1].Node)
            : HandGesture.DragNDrop(HandTime, Dish.Node, new FingerPlace(Dish.Node, aside)));
    }

    void Complete()
    {
        Producer.OnAllItemsPaired -= Complete;
        Preferences.SetInt(SaveKey, 1);
        isHelping = false;
        finger?.Stop();
        OnTutorialCompleted?.Invoke();
    }
}
