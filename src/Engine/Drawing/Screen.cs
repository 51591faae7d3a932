namespace Engine.Drawing;

/// <summary>The surface that the game draws on, in pixels.</summary>
public static class Screen
{
    public static int Width { get; private set; } = 1280;
    public static int Height { get; private set; } = 720;
    public static float Aspect => (float)Width / Height;
    public static Vector2 Size => new(Width, Height);

    internal const int UsualFrameRate = 60, CalmFrameRate = 30;

    /// <summary>Pictures a second, at most; the window can't show more than its display does.</summary>
    public static int FrameRate { get; set => field = Math.Clamp(value, 5, 240); } = UsualFrameRate;

    /// <summary>
    /// The part of the screen that no notch or round corner hides, in pixels, y upwards. Tools that try a layout may set another one.
    /// </summary>
    public static Box SafeArea
    {
        get => safeArea ?? new(Vector2.Zero, Size);
        set
        {
            if (value == SafeArea) return;
            safeArea = value == new Box(Vector2.Zero, Size) ? null : value;
            Resized?.Invoke();
        }
    }

    /// <summary>
    /// While true, the computer shows no screen saver and doesn't go to sleep, unless the window is minimised or nobody has touched the game
    /// for long.
    /// </summary>
    public static bool NeverSleeps { get; set; } = true;

    /// <summary>Raised when the screen's size or its safe area has changed.</summary>
    public static event Action? Resized;

    static Box? safeArea;

    internal static void Resize(int width, int height)
    {
        if (width <= 0 || height <= 0 || (width == Width && height == Height)) return;
        (Width, Height, safeArea) = (width, height, null);
        Resized?.Invoke();
    }
}
