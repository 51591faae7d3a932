namespace Engine.Drawing;

/// <summary>The surface that the game draws on, in pixels.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 1280;
    public static int Height { get; private set; } = 720;
    public static float Aspect => (float)Width / Height;
    public static Vector2 Size => new(Width, Height);

    internal const int UsualFrameRate = 60;

    /// <summary>Pictures a second, at most; the window can't show more than its display does.</summary>
    public static int FrameRate { get; set => field = Math.Clamp(value, 5, 240); } = UsualFrameRate;

    public static event Action? Resized;

    internal static void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || (width == Width && height == Height)) return;
        (Width, Height) = (width, height);
        Resized?.Invoke();
    }

    internal static void Reset() => Resized = null;
}
