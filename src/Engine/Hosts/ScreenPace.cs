namespace Engine.Hosts;

/// <summary>
/// Watches whether a driver waits for the screen, as it has promised. A setting for all programs can forbid it, and the card would then draw
/// as many pictures as it can.
/// </summary>
sealed class ScreenPace
{
    const int PicturesBetweenLooks = 60;

    /// <summary>How much faster than the screen pictures may come: after a pause, a driver takes the first few at once.</summary>
    const double Haste = 1.2;

    int pictures;
    double lastLook;

    /// <summary>Called after each picture; false if the last ones came faster than any screen shows them.</summary>
    /// <param name="now">The time in seconds.</param>
    /// <param name="screenRate">Finds how many pictures the fastest screen shows in a second; 0 if nobody knows.</param>
    public bool IsKept(double now, Func<float> screenRate)
    {
        if (++pictures % PicturesBetweenLooks != 0) return true;
        var seconds = now - lastLook;
        lastLook = now;
        return PicturesBetweenLooks < seconds * Haste * Math.Max(screenRate(), Screen.UsualFrameRate);
    }
}
