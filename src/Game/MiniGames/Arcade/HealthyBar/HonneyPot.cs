/*
 * Runs the honey tool from the first tap to the dipper's return. AddTo builds the pot and must
 * come before Init, which opens it to taps after a short delay. Use lets a single run of Work
 * through, which stirs, lifts the dipper out and carries it to the place that GoTo names. Work
 * then reports completion and goes on into Spread, so listeners of Finish are called before the
 * strokes begin.
 */
using Common.Kit.FreshBar;
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>The honey pot. A tap on it or on the dish lets the dipper take honey and spread it there; further taps do nothing.</summary>
sealed class HonneyPot : KitchenItem
{
    /// <summary>
    /// Both count in seconds from the start of the stirring.
    /// </summary>
    const float CollectAt = 2, LeaveAt = 4.2f;
    const int Strokes = 3, InFront = 95;

    /// <summary>The turn of the dipper over the dish, which keeps its stick off the guest's face.</summary>
    const float Turn = 78;

    /// <summary>The way straight up out of the pot.</summary>
    static readonly Vector2 lift = new(0, 1.3f);

    Scoop dipper = null!;
    /// <summary>
    /// In the pot's own space, unlike the world position from GoTo; hence MoveLocalTo for the pot
    /// and MoveTo for the dish.
    /// </summary>
    Vector2 startPosition;
    bool isReady, isUsed;

    /// <summary>Returns the place where the honey belongs.</summary>
    public required Func<Vector2> GoTo { get; init; }

    Lesson Lesson => field ??= new("Honney", DefaultHintService.Of(Node));

    public static HonneyPot AddTo(Node parent, Vector2 at, Func<Vector2> goTo)
    {
        var pot = parent.Add("HoneyPot", at);
        pot.Scale = new(1.25f);
        HealthyBarScene.Art.Put(pot, "honey-back", order: Depth);
        HealthyBarScene.Art.Put(pot, "honey-front", order: Depth + 2);
        var tool = pot.Add(new HonneyPot { Itemtype = ItemType.Honey, GoTo = goTo });
        // Depth + 1 puts the dipper between the pot's back and front, so that its lower end looks
        // sunk in.
        tool.dipper = Scoop.AddDipper(pot, default, Depth + 1);
        tool.dipper.Node.Require<Collider>().Enabled = false;
        tool.dipper.Node.Position = tool.startPosition = HealthyBarScene.Art.Point("honey-back", "dipper");
        pot.Add(new BoxCollider(2.9f, 3.4f) { Offset = new(0, 1.5f), IsTrigger = true });
        pot.Add(new BoxCollider(1, 2) { Offset = tool.startPosition + new Vector2(0, 1.8f), IsTrigger = true }); // the dipper's stick
        return tool;
    }

    public override void Init() => Run(async () =>
    {
        await Delay.Seconds(0.2f);
        isReady = true;
        Node.Add<PointerEventsObserver>().OnPointerEvent += Touch;
        var middle = Node.PointToWorld(new(0, 1.2f));
        Lesson.Start(HandGesture.Tap(middle), hints => hints.StartTapHint(middle));
    });

    void Touch(PointerEventKind kind, PointerEvent e)
    {
        if (kind == PointerEventKind.Up) Use();
    }

    public void Use()
    {
        // Use is public and can be called without a touch on the pot, so it checks readiness
        // itself.
        if (!isReady || isUsed) return;
        isUsed = true;
        Lesson.Finish();
        Run(Work);
    }

    async Task Work()
    {
        var stick = dipper.Node;
        Node.PunchScale(0.06f, 0.4f, 3);
        // Swings about four times (25 / 2π) and sinks by up to 0.25 halfway. It lasts exactly as
        // long as the two delays below, so it has ended when the lift starts to move the same
        // node.
        stick.SwayAlong(LeaveAt, share =>
            new(new Vector2(0.22f * MathF.Sin(share * 25), -0.25f * MathF.Sin(share * MathF.PI)), 7 * MathF.Sin(share * 25), default));
        await Delay.Seconds(CollectAt);
        AudioController.PlaySound("sfx_collect_honey");
        dipper.Load.Node.Active = true;
        await Delay.Seconds(LeaveAt - CollectAt);
        await stick.MoveLocalTo(startPosition + lift, 0.4f).With(Ease.InOutSine);
        // Raised only once the dipper is out; earlier, it would be drawn over the pot's front
        // wall.
        stick.Require<SortingGroup>().SortingOrder = InFront;
        stick.TurnTo(Turn, 0.6f).With(Ease.InOutSine);
        // The strokes run 0.7 to the right from here, so they reach 0.35 to either side of the
        // honey's place.
        var place = GoTo() + new Vector2(-0.35f, 1);
        await stick.MoveTo(place, 1).With(Ease.InOutSine);
        Complete();
        await Spread(place);
    }

    async Task Spread(Vector2 place)
    {
        var (stick, honey) = (dipper.Node, dipper.Load);
        AudioController.PlaySound("sfx_spread_honey");
        // Waits two seconds, so the honey vanishes during the last of three one-second strokes.
        honey.FadeTo(0, 1).After(Strokes - 1);
        var end = place + new Vector2(0.7f, Chance.Range(-0.3f, 0.3f));
        for (var i = 0; i < Strokes; i++) await stick.MoveTo(i % 2 == 0 ? end : place, 1).With(Ease.InOutSine);
        stick.TurnTo(0, 0.5f).With(Ease.InOutSine);
        await stick.MoveLocalTo(startPosition + lift, 0.5f).With(Ease.InOutSine);
        // Goes back between the walls while still above the pot, before it sinks in.
        stick.Require<SortingGroup>().SortingOrder = Depth + 1;
        await stick.MoveLocalTo(startPosition, 0.3f).With(Ease.InOutSine);
    }
}
