namespace Engine.Physics;

/// <summary>
/// Shows a quick thing between two physics steps, so that it glides at any frame rate. It goes on a node with the pictures, below that of
/// the <see cref="Body"/>, and is one step behind it.
/// </summary>
public sealed class Glide : Component
{
    /// <summary>Whatever goes farther within one step was put there, and does not glide.</summary>
    const float LongestWay = 1;

    Vector2 before, now;
    Node body = null!;

    protected internal override void OnCreate() => body = Node.Parent!;

    protected internal override void OnEnable() => before = now = body.WorldPosition;

    protected internal override void OnPhysicsStep() => before = body.WorldPosition;

    protected internal override void OnLateUpdate()
    {
        now = body.WorldPosition;
        var share = Vector2.Distance(before, now) > LongestWay ? 1 : Time.SincePhysicsStep / Time.PhysicsStep;
        Node.WorldPosition = Vector2.Lerp(before, now, share);
    }
}
