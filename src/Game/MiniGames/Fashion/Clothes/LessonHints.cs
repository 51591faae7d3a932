namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The hints of this game. Players who have made a whole dress once are only reminded, as in other games.</summary>
sealed class LessonHints(FingerController lesson) : Component
{
    const int TotalSteps = 7;

    /// <summary>The seconds for which a new player may hesitate in each step before the hand comes.</summary>
    static readonly float[] delays = [3, 2, 3, 2, 1, 1, 3, 3];

    DefaultHintService Hints => field ??= DefaultHintService.Of(Node);

    public static LessonHints AddTo(Node root) =>
        root.Add(new LessonHints(root.Add(new FingerController("createClothTutorialStep", TotalSteps))));

    /// <summary>Shows a step's hint when the child hesitates, once a visit.</summary>
    public void StartTutorial(int step, Action<DefaultHintService> hint)
    {
        StopTutorial();
        lesson.StartTutorial(step);
        Hints.Patience = lesson.TutorialIsDone ? Math.Max(delays[step], CommonIndents.HintAppearDelay) : delays[step];
        hint(Hints);
    }

    /// <summary>Called when the child has understood the step. The hand then comes only after a long pause.</summary>
    public void OnlyRemind() => lesson.StopTutorial();

    public void StopTutorial()
    {
        Hints.CancelHint();
        lesson.StopTutorial();
    }
}
