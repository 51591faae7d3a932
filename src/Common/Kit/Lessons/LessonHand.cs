namespace Common.Kit.Lessons;

/// <summary>
/// The helping hand of a lesson. It asks in each frame what is to be done now, so it never points at what is gone or covered. A touch
/// hides it, and soon after the touch it comes back. Who has opened a panel over the lesson and does nothing for long is shown how to close
/// it.
/// </summary>
public sealed class LessonHand : Component
{
    const float Return = FingerTutorial.Return;

    /// <summary>Seconds without a touch after which nobody needs the panel that lies over the lesson.</summary>
    internal const float LongQuiet = 5;

    /// <summary>Whatever darkens the whole screen also lies here, where no button does.</summary>
    static readonly Vector2 edge = new(0.004f, 0.65f);

    Func<Pointing?>? ask;
    FingerTutorial? hand;
    Pointing? shown;
    float quiet;

    /// <summary>Of the hand.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>What it points at, while it can be seen.</summary>
    public Pointing? Shown => hand == null ? null : shown;

    /// <param name="ask">What is to be done now; null while there is nothing.</param>
    /// <param name="delay">Seconds until the hand is seen for the first time.</param>
    public void Show(Func<Pointing?> ask, float delay = 0)
    {
        Hide();
        (this.ask, quiet) = (ask, Return - delay);
    }

    public void Hide()
    {
        Rest();
        ask = null;
    }

    void Rest()
    {
        hand?.Stop();
        (hand, shown) = (null, null);
    }

    protected override void OnUpdate()
    {
        if (ask == null || PauseManager.IsPaused()) return; // in a pause the hand hides by itself
        quiet = Pointer.IsDown ? MathF.Min(quiet, 0) : quiet + Time.RealDelta;
        var next = Pointer.IsDown ? null : ask?.Invoke();
        if (next is { } asked && !asked.From.IsReachable) next = quiet < LongQuiet ? null : WayOut();
        if (next != shown) Rest();
        if (hand != null || next is not { } now || quiet < Return) return;
        shown = next;
        hand = new(now.Gesture) { Loops = -1, Scale = Scale };
        hand.Play();
    }

    protected override void OnDisable() => Rest();

    /// <summary>Something lies over the whole screen.</summary>
    public static bool IsCovered => Interface.Touched(edge * new Vector2(Screen.Width, Screen.Height)) != null;

    /// <summary>The button that closes what lies over the whole screen, if it has one.</summary>
    public static Pointing? WayOut() =>
        IsCovered && World.Scene!.Root.AllBelow<Button>(inactiveToo: false)
            .FirstOrDefault(button => button.Node.Name == "Close" && ((FingerPlace)button.Node).IsReachable) is { } close
            ? new(TutorialAnimations.Tap_Up, close.Node) : null;
}
