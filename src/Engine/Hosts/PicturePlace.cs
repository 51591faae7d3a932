using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// Where the game's picture lies in its window. It keeps to shapes in which every scene has room for what is played with; two bars fill the
/// rest.
/// </summary>
public static unsafe class PicturePlace
{
    /// <summary>Bars that take less than one part in so many would look like a fault, and the picture fills the window.</summary>
    const int ThinBars = 100;

    /// <summary>The bars have the colour of the cover between two scenes.</summary>
    internal static readonly SKColor BarColour = new(0x32, 0x14, 0x58);

    /// <summary>The place in pixels, from the window's upper left.</summary>
    public static SKRectI In(SDL_Window* window)
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        return In(width, height);
    }

    internal static SKRectI In(int width, int height)
    {
        // 4:3 at least, and at most 12:5, which is the widest of the screens that are called 21:9
        var (wide, high) = (Math.Min(width, height * 12 / 5), Math.Min(height, width * 3 / 4));
        if (width - wide <= width / ThinBars && height - high <= height / ThinBars) (wide, high) = (width, height);
        return SKRectI.Create((width - wide) / 2, (height - high) / 2, wide, high);
    }

    /// <summary>Converts a place in the window, as shares of it from the upper left, to shares of the picture from the lower left.</summary>
    internal static Vector2 FromWindow(Vector2 share, int width, int height)
    {
        var place = In(width, height);
        return new((share.X * width - place.Left) / place.Width, (place.Bottom - share.Y * height) / place.Height);
    }
}
