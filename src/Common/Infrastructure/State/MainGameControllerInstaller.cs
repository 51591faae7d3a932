/*
 * Runs the controller's Initialize, which keeps the first instance only, before binding it in the
 * container.
 */
namespace Common.Infrastructure;

public sealed class MainGameControllerInstaller : InstallerBase
{
    public required MainGameController Controller { get; init; }

    public override void Install(DIContainer container)
    {
        Controller.Initialize();
        container.Bind(Controller);
    }
}
