namespace Common.Kit.Fingers;

/// <summary>
/// A hand shows gestures, one after the other. It is borrowed while this plays and given back by <see cref="Stop"/> and at the end. It
/// moves in real time; in a pause it hides.
/// </summary>
public sealed class FingerTutorial(params HandGesture[] gestures)
{
    /// <summary>Real seconds after a touch until a hand that has given way is back.</summary>
    internal const float Return = 0.6f;

    Finger? finger;
    int active, passes, cycles, waypoint;
    float time, quiet = Return;
    bool isHidden, isPaused, hasBegun;
    Tween? scrolling;

    /// <summary>Called when the last gesture of the last pass is over, but not after <see cref="Stop"/>.</summary>
    public event Action? OnComplete;

    /// <summary>Called in each frame from <see cref="Play"/> until the end, also while the hand is hidden.</summary>
    public event Action? OnUpdate;

    /// <summary>How often all gestures are shown; -1 repeats them without end.</summary>
    public int Loops { get; init; } = 1;

    public float Scale { get; init; } = 1;

    /// <summary>
    /// Whether the hand hides while the child touches the screen or another hand answers, and begins anew soon after.
    /// </summary>
    public bool GivesWay { get; init; }

    /// <summary>Whether the hand stays while the child taps where nothing answers: then it is still looking for what to do.</summary>
    public bool StaysForVainTaps { get; init; }

    /// <summary>
    /// Whether the hand answers a touch, so that others wait until it has gone. The answer to a later touch takes its place.
    /// </summary>
    public bool IsAnswer { get; init; }

    /// <summary>The hand, while it is borrowed, to change its sorting order or size.</summary>
    public Finger? Finger => finger is { IsAlive: true } ? finger : null;

    public bool IsPlaying => finger is { IsAlive: true } && !isHidden && !isPaused;

    /// <summary>True while a hand answers the child's last touch.</summary>
    public static bool IsAnswering => FingerManager.Answer != null;

    /// <summary>Shows one gesture until it is stopped. A touch hides it for a moment.</summary>
    public static FingerTutorial Repeat(HandGesture gesture, bool staysForVainTaps = false)
    {
        var tutorial = new FingerTutorial(gesture) { Loops = -1, GivesWay = true, StaysForVainTaps = staysForVainTaps };
        tutorial.Play();
        return tutorial;
    }

    /// <summary>Starts with the first gesture.</summary>
    public void Play()
    {
        if (gestures.Length == 0) throw new InvalidOperationException("There is no gesture to show.");
        Stop();
        (passes, isHidden, isPaused) = (0, false, false);
        Begin(0);
        if (IsAnswer) FingerManager.Answer = this;
        finger = FingerManager.GetAvaliableFinger();
        finger.Occupy(Advance, Scale);
    }

    /// <summary>Goes on after <see cref="Hide"/> or <see cref="Pause"/>. The present gesture begins anew.</summary>
    public void Show()
    {
        if (finger is not { IsAlive: true }) Play();
        else (isHidden, isPaused, time) = (false, false, 0);
    }

    public void Hide()
    {
        isHidden = true;
        if (finger is { IsAlive: true }) finger.Hide();
    }

    /// <summary>Stops the movement; the hand stays visible where it is.</summary>
    public void Pause() => isPaused = true;

    /// <summary>Ends the tutorial and hides the hand. It may be called at any time, also before <see cref="Play"/>.</summary>
    public void Stop()
    {
        finger?.Release();
        finger = null;
    }

    /// <summary>Ends the present gesture and shows the next one.</summary>
    public void NextStep()
    {
        if (finger == null) return;
        gestures[active].OnComplete?.Invoke();
        if (finger == null) return; // a subscriber has stopped the tutorial
        if (active < gestures.Length - 1) Begin(active + 1);
        else if (Loops < 0 || ++passes < Loops) Begin(0);
        else
        {
            Stop();
            OnComplete?.Invoke();
        }
    }

    void Begin(int number) => (active, time, hasBegun, cycles, waypoint) = (number, 0, false, 0, 0);

    void Advance()
    {
        if (PauseManager.IsPaused())
        {
            finger!.Hide();
            return;
        }
        OnUpdate?.Invoke();
        if (finger == null || isHidden || isPaused) return;
        var gesture = gestures[active];
        if (GivesWay && (IsChildBusy() || !CanBeCopied(gesture)))
        {
            finger.Hide();
            Begin(active);
            return;
        }
        var shown = time - gesture.Delay;
        time += Time.RealDelta;
        if (shown < 0)
        {
            finger.Hide();
            return;
        }
        if (!hasBegun) gesture.OnStart?.Invoke();
        hasBegun = true;
        CountCycles(gesture, shown);
        if (finger == null) return;
        if (gesture.Loops >= 0 && shown >= gesture.Seconds * Math.Max(1, gesture.Loops)) NextStep();
        else if (gesture.IsLost) finger?.Hide();
        else if (finger != null) Show(finger, gesture, shown % gesture.Seconds);
    }

    /// <summary>True while the child touches the screen or another hand answers, and for a moment after.</summary>
    bool IsChildBusy()
    {
        var isTouched = Pointer.IsBusy && !(StaysForVainTaps && Pointer.IsInVain);
        return (quiet = isTouched || IsAnswering && !IsAnswer ? 0 : quiet + Time.RealDelta) < Return;
    }

    /// <param name="moment">The seconds since the gesture's present showing has begun.</param>
    void Show(Finger hand, HandGesture gesture, float moment)
    {
        var pose = gesture.PoseAt(gesture.LoopMode == LoopMode.BackAndForth && cycles % 2 == 1 ? gesture.Seconds - moment : moment);
        hand.Show(gesture.PlaceAt(pose.Way), pose);
        if (gesture.WaypointAt(pose.Way) is var reached && reached == waypoint) return;
        waypoint = reached;
        gesture.OnWaypoint?.Invoke(reached);
    }

    /// <summary>
    /// Whether the hand may show the gesture: it never points at a thing that is out of sight or covered. A thing that was scrolled away is
    /// scrolled back first.
    /// </summary>
    bool CanBeCopied(HandGesture gesture)
    {
        if (scrolling is not { IsOver: false }) scrolling = gesture.Start.ScrollIntoSight();
        return scrolling == null && gesture.Start.IsReachable;
    }

    void CountCycles(HandGesture gesture, float shown)
    {
        if (shown < gesture.Seconds * (cycles + 1)) return;
        cycles++;
        gesture.OnCycle?.Invoke();
    }
}
