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
    bool isAway, isSent;
    Box lastView;
    double restsSince;
    MiniGameController? game;

    /// <summary>Half of the width that must be seen; 0 for that of the node's picture.</summary>
    public float Half { get; init; }

    /// <summary>How far those at the right go. The usual room has a wall there.</summary>
    public float Furthest { get; init; } = 6.4f;

    /// <summary>Whether they leave instead of stepping aside: others or the finished thing may stand there.</summary>
    public bool Leaves { get; init; }

    /// <summary>The seconds for which the view has to rest before those who have left come back. It may widen for a moment only.</summary>
    public float Rest { get; init; }

    /// <summary>Whether they hang at the left. Then they are drawn up instead of leaving at the side.</summary>
    public bool Hangs { get; init; }

    /// <summary>Sends them away for good, before a panel opens that would cover half of them.</summary>
    public void Leave() => isSent = true;

    protected override void OnStart()
    {
        home = Node.WorldPosition;
        half = Half > 0 ? Half : Node.Require<Sprite>().WorldBounds.Width / 2;
        if (Hangs) length = Node.Require<Sprite>().WorldBounds.Height;
        game = Node.Scene!.Root.GetBelow<MiniGameController>();
    }

    protected override void OnUpdate()
    {
        var view = Camera.Main!.View;
        if (view != lastView) (lastView, restsSince) = (view, Time.Now);
        // once the game is over, who has left stays away: the last look at what was made is short
        isAway = isSent || HasNoPlaceIn(view) || isAway && (game is { IsComplete: true } || Time.Now - restsSince < Rest);
        if (Hangs)
        {
            Node.Y += Step(Node.WorldPosition.Y, isAway ? view.Max.Y + length : home.Y);
            if (isAway) return;
        }
        Node.X += Step(Node.WorldPosition.X, isAway ? Outside(view) : Leaves ? home.X : home.X < 0 ? AtLeft(view) : AtRight(view));
    }

    static float Step(float from, float to) =>
        Math.Clamp((to - from) * (1 - MathF.Pow(Remains, Time.Delta)), -Fastest * Time.Delta, Fastest * Time.Delta);

    bool HasNoPlaceIn(Box view) =>
        Leaves ? (home.X < 0 ? home.X - view.Min.X : view.Max.X - home.X) < half * Body
        : home.X < 0 ? home.X < view.Min.X : home.X - half > view.Max.X || view.Width < Nearest;

    /// <summary>Returns a place so far beyond the edge that no tail looks in while the view widens.</summary>
    float Outside(Box view) =>
        home.X < 0 ? MathF.Min(home.X, view.Min.X - 2 * half) : MathF.Max(home.X, view.Max.X + 2 * half);

    float AtLeft(Box view) => MathF.Max(home.X, view.Min.X + House * view.Width + half);

    float AtRight(Box view) => MathF.Min(view.Max.X - half, Furthest);
}
