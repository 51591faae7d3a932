namespace Game.Reception.Hub;

/// <summary>What developers can ask of the lesson while it waits or goes on.</summary>
public partial class TutorialForElevator
{
    public static void CheckInstanceOnSceneLoad() => OvraDebug.Game.Log(Instance is { } lesson
        ? $"<color=cyan>Tutorial_Elevator: Instance EXISTS after scene load. Step = {lesson.CurrentStep}</color>"
        : "<color=yellow>Tutorial_Elevator: Instance is NULL after scene load</color>");

    public void DebugShowCurrentStep() =>
        OvraDebug.Game.Log($"Tutorial_Elevator: step = {(int)CurrentStep} = {CurrentStep}, finished = {IsFinished}, instance = {Instance != null}, {Node.Name} in {World.Scene?.Name}");

    /// <summary>The doll that takes part stands still.</summary>
    public void DebugSetPersAnimIdle() => Pupil()?.StandIdle();
}
