namespace Engine.Tweens;

/// <summary>Tweens of a body. Unlike tweens of its node, they push what lies on the way.</summary>
public static class BodyTweens
{
    /// <summary>Moves the body to a place in the world.</summary>
    public static Tween<Vector2> MoveTo(this Body body, Vector2 world, float seconds) =>
        new Tween<Vector2>(() => body.Node.WorldPosition, body.MoveTo, _ => world, seconds).BoundTo(body.Node);

    /// <summary>Turns the body to an angle in the world, the shorter way round.</summary>
    public static Tween<float> TurnTo(this Body body, float degrees, float seconds) =>
        new Tween<float>(() => body.Node.WorldRotation, body.TurnTo, from => from + MathF.IEEERemainder(degrees - from, 360), seconds)
            .BoundTo(body.Node);

    /// <summary>Moves the body through points of the world, at an even pace before the easing.</summary>
    public static Tween<float> MoveAlong(this Body body, IReadOnlyList<Vector2> points, float seconds, bool smooth = true)
    {
        Route? route = null;
        float Begin()
        {
            route = new(body.Node.WorldPosition, points, smooth);
            return 0;
        }
        return new Tween<float>(Begin, way => body.MoveTo(route!.At(way)), _ => route!.Length, seconds).BoundTo(body.Node);
    }
}
