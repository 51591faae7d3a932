namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>
/// Four blocks that fall together. They stay in the well when the figure has landed; when the last of them has vanished, the figure can be
/// reused.
/// </summary>
sealed class Figure : Component
{
    /// <summary>The scale of a figure that waits.</summary>
    const float PreviewSize = 0.72f;

    public event Action? OnLanded;

    public required Shape Shape { get; init; }
    public Block[] Blocks { get; private set; } = [];

    /// <summary>The cell of the block around which the figure turns.</summary>
    public Cell Position { get; private set; }

    /// <summary>The number of clockwise quarter turns.</summary>
    public int Turns { get; private set; }

    public bool IsFree => Array.TrueForAll(Blocks, block => !block.Node.Active);

    public static Figure AddTo(Node well, Shape shape)
    {
        var figure = well.Add("Figure-" + shape.Name).Add(new Figure { Shape = shape });
        figure.Blocks = [.. shape.Cells.Select(_ => FallingBlocksScene.Art.Put(figure.Node, "block-" + shape.Name, order: 10)
            .Node.Add(new Block()))];
        foreach (var block in figure.Blocks) block.Node.Active = false;
        return figure;
    }

    public IEnumerable<Cell> CellsAt(Cell position, int turns) => Shape.Cells.Select(cell => position + cell.Turned(turns));

    public void SetDefaultState() => Turns = 0;

    public void ShowAt(Vector2 place)
    {
        SetDefaultState();
        const float step = GridHandler.CellSize * PreviewSize;
        for (var i = 0; i < Shape.Blocks; i++)
            Blocks[i].Show(place + (new Vector2(Shape.Cells[i].X, Shape.Cells[i].Y) + Shape.PositionOffset) * step, PreviewSize);
    }

    public void Place(Cell position, int turns)
    {
        (Position, Turns) = (position, turns);
        foreach (var (block, cell) in Blocks.Zip(CellsAt(position, turns))) block.MoveTo(cell);
    }

    /// <summary>Called when the figure has landed and moves no more.</summary>
    public void Land()
    {
        foreach (var block in Blocks) block.Node.PunchScale(new Vector2(0.2f, -0.26f), 0.3f, 2);
        OnLanded?.Invoke();
    }
}
