namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>
/// Lets a finger in the well do what the buttons do: it pulls the figure aside or down, and each tap turns it. It belongs on the scene's
/// root.
/// </summary>
sealed class WellTouch(Node well, FallingBlocksInputSystem input, Mover mover) : Component, IQuickTaps
{
    static readonly Box inside = new(default, new Vector2(GridHandler.Width, GridHandler.Height) * GridHandler.CellSize);

    Vector2 from;
    Figure? pulledDown;
    bool isHeld, hasPulled, isHurrying;

    protected override void OnUpdate()
    {
        var finger = well.FromWorld(Camera.Main!.ToWorld(Pointer.Position));
        if (Pointer.WentDown) (from, isHeld, hasPulled) = (finger, !Pointer.IsOnInterface && inside.Contains(finger), false);
        if (!isHeld) return;
        if (isHurrying && mover.Figure is { } next && next != pulledDown)
        {
            input.LetGo(InputType.Down); // the next one falls at its own pace, although the finger is still there
            (from, isHurrying) = (finger, false);
        }
        for (; MathF.Abs(finger.X - from.X) >= GridHandler.CellSize; hasPulled = true)
        {
            var side = MathF.Sign(finger.X - from.X);
            from.X += side * GridHandler.CellSize;
            input.Touch(side > 0 ? InputType.Right : InputType.Left);
        }
        if (!isHurrying && from.Y - finger.Y >= 2 * GridHandler.CellSize)
            (pulledDown, isHurrying, hasPulled) = (mover.Figure, input.Touch(InputType.Down), true);
        if (!Pointer.WentUp) return;
        isHeld = false;
        if (isHurrying) input.LetGo(InputType.Down);
        else if (!hasPulled && !Pointer.HasGivenWay) input.Touch(InputType.Rotate);
        isHurrying = false;
    }
}
