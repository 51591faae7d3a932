namespace Engine.Physics;

/// <summary>
/// Smooths the movement of a quick body between two physics steps, at any frame rate. It goes on a node with the pictures, below that of
/// the <see cref="Body"/>, and shows it one step late.
/// </summary>
public sealed class Glide : Component
{
    /// <summary>
    /// The longest way of a flying body within one step, in units. One that is farther away was put somewhere else, such as a ball that is
    /// served again, and its pictures appear there at once, without gliding over.
    /// </summary>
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
