namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>The well. Only this class knows which cells are taken, and by which blocks.</summary>
sealed class GridHandler
{
    public const int Width = 9, Height = 13;
    public const float CellSize = 0.64f;

    readonly Dictionary<Cell, Block?> cells = [];

    public GridHandler() => ClearData();

    /// <summary>Raised with the number of full rows that were cleared.</summary>
    public event Action<int>? OnDestroyedRows;

    /// <summary>These blocks were removed from the well: row by row from below, each from the left.</summary>
    public event Action<Block[]>? OnNeedToDestroyBlocks;

    public bool IsNeedToDestroyRows => FullRows.Any();

    IEnumerable<int> FullRows => Enumerable.Range(0, Height).Where(row => Row(row).All(cell => cells[cell] != null));

    /// <summary>Returns the middle of a cell, from the lower left corner of the well.</summary>
    public static Vector2 GetCellPosition(Cell cell) => new Vector2(cell.X + 0.5f, cell.Y + 0.5f) * CellSize;

    public void ClearData()
    {
        cells.Clear();
        for (var x = 0; x < Width; x++)
            for (var y = 0; y < Height; y++) cells[new(x, y)] = null;
    }

    public Block? At(Cell cell) => cells.GetValueOrDefault(cell);

    /// <summary>Whether all of these cells are in the well, and free.</summary>
    public bool IsFree(IEnumerable<Cell> wanted) => wanted.All(cell => cells.TryGetValue(cell, out var block) && block == null);

    public bool IsCanMoveTo(Cell offset, Figure figure) => IsFree(figure.CellsAt(figure.Position + offset, figure.Turns));

    public bool IsCanSpawn(Figure figure) => IsFree(figure.CellsAt(figure.Shape.SpawnPosition, figure.Turns));

    public bool IsCanRotate(Figure figure, int quarters) => IsFree(figure.CellsAt(figure.Position, figure.Turns + quarters));

    public void SetBlocksToGrid(IEnumerable<Block> blocks)
    {
        foreach (var block in blocks) cells[block.Cell] = block;
    }

    public void TryToDestroyRows()
    {
        int[] full = [.. FullRows];
        if (full.Length == 0) return;
        Block[] blocks = [.. full.SelectMany(Row).Select(cell => cells[cell]!)];
        foreach (var block in blocks) cells[block.Cell] = null;
        OnNeedToDestroyBlocks?.Invoke(blocks);
        OnDestroyedRows?.Invoke(full.Length);
    }

    /// <summary>Lets rows come down as a whole, each onto the highest one below it that holds any block.</summary>
    public void CollapseBlocks()
    {
        var free = 0;
        for (var row = 0; row < Height; row++)
        {
            Block[] blocks = [.. Row(row).Select(cell => cells[cell]).OfType<Block>()];
            if (blocks.Length == 0) free++;
            else if (free > 0)
            {
                foreach (var block in blocks)
                {
                    cells[block.Cell] = null;
                    block.MoveTo(block.Cell + new Cell(0, -free));
                }
                SetBlocksToGrid(blocks);
            }
        }
    }

    static IEnumerable<Cell> Row(int row) => Enumerable.Range(0, Width).Select(column => new Cell(column, row));
}
