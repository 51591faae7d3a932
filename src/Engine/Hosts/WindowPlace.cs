using SDL;

namespace Engine.Hosts;

/// <summary>Where the window opens on the screen, without the frame that the system draws around it.</summary>
readonly record struct WindowPlace(int X, int Y, int Width, int Height)
{
    public const int LeastWidth = 480, LeastHeight = 320;

    /// <summary>
    /// The frame on a screen of usual sharpness. How large it really is can't be asked before the window is there; few are larger.
    /// </summary>
    const float TitleBar = 38, Rim = 8;

    /// <summary>
    /// The place for a window as large as last time, or smaller in the same shape if it would hide its frame otherwise. Without a last size
    /// that makes sense, it is the largest window of 16:9.
    /// </summary>
    /// <param name="free">The part of the screen that no taskbar covers.</param>
    /// <param name="scale">How much larger than usual the system draws texts and frames.</param>
    public static WindowPlace Find(in SDL_Rect free, float scale, int lastWidth = 0, int lastHeight = 0)
    {
        var (title, rim) = (TitleBar * scale, Rim * scale);
        var room = new Vector2(free.w - 2 * rim, free.h - title - rim);
        var last = new Vector2(lastWidth, lastHeight);
        var size = last * Math.Min(1, Share(last));
        if (lastWidth < LeastWidth || lastHeight < LeastHeight || size.X < LeastWidth || size.Y < LeastHeight)
            size = new Vector2(16, 9) * Share(new(16, 9));
        var corner = new Vector2(free.x + rim, free.y + title) + (room - size) / 2;
        return new((int)corner.X, (int)corner.Y, (int)size.X, (int)size.Y);

        float Share(Vector2 of) => Math.Min(room.X / of.X, room.Y / of.Y);
    }
}
