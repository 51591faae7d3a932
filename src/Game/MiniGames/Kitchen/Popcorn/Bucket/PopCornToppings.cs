/*
 * Holds what can be put beside or on the popcorn: drinks, berries and sweets. Each item adds its
 * pictures once in Build, and Change lets them fall. Berries and sweets leave their nodes and
 * tweens to a Scattered, which they stop when hidden. Sweets have one more level: a group per kind
 * holds an item for each colour chosen so far and shows one of them.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>A mug or a cup beside the bucket.</summary>
sealed class PopCornDrink(PopCornCustomItemData data) : PopCornCustomizeItem
{
    Tween? drop;

    public override PopCornCustomItemData Data => data;

    protected override void Build() => CookingPopCornScene.Art.Put(Node, data.Picture);

    public override void Change()
    {
        // Ends the earlier drop, so that two tweens don't move the node at once.
        drop?.Kill();
        drop = Node.DoDrop(new(0, 2), 0.4f);
        Node.DoJelly();
    }

    protected override void OnDisable() => drop?.Kill();
}

/// <summary>Berries on the popcorn, and their powder between them.</summary>
sealed class PopCornBerryPowder(PopCornCustomItemData data) : PopCornCustomizeItem
{
    static readonly (float X, float Y, float Turn)[] places =
        [(-1.5f, 0.55f, 20), (-0.72f, 1.05f, -10), (0.2f, 0.5f, 12), (1.12f, 1.1f, -20), (-0.1f, 1.75f, 0), (1.66f, 0.4f, -14)];

    readonly Scattered berries = new();

    public override PopCornCustomItemData Data => data;

    protected override void Build()
    {
        // The powder isn't part of the Scattered, so it lies still while the berries fall. It is
        // drawn one step below them.
        CookingPopCornScene.Art.Put(Node, "powder", new(0, 0.2f), PopcornDepth.Heap + 2).Tint = data.Colour;
        foreach (var (x, y, turn) in places) berries.Add(Node, data.Picture, new(x, y), turn, 0.74f, PopcornDepth.Heap + 3);
    }

    public override void Change() => berries.Drop();

    protected override void OnDisable() => berries.Stop();
}

/// <summary>Sweets of one kind and colour on the popcorn.</summary>
sealed class PopCornCandyPowder(PopCornCustomItemData data) : PopCornCustomizeItem
{
    /// <summary>
    /// Each entry is a place relative to the item's node and a turn in degrees. Kinds with a stick
    /// get the three upright places, the others the six scattered ones.
    /// </summary>
    static readonly (float X, float Y, float Turn)[]
        scattered = [(-1.1f, 1.2f, 24), (-0.4f, 1.5f, -12), (0.62f, 1.55f, 10), (1.38f, 0.75f, -20), (-0.5f, 0.6f, -26), (0.7f, 0.85f, 28)],
        upright = [(-1.05f, 1.75f, 22), (1.05f, 1.72f, -24), (0, 2.25f, -3)];

    readonly Scattered sweets = new();

    public override PopCornCustomItemData Data => data;

    CandyType Kind => (CandyType)data.AdditionID;

    /// <summary>Whether the sweet has a stick, which has to point down.</summary>
    bool HasStick => Kind is CandyType.RoundSpyral or CandyType.RoundWheel or CandyType.RoundWheelStar;

    bool RandomFlip => Kind != CandyType.Chocolate;

    /// <summary>Whether the sweet looks right at any angle.</summary>
    bool RandomEuler => Kind is CandyType.Ellipse or CandyType.Star or CandyType.Caramel or CandyType.Marmalade;

    protected override void Build()
    {
        // Order 5 puts the sweets above the berries, which have order 3.
        foreach (var (x, y, turn) in HasStick ? upright : scattered)
            sweets.Add(Node, data.Picture, new(x, y), turn, 0.95f, PopcornDepth.Heap + 5);
    }

    public override void Change()
    {
        foreach (var point in sweets.Points)
        {
            // The flip works on the present scale, so flips add up over several choices: 0.95
            // becomes -0.95, then 0.95 again. The size stays the same.
            if (RandomFlip && Chance.Range(0, 2) == 0) point.Scale *= new Vector2(-1, 1);
            // Sets the angle instead of adding to it. Kinds with a stick aren't in RandomEuler and
            // keep their tilt.
            if (RandomEuler) point.Rotation = Chance.Range(0f, 360);
        }
        sweets.Drop();
    }

    protected override void OnDisable() => sweets.Stop();
}

/// <summary>All sweets of one kind that were chosen so far; the last one shows.</summary>
sealed class PopCornCandyPowderByCandyType(long kind) : PopCornCustomizeItem
{
    /// <summary>
    /// Items stay here when hidden, so a colour chosen again reuses its nodes.
    /// </summary>
    readonly List<PopCornCandyPowder> candyPowders = [];
    PopCornCandyPowder? current;

    /// <summary>The first sweet of the kind stands for all of them.</summary>
    public override PopCornCustomItemData Data { get; } =
        PopCornCustomItemData.All[PopCornCustomType.Candy].First(item => item.AdditionID == kind);

    public void ChangeCandyPowder(PopCornCustomItemData data)
    {
        // Hiding stops the falls of the old sweets. It has to come before the new drop, because
        // the same item may be chosen again and would lose its fall.
        if (current != null) current.Node.Active = false;
        current = candyPowders.Find(one => one.Data.FullID == data.FullID);
        if (current == null) candyPowders.Add(current = Node.Add("Sweets").Add(new PopCornCandyPowder(data)));
        current.Node.Active = true;
        current.Change();
    }

    /// <summary>
    /// Does nothing in a new group, where no colour is chosen yet; ChangeCandyPowder then starts
    /// the first fall.
    /// </summary>
    public override void Change() => current?.Change();
}

/// <summary>Small things that fall onto the popcorn one after the other.</summary>
sealed class Scattered
{
    readonly List<Tween> drops = [];

    public List<Node> Points { get; } = [];

    public void Add(Node parent, string picture, Vector2 place, float turn, float size, int order)
    {
        var point = CookingPopCornScene.Art.Put(parent, picture, place, order).Node;
        (point.Rotation, point.Scale) = (turn, new(size));
        Points.Add(point);
    }

    public void Drop()
    {
        Stop();
        // All falls start together, but their random heights and durations, 0.3 to 0.55 seconds,
        // let the things land at different moments.
        foreach (var point in Points) drops.Add(point.DoDrop(new(0, Chance.Range(1.2f, 2.6f)), Chance.Range(0.3f, 0.55f)));
    }

    public void Stop()
    {
        foreach (var drop in drops) drop.Kill();
        // Without this, the list would grow by one tween per thing at every drop.
        drops.Clear();
    }
}
