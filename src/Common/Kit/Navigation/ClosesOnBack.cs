namespace Common.Kit.Navigation;

/// <summary>
/// A panel that Escape closes before it leads out of the scene. It goes on the panel's canvas, which is live while the panel is open.
/// </summary>
public sealed class ClosesOnBack(Action close) : Component
{
    public void Close() => close();
}
