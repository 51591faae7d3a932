namespace Spares.Framework;

/// <summary>Hides an old button for updates, because the phone itself now asks about new versions (<see cref="InAppUpdate"/>).</summary>
public sealed class UpdateAppButton : Component
{
    protected override void OnCreate() => Node.Active = false;
}
