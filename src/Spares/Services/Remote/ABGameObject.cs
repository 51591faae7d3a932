namespace Spares.Services;

/// <summary>Its node exists only for one value of a switch, or for all others.</summary>
public sealed class ABGameObject : Component
{
    public required ConfigKey Key { get; init; }
    public int Value { get; init; } = 2;
    public bool IsActive { get; init; } = true;

    protected override void OnCreate() => Node.Active = FBRemoteConfig.GetValue(Key) == Value == IsActive;
}
