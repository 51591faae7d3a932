namespace Game.MiniGames.IceCream.ShavedIce;

/// <summary>The ice-cube tray, with a cell for each cube. The node is the tray's foot.</summary>
sealed class ShavedIceTray : Component, IQuickTaps
{
    static readonly StageArt art = ShavedIceRecipe.Art;

    readonly List<ShavedIceWaterCube> cubes = [];
    Sprite shadow = null!;

    public PointerEventsObserver Events { get; private set; } = null!;

    public DragZoneObject BowlDragZone { get; private set; } = null!;

    /// <summary>The middle of the cells, in the world.</summary>
    public Vector2 Cells => Node.PointToWorld(art.Point("tray", "pour"));

    public bool HasAnyIceCubes => cubes.Count > 0;

    /// <summary>One of the cubes that are still in the tray, which must not be empty.</summary>
    public ShavedIceWaterCube NextCube => cubes[0];

    public static ShavedIceTray AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("Tray", at);
        node.Add(new SortingGroup { SortingOrder = IceCreamDepth.Things });
        node.Add(new BoxCollider(4.8f, 2.2f) { Offset = new(0, 0.95f) });
        return node.Add<ShavedIceTray>();
    }

    protected override void OnPlaced()
    {
        if (shadow != null) return;
        shadow = art.Put(Node, "tray-shadow");
        art.Put(Node, "tray", order: 1);
        var places = art.Points("tray", "cells");
        for (var i = 0; i < places.Length; i++)
            cubes.Add(Node.Add("Cube", places[i]).Add(new ShavedIceWaterCube(i, size: i < places.Length / 2 ? 0.92f : 1)));
        BowlDragZone = DragZoneObject.AddTo(Node, art.Point("tray", "pour") + new Vector2(0, 0.3f), 1.2f, 10);
        Events = Node.Add<PointerEventsObserver>();
    }

    public Task MoveTo(Vector2 place) => Parlour.Slide(Node, place);

    public Task AnimateWaterInCellsAppear() => Task.WhenAll(cubes.Select(cube => cube.Appear()));

    public void SetAllWaterCubesFrozen()
    {
        foreach (var cube in cubes) cube.SetFrozen();
    }

    /// <summary>
    /// Takes the next cube out of the tray, which must not be empty. It changes places with the one that the finger touches, which looks
    /// alike.
    /// </summary>
    /// <param name="finger">The place of the finger in the world.</param>
    public ShavedIceWaterCube GetNextCube(Vector2 finger)
    {
        var next = cubes[0];
        var touched = cubes.MinBy(cube => Vector2.DistanceSquared(cube.Node.WorldPosition, finger))!;
        (next.Node.Position, touched.Node.Position) = (touched.Node.Position, next.Node.Position);
        (next.Node.Scale, touched.Node.Scale) = (touched.Node.Scale, next.Node.Scale);
        cubes.RemoveAt(0);
        return next;
    }

    public Task Hide() => Node.PopAway();
}
