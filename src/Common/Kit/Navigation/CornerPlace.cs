namespace Common.Kit.Navigation;

/// <summary>Places small buttons side by side in the upper corners, for scenes in which dolls need the room.</summary>
public static class CornerPlace
{
    const float Edge = 66, Step = 112;

    public static readonly Vector2 Size = new(108, 115);

    /// <summary>The place of a button's middle, counted from the corner.</summary>
    public static Vector2 Left(float column, float row = 0) => new(Edge + column * Step, -Edge - row * Step);

    public static Vector2 Right(float column, float row = 0) => Left(column, row) * new Vector2(-1, 1);
}
