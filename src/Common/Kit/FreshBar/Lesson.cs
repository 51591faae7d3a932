namespace Common.Kit.FreshBar;

/// <summary>
/// The helping hand shows a gesture at once and without end, until it has been done for the first time ever. From then on it only helps
/// who hesitates.
/// </summary>
sealed class Lesson(string key, DefaultHintService hints)
{
    FingerTutorial? finger;

    /// <param name="later">Asks for the hint that is shown to those who know the gesture.</param>
    public void Start(HandGesture gesture, Action<DefaultHintService> later)
    {
        finger?.Stop();
        finger = Preferences.HasKey(key) ? null : FingerTutorial.Repeat(gesture);
        if (finger == null) later(hints);
    }

    public void Finish()
    {
        hints.CancelHint();
        if (finger == null) return;
        finger.Stop();
        finger = null;
        Preferences.SetInt(key, 1);
        Preferences.Save();
    }
}
