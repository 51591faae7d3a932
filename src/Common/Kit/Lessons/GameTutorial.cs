namespace Common.Kit.Lessons;

/// <summary>
/// The lesson of one game. Each call of <see cref="TutorialAction.NextState()"/> leads to its next step. Players who have got to its end
/// never see it again.
/// </summary>
public sealed class GameTutorial(params IReadOnlyList<GameTutorial.Step> steps) : Component
{
    /// <param name="timeForStart">The seconds until the hand comes.</param>
    /// <param name="stateEvent">Called when the step begins.</param>
    /// <param name="endEvent">Called when the step is done.</param>
    public sealed record Step(Pointing Pointing, float timeForStart = 0, Action? stateEvent = null, Action? endEvent = null);

    string tutorialKey = "";
    int tutorialStep;

    LessonHand Hand => field ??= Node.Get<LessonHand>() ?? Node.Add<LessonHand>();

    public bool IsFinished => tutorialStep >= steps.Count;

    protected override void OnCreate()
    {
        tutorialKey = SceneLoader.GetCurrentScene().ToString();
        tutorialStep = Preferences.GetInt(tutorialKey);
        Save();
    }

    protected override void OnEnable() => TutorialAction.finish += NextState;

    protected override void OnDisable() => TutorialAction.finish -= NextState;

    protected override void OnStart() => StartTutorial();

    public void StartTutorial()
    {
        if (IsFinished) return;
        var current = steps[tutorialStep];
        current.stateEvent?.Invoke();
        Hand.Show(() => current.Pointing, current.timeForStart);
    }

    public void NextState()
    {
        if (IsFinished) return;
        Hand.Hide();
        steps[tutorialStep++].endEvent?.Invoke();
        Save();
        StartTutorial();
    }

    void Save()
    {
        Preferences.SetInt(tutorialKey, tutorialStep);
        Preferences.Save();
    }
}
