namespace Game.Reception.Hub;

/// <summary>The part of the lesson that developers can call while it waits or goes on.</summary>
public partial class TutorialForElevator
{
    public static void CheckInstanceOnSceneLoad() => OvraDebug.Game.Log(Instance is { } lesson
        ? $"<color=cyan>Tutorial_Elevator: Instance EXISTS after scene load. Step = {lesson.CurrentStep}</color>"
        : "<color=yellow>Tutorial_Elevator: Instance is NULL after scene load</color>");

    public void DebugShowCurrentStep() => OvraDebug.Game.Log(
        $"Tutorial_Elevator: step = {(int)CurrentStep} = {CurrentStep}, finished = {IsFinished}, instance = {Instance != null}, "
        + $"{Node.Name} in {World.Scene?.Name}");

    /// <summary>Lets the doll that takes part stand still.</summary>
    public void DebugSetPersAnimIdle() => Pupil()?.StandIdle();
}
