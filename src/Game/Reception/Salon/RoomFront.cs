using Game.Reception.Halls;

namespace Game.Reception.Salon;

/// <summary>What closes a cabinet: its curtain or door, in light if it can be opened next, in the shade if its turn comes later.</summary>
public sealed class RoomFront : Component
{
    const float OpeningSeconds = 0.9f;

    Sprite front = null!, light = null!;
    readonly List<Sprite> shades = [];

    public required SalonRoom Room { get; init; }

    protected override void OnPlaced()
    {
        if (front != null) return;
        front = Show($"floor1/{Room.Art}-blocker", 0.9f, Depth.Closed);
        light = Show("floor1/blocker-light", 0, Depth.Closed + 1);
        shades.Add(Show("floor1/blocker-shade", 0, Depth.Shade));
        if (Room.IsLast) ShadeWhatLiesBeyond();
        SetNext(false);
    }

    void ShadeWhatLiesBeyond()
    {
        var beyond = Show("floor1/blocker-shade", 0, Depth.Shade);
        beyond.Node.X = Room.Side * HallLayout.Tile;
        shades.Add(beyond);
    }

    Sprite Show(string picture, float down, int order) =>
        Node.Add(picture[(picture.LastIndexOf('/') + 1)..], new(0, -down)).Add(new Sprite(picture, order) { Pivot = Vector2.Zero });

    public void SetNext(bool isNext)
    {
        light.Node.Active = isNext;
        foreach (var shade in shades) shade.Node.Active = !isNext;
    }

    /// <summary>The curtain goes up.</summary>
    public void Open()
    {
        foreach (var veil in (Sprite[])[light, .. shades]) veil.FadeTo(0, OpeningSeconds / 2);
        front.Node.ScaleTo(new Vector2(1, 0), OpeningSeconds).With(Ease.InOutCubic).OnDone(Node.Destroy);
    }
}
