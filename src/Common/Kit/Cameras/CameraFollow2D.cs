namespace Common.Kit.Cameras;

/// <summary>The camera follows a node by at most one unit each physics step, and never shows what lies beyond the edges.</summary>
public sealed class CameraFollow2D : Component
{
    public Node? Target { get; set; }
    public Vector2 Offset { get; set; }
    public Renderer? FitSprite { get; init; }

    protected override void OnPhysicsStep()
    {
        if (Target is not { IsAlive: true }) return;
        var way = Target.WorldPosition + Offset - Node.WorldPosition;
        Node.WorldPosition += way * Math.Min(1, 1 / Math.Max(way.Length(), 1e-5f));
        FitInSpriteBounds();
    }

    public void FitInSpriteBounds()
    {
        if (FitSprite == null) return;
        var (area, half) = (FitSprite.WorldBounds, Node.Require<Camera>().HalfView);
        Node.WorldPosition = Vector2.Max(area.Min + half, Vector2.Min(area.Max - half, Node.WorldPosition));
    }
}
