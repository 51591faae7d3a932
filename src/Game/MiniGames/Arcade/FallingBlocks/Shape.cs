namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>One kind of figure: four blocks of jelly, given by their cells around the one about which the figure turns.</summary>
/// <param name="Name">The name of the jelly, and of its picture "block-NAME".</param>
/// <param name="Color">The colour of the ghost and of the light below it.</param>
sealed record Shape(string Name, Color Color, params Cell[] Cells)
{
    public const int Blocks = 4;

    public static readonly Shape
        Bar = new("bar", Color.Hex("#7BE6FF"), new(-1, 0), new(0, 0), new(1, 0), new(2, 0)),
        Square = new("square", Color.Hex("#FFDE7A"), new(0, 0), new(1, 0), new(0, 1), new(1, 1)) { IsTurning = false },
        Tee = new("tee", Color.Hex("#D3A8FF"), new(-1, 0), new(0, 0), new(1, 0), new(0, 1)),
        Left = new("left", Color.Hex("#FFB685"), new(-1, 0), new(0, 0), new(1, 0), new(-1, 1)),
        Right = new("right", Color.Hex("#93B5FF"), new(-1, 0), new(0, 0), new(1, 0), new(1, 1)),
        Rise = new("rise", Color.Hex("#9BEFA4"), new(-1, 0), new(0, 0), new(0, 1), new(1, 1)),
        Fall = new("fall", Color.Hex("#FF9FC6"), new(-1, 1), new(0, 1), new(0, 0), new(1, 0));

    public static readonly Shape[] All = [Bar, Square, Tee, Left, Right, Rise, Fall];

    /// <summary>The cell in which the figure's middle enters the well.</summary>
    public Cell SpawnPosition { get; init; } = new(4, 11);

    public bool IsTurning { get; init; } = true;

    /// <summary>The way from the middle of the outline to the block around which the figure turns, in cells.</summary>
    public Vector2 PositionOffset => -new Vector2(Middle(cell => cell.X), Middle(cell => cell.Y));

    float Middle(Func<Cell, int> side) => (Cells.Min(side) + Cells.Max(side)) / 2f;
}
