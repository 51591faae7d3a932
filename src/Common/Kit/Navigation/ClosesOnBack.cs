namespace Common.Kit.Navigation;

/// <summary>
/// Lets Escape close a panel before it leads out of the scene. Add it to the panel's canvas, which is active while the panel is open. What
/// a panel covers or uncovers is also new to a finger that goes on tapping.
/// </summary>
public sealed class ClosesOnBack(Action close) : Component
{
    /// <summary>Whether the button that opens the panel has others right beside it, which the panel leaves in reach.</summary>
    public bool IsAmongButtons { get; init; }

    protected override void OnEnable() => Pointer.SeesAnew(amongButtons: IsAmongButtons);

    protected override void OnDisable() => Pointer.SeesAnew(amongButtons: IsAmongButtons);

    public void Close() => close();
}
