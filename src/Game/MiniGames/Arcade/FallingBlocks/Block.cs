namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>A block of jelly. It counts as being in its new cell at once, and moves there within a few frames.</summary>
sealed class Block : Component
{
    const float Haste = 38;

    Vector2 place;
    float size = 1;

    public Cell Cell { get; private set; }

    public void MoveTo(Cell cell)
    {
        Cell = cell;
        Show(GridHandler.GetCellPosition(cell), 1);
    }

    /// <summary>Shows the block outside the well, as among the figures that come next.</summary>
    public void Show(Vector2 at, float scale)
    {
        (place, size) = (at, scale);
        Enabled = true;
        if (Node.Active) return;
        (Node.Position, Node.Scale) = (at, default);
        Node.Active = true;
    }

    /// <summary>Lets the block shrink to nothing. The caller deactivates it afterwards.</summary>
    public Tween Vanish(float seconds)
    {
        Enabled = false;
        return Node.ScaleTo(0, seconds).With(Ease.InBack);
    }

    protected override void OnUpdate()
    {
        var share = 1 - MathF.Exp(-Haste * Time.Delta);
        Node.Position += (place - Node.Position) * share;
        Node.Scale += (new Vector2(size) - Node.Scale) * share;
    }
}
