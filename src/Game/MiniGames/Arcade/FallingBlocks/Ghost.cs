/*
 * Redraws the landing preview whenever Mover raises OnSucceededMovement. UpdateView searches the
 * grid for the lowest cells the figure can drop to, then moves and tints the sprites that OnPlaced
 * made once. Hide only makes them clear, so the next UpdateView brings them back.
 */
namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>Shows where the figure would land, and lights up the columns below it.</summary>
sealed class Ghost : Component
{
    const float Alpha = 0.5f;

    readonly Sprite[] blocks = new Sprite[Shape.Blocks];
    Sprite column = null!;

    public required GridHandler Grid { get; init; }
    public required Mover Mover { get; init; }

    protected override void OnPlaced()
    {
        column = FallingBlocksScene.Art.Put(Node, "column", order: 2);
        for (var i = 0; i < blocks.Length; i++) blocks[i] = FallingBlocksScene.Art.Put(Node, "ghost", order: 5);
        Hide();
    }

    protected override void OnEnable() => Mover.OnSucceededMovement += UpdateView;

    protected override void OnDisable() => Mover.OnSucceededMovement -= UpdateView;

    public void UpdateView(Figure figure)
    {
        // Probes one row at a time, so the ghost stops at the first obstacle and can't skip into a
        // gap beneath it. For a figure at rest, depth stays zero.
        var depth = default(Cell);
        while (Grid.IsCanMoveTo(depth + Cell.Down, figure)) depth += Cell.Down;
        Cell[] cells = [.. figure.CellsAt(figure.Position + depth, figure.Turns)];
        var (left, right) = (cells.Min(cell => cell.X), cells.Max(cell => cell.X));
        // Columns 3 to 5 give a middle of (3 + 5 + 1) / 2 = 4.5 cells and a width of 3.
        column.Node.Position = new((left + right + 1) / 2f * GridHandler.CellSize, 0);
        column.Node.Scale = new(right - left + 1, 1);
        column.Tint = figure.Shape.Color.WithAlpha(Alpha);
        foreach (var (block, cell) in blocks.Zip(cells))
        {
            block.Node.Position = GridHandler.GetCellPosition(cell);
            block.Tint = figure.Shape.Color.WithAlpha(Alpha);
        }
    }

    public void Hide()
    {
        foreach (var sprite in blocks.Append(column)) sprite.Tint = Color.Clear;
    }
}
