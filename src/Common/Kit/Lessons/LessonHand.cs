namespace Common.Kit.Lessons;

/// <summary>
/// The helping hand of a lesson. It asks in each frame what is to be done now, so it never points at what is gone or covered. A touch hides
/// it for a moment, and so does another hand that answers the touch. If the player opens a panel over the lesson and then does nothing for
/// long, it shows how to close the panel.
/// </summary>
public sealed class LessonHand : Component
{
    const float Return = FingerTutorial.Return;

    /// <summary>The seconds without a touch after which the hand points at the way out of a panel that covers the lesson.</summary>
    internal const float LongQuiet = 5;

    /// <summary>
    /// A point at the screen's edge that no button covers, as a share of the screen: only what darkens the whole screen lies there.
    /// </summary>
    static readonly Vector2 edge = new(0.004f, 0.65f);

    Func<Pointing?>? ask;
    FingerTutorial? hand;
    Pointing? shown;
    float quiet;

    /// <summary>The scale of the hand.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>The thing that the hand points at; null while the hand is hidden.</summary>
    public Pointing? Shown => hand == null ? null : shown;

    /// <param name="ask">Returns what is to be done now; null while there is nothing.</param>
    /// <param name="delay">The seconds until the hand shows for the first time.</param>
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
        var isBusy = Pointer.IsBusy || FingerTutorial.IsAnswering;
        quiet = isBusy ? MathF.Min(quiet, 0) : quiet + Time.RealDelta;
        var next = isBusy ? null : ask?.Invoke();
        if (next is { } asked && !asked.From.IsReachable) next = quiet < LongQuiet ? null : WayOut();
        if (next != shown) Rest();
        if (hand != null || next is not { } now || quiet < Return) return;
        shown = next;
        hand = new(now.Gesture) { Loops = -1, Scale = Scale };
        hand.Play();
    }

    protected override void OnDisable() => Rest();

    /// <summary>Whether something covers the whole screen.</summary>
    public static bool IsCovered => Interface.Touched(edge * new Vector2(Screen.Width, Screen.Height)) != null;

    /// <summary>Finds the button that closes whatever covers the whole screen; null if there is none.</summary>
    public static Pointing? WayOut() =>
        IsCovered && World.Scene!.Root.AllBelow<Button>(inactiveToo: false)
            .FirstOrDefault(button => button.Node.Name == "Close" && ((FingerPlace)button.Node).IsReachable) is { } close
            ? new(TutorialAnimations.Tap_Up, close.Node) : null;
}
