namespace Common.Kit.Hints;

/// <summary>
/// The lesson of one scene. The helping hand shows each step until the child has done it, once a visit; later in the visit it only helps
/// after a long pause. Players who have finished the lesson are helped like that from the start.
/// </summary>
/// <param name="key">The key in the preferences under which the player's progress is stored.</param>
/// <param name="finishedFrom">The lesson is finished after a visit that reached this step.</param>
public sealed class FingerController(string key, int finishedFrom) : Component
{
    readonly HashSet<int> stepsDone = [];
    bool tutorialIsDone;
    int tutorialStep = -1;

    /// <summary>The step after which the lesson ends within the visit.</summary>
    public int LastStep { get; init; } = int.MaxValue;

    /// <summary>Called with the number of a step when it is done, as long as the lesson lasts.</summary>
    public event Action<int>? OnStep;

    public bool TutorialIsDone => tutorialIsDone;

    public int Step => tutorialStep;

    DefaultHintService Hints => field ??= DefaultHintService.Of(Node);

    protected override void OnCreate()
    {
        tutorialIsDone = Preferences.GetInt(key) >= finishedFrom;
        Hints.IsPaused = true;
    }

    /// <summary>Lets the scene's hints show, late if the child knows this step.</summary>
    public void StartTutorial(int step)
    {
        tutorialStep = step;
        (Hints.IsPaused, Hints.IsReminder) = (false, !stepsDone.Add(step) || tutorialIsDone);
    }

    /// <summary>Ends the present step: the child has done it.</summary>
    public void StopTutorial()
    {
        (Hints.IsPaused, Hints.IsReminder) = (false, true);
        if (tutorialIsDone || tutorialStep < 0) return;
        Preferences.SetInt(key, Math.Max(tutorialStep, Preferences.GetInt(key)));
        OnStep?.Invoke(tutorialStep);
        tutorialIsDone = tutorialStep >= LastStep;
    }
}
