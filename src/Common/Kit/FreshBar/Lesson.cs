namespace Common.Kit.FreshBar;

/// <summary>
/// Shows a gesture at once and without end, until the child has done it for the first time ever. Later it only helps when the child
/// hesitates.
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
