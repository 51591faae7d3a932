namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>
/// The popcorn that moves from one bucket into the next, with everything that lies on it. Its node is at the middle of the heap, at the
/// bucket's rim.
/// </summary>
sealed class PopCornHeap : Component
{
    const float Seconds = 1.9f, Width = 4.8f;

    static readonly StageArt art = CookingPopCornScene.Art;

    Sprite syrup = null!;
    Node cover = null!;
    float shown;

    /// <summary>The number of the syrup on the heap; null if there is none.</summary>
    public int? Syrup { get; private set; }

    /// <summary>The way of a syrup bottle's mouth over the heap, in the world.</summary>
    public Vector2[] PathPoints => [.. art.Points("syrup", "path").Select(point => Node.PointToWorld(point + new Vector2(0, 0.7f)))];

    protected override void OnCreate()
    {
        art.Put(Node, "bucket-heap", order: PopcornDepth.Heap);
        cover = art.Cut(Node, "syrup-cover").Node;
        var poured = Node.Add("Poured");
        poured.Add(new SortingGroup { SortingOrder = PopcornDepth.Heap + 1, Mask = cover.Require<Mask>(), MaskMode = MaskMode.Outside });
        syrup = art.Put(poured, "syrup");
        art.Put(poured, "syrup-shine", order: 1);
        shown = cover.X;
        cover.X -= Width / 2;
    }

    /// <summary>Removes the syrup, and prepares the next one.</summary>
    public void Clear(PopCornCustomItemData next)
    {
        Syrup = next.ID;
        cover.KillTweens();
        (cover.X, syrup.Tint) = (shown - Width / 2, next.Colour);
    }

    /// <summary>Lets the syrup run over the heap, from left to right.</summary>
    public void Reveal() => cover.MoveXTo(shown + Width / 2, Seconds).With(Ease.Linear);

    public void Drop()
    {
        Node.DoDrop(new(0, 1.2f), 0.4f);
        Node.DoJelly();
    }
}
