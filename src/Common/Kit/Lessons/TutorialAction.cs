namespace Common.Kit.Lessons;

/// <summary>Tells whichever lesson is going on that the child has done something. Who tells it needn't know the lesson.</summary>
public static class TutorialAction
{
    /// <summary>A step of the game that is being played.</summary>
    public static event Action? finish;

    /// <summary>A step of the first lesson.</summary>
    public static event Action<TutorialSteps>? finishStep;

    public static void NextState(TutorialSteps step) => finishStep?.Invoke(step);

    public static void NextState() => finish?.Invoke();
}
