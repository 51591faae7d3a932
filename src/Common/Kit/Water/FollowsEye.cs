namespace Common.Kit.Water;

/// <summary>What is far away moves along with the camera.</summary>
public sealed class FollowsEye : Component
{
    /// <summary>0 stays where it is, 1 stays in view.</summary>
    public required float Share { get; init; }

    protected override void OnStart() => Follow();

    protected override void OnUpdate() => Follow();

    void Follow()
    {
        if (Camera.Main is { } eye) Node.X = eye.Node.WorldPosition.X / Node.Parent!.Scale.X * Share;
    }
}
