namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>
/// Helps a child that hesitates. A hand pulls the band between twins that are close together. If there are none, it tilts the machine, each
/// time to another side, so that the toys roll. After a band that has torn, or a tap, it does that at once.
/// </summary>
sealed class PairsHelper : Component
{
    const float HandTime = 1, Usual = 5, Reach = 70;

    FingerTutorial? hand;
    PairItem[]? shown;
    float idle;

    public required PairItemProducer Producer { get; init; }
    public required PairItemsBinder Binder { get; init; }
    public required TiltDish Dish { get; init; }

    /// <summary>The seconds without a touch until the hand comes.</summary>
    public float Patience { get; set; } = Usual;

    protected override void OnEnable() => Binder.OnMissed += Hurry;

    protected override void OnDisable()
    {
        Binder.OnMissed -= Hurry;
        Hide();
    }

    void Hurry() => idle = Patience;

    protected override void OnUpdate()
    {
        idle = Pointer.IsDown ? 0 : idle + Time.Delta;
        if (idle < Patience || !Binder.Enabled || !Producer.PairItemsForBinding.Any())
        {
            Hide();
            return;
        }
        var pair = Producer.NearTwins;
        if (hand != null && (pair == null) == (shown == null) && (shown == null || PairItemsBinder.IsNear(shown[0], shown[1]))) return;
        hand?.Stop();
        shown = pair;
        hand = FingerTutorial.Repeat(pair != null
            ? HandGesture.DragNDrop(HandTime, pair[0].Node, pair[1].Node)
            : HandGesture.DragNDrop(HandTime, Dish.Node,
                new FingerPlace(Dish.Node, Vector2.UnitX.Turned(90 * Chance.Range(0, 4)) * Reach)));
    }

    void Hide()
    {
        hand?.Stop();
        (hand, shown) = (null, null);
    }
}
