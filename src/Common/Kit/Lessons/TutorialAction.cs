namespace Common.Kit.Lessons;

/// <summary>Tells the present lesson that the child has done something, without knowing which lesson it is.</summary>
public static class TutorialAction
{
    /// <summary>A step of the present game is done.</summary>
    public static event Action? finish;

    /// <summary>A step of the first lesson is done.</summary>
    public static event Action<TutorialSteps>? finishStep;

    public static void NextState(TutorialSteps step) => finishStep?.Invoke(step);

    public static void NextState() => finish?.Invoke();
}
