namespace Common.Kit.Motion;

/// <summary>Plays an effect on its own node, whichever it is.</summary>
public sealed class TweenEffectObject(TweenEffect effect) : Component, IPointerDown, IToy
{
    Tween? tween;
    PlayingSound? sound;
    bool endsWithRun;

    /// <summary>A change takes effect at the next <see cref="Play"/>.</summary>
    public TweenEffect Effect { get; set; } = effect;

    public bool PlayOnAwake { get; init; }

    /// <summary>The real seconds from being enabled until the effect plays by itself.</summary>
    public float DelayToAwake { get; init; }

    /// <summary>Whether a touch of the node ends the effect.</summary>
    public bool StopOnClick { get; init; }

    /// <summary>Whether a touch of the node plays the effect.</summary>
    public bool PlayOnClick { get; init; }

    /// <summary>The sound that is played at the start and after each round.</summary>
    public string Sound { get; init; } = "";

    public bool IsPlaying => tween is { IsOver: false };

    /// <summary>Plays the effect. One that loops and is playing already goes on; any other begins anew.</summary>
    public Tween Play()
    {
        endsWithRun = false;
        if (Effect.Loop && tween is { IsOver: false }) return tween;
        Stop();
        MakeSound();
        return tween = Effect.Apply(Node).OnLoop(OnRunEnd);
    }

    /// <param name="immediate">Whether the effect ends at once; otherwise the present round is played to its end.</param>
    public void Stop(bool immediate = true)
    {
        endsWithRun = !immediate && IsPlaying;
        if (!immediate) return;
        tween?.Kill();
        sound?.Stop();
    }

    void OnRunEnd()
    {
        if (endsWithRun) Stop();
        else if (Effect.Loop) MakeSound();
    }

    void MakeSound()
    {
        if (Sound != "") sound = AudioController.PlaySound(Sound);
    }

    public void OnPointerDown(PointerEvent e)
    {
        if (StopOnClick) Stop();
        if (PlayOnClick && !IsInTheWay) Play();
    }

    /// <summary>Whether the touch picks up something else that lies in front of this node.</summary>
    bool IsInTheWay => Node.Scene?.Root.GetBelow<DragNDrop2DInputSystem>()?.ItemUnderPointer is { } item && item.Node != Node;

    protected override Component MakeTwin() => new TweenEffectObject(Effect);

    protected override void OnEnable()
    {
        if (!PlayOnAwake) return;
        if (DelayToAwake > 0) Run(PlayLater());
        else Play();
    }

    IEnumerator PlayLater()
    {
        yield return Wait.RealSeconds(DelayToAwake);
        Play();
    }

    protected override void OnDisable() => Stop();
}
