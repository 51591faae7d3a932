/*
 * Lays out three or six copies of one sweet's picture in Build and lets them fall at each Change.
 * A Scattered holds the nodes and their tweens; Change first varies the nodes by flips and turns,
 * then drops them. Hiding the item stops the falls.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>Sweets of one kind and colour on the popcorn.</summary>
sealed class PopCornCandyPowder(PopCornCustomItemData data) : PopCornCustomizeItem
{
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
        foreach (var (x, y, turn) in HasStick ? upright : scattered)
            sweets.Add(Node, data.Picture, new(x, y), turn, 0.95f, PopcornDepth.Heap + 5);
    }

    public override void Change()
    {
        foreach (var point in sweets.Points)
        {
            // Flips multiply the present scale, so they add up over several choices: a width of
            // 0.95 becomes -0.95, and a later flip makes it 0.95 again.
            if (RandomFlip && Chance.Range(0, 2) == 0) point.Scale *= new Vector2(-1, 1);
            // No kind with a stick is in RandomEuler, so those keep the tilt that Build gave them.
            if (RandomEuler) point.Rotation = Chance.Range(0f, 360);
        }
        sweets.Drop();
    }

    protected override void OnDisable() => sweets.Stop();
}
