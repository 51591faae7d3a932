using Game.Reception.Halls;

namespace Game.Reception.Salon;

/// <summary>What closes a cabinet: its curtain or door, in a spotlight if it can be opened next.</summary>
public sealed class RoomFront : Component
{
    const float OpeningSeconds = 0.9f;

    Sprite front = null!;

    public required SalonRoom Room { get; init; }

    public required MasterBallController Ball { get; init; }

    /// <summary>The spotlight, which is switched on as soon as it is the room's turn to be opened.</summary>
    public Node NextMark { get; private set; } = null!;

    protected override void OnPlaced()
    {
        if (front != null) return;
        front = Show($"floor1/{Room.Art}-blocker", 0.9f, FloorDepth.Closed);
        // the other fronts are made of cloth or beads
        if (Room.Cabinet is not (CabinetType.NAILS or CabinetType.BARBER)) front.Node.Add(new SwayWhenBrushed { Hangs = true, Most = 16 });
        NextMark = Show("floor1/blocker-light", 0, FloorDepth.Closed + 1).Node;
        NextMark.Active = false;
        NextMark.Add(new WhenShown(Ball.Offer));
    }

    Sprite Show(string picture, float down, int order) =>
        Node.Add(Path.GetFileName(picture), new(0, -down)).Add(new Sprite(picture, order) { Pivot = Vector2.Zero });

    protected override void OnEnable() => MasterBallController.open += Open;

    protected override void OnDisable() => MasterBallController.open -= Open;

    /// <summary>Raises the curtain when the room's ball has opened.</summary>
    void Open(MasterBallController ball)
    {
        if (ball != Ball) return;
        NextMark.Require<Sprite>().FadeTo(0, OpeningSeconds / 2);
        front.Node.ScaleTo(new Vector2(1, 0), OpeningSeconds).With(Ease.InOutCubic).OnDone(Node.Destroy);
    }
}

/// <summary>Calls back when its node is switched on.</summary>
sealed class WhenShown(Action shown) : Component
{
    protected override void OnEnable() => shown();
}
