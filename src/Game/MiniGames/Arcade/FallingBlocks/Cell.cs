namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>A place in the well, as the column from the left and the row from the bottom; or the way from one place to another.</summary>
readonly record struct Cell(int X, int Y)
{
    public static readonly Cell Left = new(-1, 0), Right = new(1, 0), Down = new(0, -1);

    public static Cell operator +(Cell a, Cell b) => new(a.X + b.X, a.Y + b.Y);

    /// <summary>Turns a way by this many quarter turns, clockwise.</summary>
    public Cell Turned(int quarters) => (quarters & 3) switch { 0 => this, 1 => new(Y, -X), 2 => new(-X, -Y), _ => new(-Y, X) };
}
