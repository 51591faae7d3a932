namespace Common.Kit.Motion;

/// <summary>
/// Somebody in the background who looks on. What has a face is seen whole or not at all: where the edge of the view would cut it, or the
/// house lie on it, they step aside or leave. At the right they keep to the very edge, where an open panel hides all of them.
/// </summary>
public sealed class Spectator : Component
{
    /// <summary>The width of the corner with the house, as a share of the view.</summary>
    const float House = 0.09f;

    /// <summary>The share of the way that is left after a second.</summary>
    const float Remains = 0.00001f;

    /// <summary>Units a second: fast enough to keep up with the view, and slow enough that who leaves is seen to go.</summary>
    const float Fastest = 14;

    /// <summary>The share of a picture's half that is more than shadow and air.</summary>
    const float Body = 0.8f;

    /// <summary>The width of the nearest view with room for those at the right. In a nearer one, a panel is too narrow to hide them.</summary>
    const float Nearest = 9;

    Vector2 home;
    float half, length;

    /// <summary>Half of the width that must be seen; 0 for that of the node's picture.</summary>
    public float Half { get; init; }

    /// <summary>How far those at the right go. The usual room has a wall there.</summary>
    public float Furthest { get; init; } = 6.4f;

    /// <summary>Whether they leave instead of stepping aside: others or the finished thing may stand there.</summary>
    public bool Leaves { get; init; }

    /// <summary>Whether they hang at the left. Then they are drawn up instead of leaving at the side.</summary>
    public bool Hangs { get; init; }

    protected override void OnStart()
    {
        home = Node.WorldPosition;
        half = Half > 0 ? Half : Node.Require<Sprite>().WorldBounds.Width / 2;
        if (Hangs) length = Node.Require<Sprite>().WorldBounds.Height;
    }

    protected override void OnUpdate()
    {
        var view = Camera.Main!.View;
        if (Hangs)
        {
            var isDrawnUp = home.X < view.Min.X;
            Node.Y += Step(Node.WorldPosition.Y, isDrawnUp ? view.Max.Y + length : home.Y);
            if (isDrawnUp) return;
        }
        Node.X += Step(Node.WorldPosition.X, Leaves ? InsideOrOut(view) : home.X < 0 ? AtLeft(view) : AtRight(view));
    }

    static float Step(float from, float to) =>
        Math.Clamp((to - from) * (1 - MathF.Pow(Remains, Time.Delta)), -Fastest * Time.Delta, Fastest * Time.Delta);

    float AtLeft(Box view) =>
        home.X < view.Min.X ? MathF.Min(home.X, view.Min.X - half) : MathF.Max(home.X, view.Min.X + House * view.Width + half);

    float AtRight(Box view) =>
        home.X - half > view.Max.X ? home.X
        : view.Width < Nearest ? view.Max.X + half
        : MathF.Min(view.Max.X - half, Furthest);

    float InsideOrOut(Box view)
    {
        var (edge, side) = home.X < 0 ? (view.Min.X, -1) : (view.Max.X, 1);
        return side * (edge - home.X) < half * Body ? edge + side * half : home.X;
    }
}
