namespace Common.Kit.Water;

/// <summary>Moves far-away things along with the camera, so that they seem far.</summary>
public sealed class FollowsEye : Component
{
    /// <summary>How far the node follows the camera: 0 stays where it is, 1 stays in view.</summary>
    public required float Share { get; init; }

    protected override void OnStart() => Follow();

    protected override void OnUpdate() => Follow();

    void Follow()
    {
        if (Camera.Main is { } eye) Node.X = eye.Node.WorldPosition.X / Node.Parent!.Scale.X * Share;
    }
}
