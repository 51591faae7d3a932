namespace Ovra;

/// <summary>
/// The phone itself asks about new versions (<see cref="InAppUpdate"/>), so a button for it hides wherever it still stands.
/// </summary>
public sealed class UpdateAppButton : Component
{
    protected override void OnCreate() => Node.Active = false;
}
