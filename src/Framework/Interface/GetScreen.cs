/*
 * Looks up the main camera anew on every read, so the edges follow it when it moves or changes
 * size. Each read throws while there is no main camera.
 */
namespace Ovra;

/// <summary>The edges of the main camera's view, in the world.</summary>
public static class GetScreen
{
    public static Camera FindCamera() => Camera.Main ?? throw new InvalidOperationException("There is no camera.");

    public static float left => FindCamera().View.Min.X;
    public static float right => FindCamera().View.Max.X;
    public static float bottom => FindCamera().View.Min.Y;
    public static float top => FindCamera().View.Max.Y;
    public static float width => FindCamera().View.Width;
    public static float height => FindCamera().View.Height;
}
