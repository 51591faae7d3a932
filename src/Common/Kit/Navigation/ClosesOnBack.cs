namespace Common.Kit.Navigation;

/// <summary>
/// Lets Escape close a panel before it leads out of the scene. Add it to the panel's canvas, which is active while the panel is open. What
/// a panel covers or uncovers is also new to a finger that goes on tapping.
/// </summary>
public sealed class ClosesOnBack(Action close) : Component
{
    protected override void OnEnable() => Pointer.SeesAnew();

    protected override void OnDisable() => Pointer.SeesAnew();

    public void Close() => close();
}
