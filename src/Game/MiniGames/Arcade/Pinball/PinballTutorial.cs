/*
 * Repeats a tapping hand until the given lever first strikes, then stores a key, so that later
 * games start with IsFinished true.
 */
namespace Game.MiniGames.Arcade.Pinball;

/// <summary>Shows a hand that taps beside the levers, until the player presses for the first time ever.</summary>
sealed class PinballTutorial : Component
{
    const string Key = "PinballTutorial";

    static readonly Vector2 current = new(2.4f, -2.6f);

    FingerTutorial? finger;

    public required Lever Lever { get; init; }

    public bool IsFinished { get; private set; }

    protected override void OnCreate() => IsFinished = Preferences.HasKey(Key);

    /// <summary>
    /// One lever is enough, since a press strikes both.
    /// </summary>
    protected override void OnEnable() => Lever.Hit += FinishTutorial;

    protected override void OnDisable()
    {
        Lever.Hit -= FinishTutorial;
        finger?.Stop();
    }

    public void Init() => finger = FingerTutorial.Repeat(HandGesture.Tap(current));

    public void FinishTutorial()
    {
        if (IsFinished) return;
        // Only the key's presence is checked, not its value.
        Preferences.SetInt(Key, -1);
        Preferences.Save();
        // The finger is null if Init was not called.
        finger?.Stop();
        IsFinished = true;
    }
}
