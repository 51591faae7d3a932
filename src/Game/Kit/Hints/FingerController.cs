namespace Game.Kit.Hints;

/// <summary>
/// The lesson of one scene: the helping hand shows each step until the child has done it, once a visit. Who has finished the lesson plays
/// without it from then on.
/// </summary>
/// <param name="key">Under which the player's progress is kept.</param>
/// <param name="finishedFrom">A visit that ended with this step or a later one was the last with help.</param>
public sealed class FingerController(string key, int finishedFrom) : Component
{
    readonly HashSet<int> stepsDone = [];
    bool tutorialIsDone;
    int tutorialStep = -1;

    /// <summary>This step ends the lesson at once, not only for the next visit.</summary>
    public int LastStep { get; init; } = int.MaxValue;

    /// <summary>The hand was put away in this step; only while there is a lesson.</summary>
    public event Action<int>? OnStep;

    public bool TutorialIsDone => tutorialIsDone;

    public int Step => tutorialStep;

    DefaultHintService Hints => field ??= DefaultHintService.Of(Node);

    protected override void OnCreate()
    {
        tutorialIsDone = Preferences.GetInt(key) >= finishedFrom;
        Hints.IsPaused = true;
    }

    /// <summary>What is asked of the scene's hints from now on will be seen.</summary>
    public void StartTutorial(int step)
    {
        tutorialStep = step;
        Hints.IsPaused = tutorialIsDone || !stepsDone.Add(step);
    }

    /// <summary>The child has done it.</summary>
    public void StopTutorial()
    {
        Hints.IsPaused = true;
        if (tutorialIsDone || tutorialStep < 0) return;
        Preferences.SetInt(key, tutorialStep);
        OnStep?.Invoke(tutorialStep);
        tutorialIsDone = tutorialStep >= LastStep;
    }
}
