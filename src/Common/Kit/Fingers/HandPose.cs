namespace Common.Kit.Fingers;

/// <summary>One moment of a gesture.</summary>
/// <param name="Way">The share of the way that lies behind the hand, from 0 to 1.</param>
/// <param name="Offset">The fingertip's distance from that point, in pixels of the layout.</param>
/// <param name="Turn">The hand's turn around its fingertip, in degrees.</param>
/// <param name="IsPair">A second hand does the same on the opposite side, as to pinch.</param>
public readonly record struct HandPose(float Way = 0, Vector2 Offset = default, bool IsPressed = false, float Turn = 0, float Alpha = 1,
    float Size = 1, bool IsPair = false)
{
    internal HandPose Turned(float degrees) => degrees == 0 ? this : this with { Offset = Offset.Turned(degrees), Turn = Turn + degrees };
}
