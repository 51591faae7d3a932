namespace Common.Kit.Navigation;

/// <summary>
/// Lets Escape close a panel before it leads out of the scene. Add it to the panel's canvas, which is active while the panel is open.
/// </summary>
public sealed class ClosesOnBack(Action close) : Component
{
    public void Close() => close();
}
