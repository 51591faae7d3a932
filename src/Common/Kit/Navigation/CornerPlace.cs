namespace Common.Kit.Navigation;

/// <summary>Places small buttons side by side in the upper corners, for scenes in which dolls need the room.</summary>
public static class CornerPlace
{
    const float Edge = 66, Step = 112;

    public static readonly Vector2 Size = new(108, 115);

    /// <summary>The place of a button's middle, counted from the corner.</summary>
    public static Vector2 Left(float column, float row = 0) => new(Edge + column * Step, -Edge - row * Step);

    public static Vector2 Right(float column, float row = 0) => Left(column, row) * new Vector2(-1, 1);

    /// <summary>The part of the view beside the columns of these buttons, and below their upper row with what hangs from it.</summary>
    public static Box FreeIn(Camera camera)
    {
        const float column = 132, row = 162;
        var (view, pixel) = (camera.View, Math.Min(Screen.Width / 1920f, Screen.Height / 1080f) * camera.View.Height / Screen.Height);
        return new(view.Min + new Vector2(column * pixel, 0), view.Max - new Vector2(column, row) * pixel);
    }
}
