namespace Spares.Services;

/// <summary>Shows its node only while a remote switch has a certain value, or only while it has another one.</summary>
public sealed class ABGameObject : Component
{
    public required ConfigKey Key { get; init; }
    public int Value { get; init; } = 2;
    public bool IsActive { get; init; } = true;

    protected override void OnCreate() => Node.Active = FBRemoteConfig.GetValue(Key) == Value == IsActive;
}
