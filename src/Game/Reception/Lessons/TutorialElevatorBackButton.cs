using Game.Reception.Hub;

namespace Game.Reception.Lessons;

/// <summary>Unlocks the home button when the child knows the elevator. Until then grown-ups can leave with the Escape key.</summary>
public sealed class TutorialElevatorBackButton : Component
{
    public required Button backButton { get; init; }

    protected override void OnStart()
    {
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance)) return;
        backButton.Interactable = TutorialForElevator.IsFinished;
        if (!backButton.Interactable) OvraDebug.Game.Log("<color=red>Tutorial AB_Elevator_Guidance = disable backButton </color>");
    }
}
