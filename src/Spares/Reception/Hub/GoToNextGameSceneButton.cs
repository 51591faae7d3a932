using Game.Reception.Hub;

namespace Spares.Reception.Hub;

/// <summary>A button that sends the served doll into a cabinet at once.</summary>
public sealed class GoToNextGameSceneButton : Component
{
    public required CabinetType nextCabinet { get; init; }

    protected override void OnCreate() => Node.Require<Button>().Clicked += GoToNextScene;

    public void GoToNextScene() => ScriptsController.Instance!.floorController.SetNextCabinet(nextCabinet);
}
