namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>
/// Lets a finger in the well do what the buttons do: it pulls the figure aside or down, and each tap turns it. It belongs on the scene's
/// root.
/// </summary>
sealed class WellTouch(Node well, FallingBlocksInputSystem input, Mover mover) : Component, IQuickTaps
{
    /// <summary>
    /// The share of a cell from which on the figure follows a finger that pulls it aside. A tap may slip as far, and a hand that pulls down
    /// strays: those need the whole cell. So does the way back, or the figure would return with a finger that trembles.
    /// </summary>
    const float ShortPull = 0.6f;

    /// <summary>The seconds within which a touch may still be a tap.</summary>
    const float LongestTap = 0.3f;

    static readonly Box inside = new(default, new Vector2(GridHandler.Width, GridHandler.Height) * GridHandler.CellSize);

    Vector2 from;
    double pressed;
    Figure? pulledDown;
    bool isHeld, hasPulled, isHurrying;
    int side;

    protected override void OnUpdate()
    {
        var finger = well.FromWorld(Camera.Main!.ToWorld(Pointer.Position));
        if (Pointer.WentDown)
            (from, pressed, isHeld, hasPulled, side) = (finger, Time.Now, !Pointer.IsOnInterface && inside.Contains(finger), false, 0);
        if (!isHeld) return;
        if (isHurrying && mover.Figure is { } next && next != pulledDown)
        {
            input.LetGo(InputType.Down); // the next one falls at its own pace, although the finger is still there
            (from, isHurrying) = (finger, false);
        }
        for (; IsPulledAside(); hasPulled = true)
        {
            side = MathF.Sign(finger.X - from.X);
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

        bool IsPulledAside()
        {
            var way = Vector2.Abs(finger - from) / GridHandler.CellSize;
            var isShortEnough = way.X > way.Y && Time.Now - pressed >= LongestTap && MathF.Sign(finger.X - from.X) != -side;
            return way.X >= (isShortEnough ? ShortPull : 1);
        }
    }
}
