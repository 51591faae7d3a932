namespace Game.Kit.Cameras;

/// <summary>Sees always the same part of the world as another camera, such as one for things above the interface.</summary>
public sealed class CustomCameraFollow(Camera followCamera) : Component
{
    Camera own = null!;

    protected override void OnCreate() => own = Node.Require<Camera>();

    protected override void OnLateUpdate() => (own.Size, Node.WorldPosition) = (followCamera.Size, followCamera.Node.WorldPosition);
}
