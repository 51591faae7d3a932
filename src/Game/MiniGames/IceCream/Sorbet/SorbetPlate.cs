namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>The plate on which the sorbet is served. The node is the plate's foot.</summary>
sealed class SorbetPlate : Component
{
    static readonly StageArt art = SorbetRecipe.Art;

    public DragZoneObject SpatulaDragZone { get; private set; } = null!;

    /// <summary>The place for things on the plate, from its foot.</summary>
    public static Vector2 Middle => art.Point("plate", "middle") + new Vector2(0, 0.06f);

    public static SorbetPlate AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("Plate", at);
        node.Add(new SortingGroup { SortingOrder = IceCreamDepth.Things });
        return node.Add<SorbetPlate>();
    }

    protected override void OnPlaced()
    {
        if (SpatulaDragZone != null) return;
        art.Put(Node, "plate");
        SpatulaDragZone = DragZoneObject.AddTo(Node, Middle + new Vector2(0, 0.7f), 1.1f, 10);
    }

    public Task MoveTo(Vector2 place) => Node.MoveTo(place, 1).With(Ease.InOutSine).AsTask();
}
