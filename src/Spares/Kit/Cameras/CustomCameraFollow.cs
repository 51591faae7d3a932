namespace Spares.Kit.Cameras;

/// <summary>
/// Keeps a second camera on the same part of the world as the first. The second one draws things that lie over all others.
/// </summary>
public sealed class CustomCameraFollow(Camera followCamera) : Component
{
    Camera own = null!;

    protected override void OnCreate() => own = Node.Require<Camera>();

    protected override void OnLateUpdate() => (own.Size, Node.WorldPosition) = (followCamera.Size, followCamera.Node.WorldPosition);
}
