namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>Shows a hand that turns the lever, until the player does it for the first time ever.</summary>
sealed class PachinkoTutorial : Component
{
    const string Key = "PachinkoTutorial";
    const float Wait = 2.5f;

    /// <summary>The places where the hand twists, one after the other.</summary>
    static readonly Vector2[] tutorialSteps = [SwipeButton.Place + new Vector2(0, 1.2f)];

    FingerTutorial? finger;
    int curentStep;

    public bool IsFinished { get; private set; }

    public static bool WasFinished => Preferences.HasKey(Key);

    protected override void OnStart()
    {
        IsFinished = WasFinished;
        if (IsFinished) return;
        Run(async () =>
        {
            await Delay.Seconds(Wait);
            StartTutorial();
        });
    }

    protected override void OnDisable() => finger?.Stop();

    void StartTutorial()
    {
        if (IsFinished || curentStep >= tutorialSteps.Length) return;
        finger?.Stop();
        var twist = HandGesture.Twist(tutorialSteps[curentStep], RotationType.ClockWise);
        finger = FingerTutorial.Repeat(twist with { LoopMode = LoopMode.BackAndForth });
    }

    /// <summary>Called when the lever was turned.</summary>
    public void NextStep()
    {
        if (IsFinished) return;
        finger?.Stop();
        if (++curentStep < tutorialSteps.Length) StartTutorial();
        else FinishTutorial();
    }

    public void FinishTutorial()
    {
        Preferences.SetInt(Key, -1);
        Preferences.Save();
        IsFinished = true;
    }
}
