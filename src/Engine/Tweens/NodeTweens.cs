namespace Engine.Tweens;

/// <summary>Tweens of a node's place, rotation and scale. They end silently with the node.</summary>
public static class NodeTweens
{
    /// <summary>Moves the node to a place in the world.</summary>
    public static Tween<Vector2> MoveTo(this Node node, Vector2 world, float seconds) =>
        new Tween<Vector2>(() => node.WorldPosition, place => node.WorldPosition = place, _ => world, seconds).BoundTo(node);

    /// <summary>Moves the node to a place in the parent's space.</summary>
    public static Tween<Vector2> MoveLocalTo(this Node node, Vector2 local, float seconds) => node.Move(_ => local, seconds);

    public static Tween<Vector2> MoveBy(this Node node, Vector2 way, float seconds) => node.Move(from => from + way, seconds);

    static Tween<Vector2> Move(this Node node, Func<Vector2, Vector2> aim, float seconds) =>
        new Tween<Vector2>(() => node.Position, place => node.Position = place, aim, seconds).BoundTo(node);

    /// <summary>Changes only x, in the parent's space.</summary>
    public static Tween<float> MoveXTo(this Node node, float x, float seconds) =>
        Tween.To(() => node.X, value => node.X = value, x, seconds).BoundTo(node);

    /// <summary>Changes only y, in the parent's space.</summary>
    public static Tween<float> MoveYTo(this Node node, float y, float seconds) =>
        Tween.To(() => node.Y, value => node.Y = value, y, seconds).BoundTo(node);

    /// <summary>Moves the node through points of the world, at an even pace before the easing.</summary>
    public static Tween<float> MoveAlong(this Node node, IReadOnlyList<Vector2> points, float seconds, bool smooth = true)
    {
        Route? route = null;
        float Begin()
        {
            route = new(node.WorldPosition, points, smooth);
            return 0;
        }
        return new Tween<float>(Begin, way => node.WorldPosition = route!.At(way), _ => route!.Length, seconds).BoundTo(node);
    }

    /// <summary>Makes the node hop to a place in the parent's space.</summary>
    public static Tween<float> JumpTo(this Node node, Vector2 local, float height, int jumps, float seconds)
    {
        var start = Vector2.Zero;
        float Begin()
        {
            start = node.Position;
            return 0;
        }
        void Hop(float share)
        {
            var hop = share * jumps % 1;
            node.Position = share == 1 ? local : Vector2.Lerp(start, local, share) + new Vector2(0, 4 * height * hop * (1 - hop));
        }
        return new Tween<float>(Begin, Hop, _ => 1, seconds).BoundTo(node).With(Ease.Linear);
    }

    /// <summary>Turns the node to an angle, the shorter way round.</summary>
    public static Tween<float> TurnTo(this Node node, float degrees, float seconds) =>
        node.Turn(from => from + MathF.IEEERemainder(degrees - from, 360), seconds);

    /// <summary>Turns the node by any angle, also several times round.</summary>
    public static Tween<float> TurnBy(this Node node, float degrees, float seconds) => node.Turn(from => from + degrees, seconds);

    static Tween<float> Turn(this Node node, Func<float, float> aim, float seconds) =>
        new Tween<float>(() => node.Rotation, value => node.Rotation = value, aim, seconds).BoundTo(node);

    public static Tween<Vector2> ScaleTo(this Node node, float scale, float seconds) => node.ScaleTo(new Vector2(scale), seconds);

    public static Tween<Vector2> ScaleTo(this Node node, Vector2 scale, float seconds) =>
        Tween.To(() => node.Scale, value => node.Scale = value, scale, seconds).BoundTo(node);

    /// <summary>Ends all tweens of this node's own values, which stay as they are now.</summary>
    public static void KillTweens(this Node node) => TweenRunner.KillAll(node);
}
