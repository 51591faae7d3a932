namespace Common.Economy.Counters;

/// <summary>
/// Shows what was earned or spent anywhere in the scene: every counter of that currency slides in, lets the pieces fly, and slides out
/// again. The caller has changed the amount itself already.
/// </summary>
public sealed class ResourceViewInteractive : Component
{
    const float TimeoutForHide = 1.25f;

    readonly List<(int Count, Vector2 World)> consumeOperations = [], accrueOperations = [];
    Routine? hiding;

    static event Action<int, ResourceType, Vector2>? OnCallAccrue, OnCallConsume;

    public required ResourceView View { get; init; }
    public required ResourceViewAnimation Animation { get; init; }
    public required ShowHideState Panel { get; init; }

    /// <summary>Whether the counter always stays on the screen.</summary>
    public bool IgnoreShowHideState { get; init; }

    /// <param name="from">The point of the world where the flight starts.</param>
    public static void Accrue(int count, ResourceType type, Vector2 from) => OnCallAccrue?.Invoke(count, type, from);

    /// <param name="to">The point of the world where the bought thing stands.</param>
    public static void Consume(int count, ResourceType type, Vector2 to) => OnCallConsume?.Invoke(count, type, to);

    protected override void OnEnable()
    {
        OnCallAccrue += TakeAccrual;
        OnCallConsume += TakeConsumption;
        Panel.OnStateChanged += PlayWhenVisible;
    }

    protected override void OnDisable()
    {
        OnCallAccrue -= TakeAccrual;
        OnCallConsume -= TakeConsumption;
        Panel.OnStateChanged -= PlayWhenVisible;
    }

    void TakeAccrual(int count, ResourceType type, Vector2 from) => Take(accrueOperations, count, type, from);

    void TakeConsumption(int count, ResourceType type, Vector2 to) => Take(consumeOperations, count, type, to);

    void Take(List<(int, Vector2)> operations, int count, ResourceType type, Vector2 world)
    {
        if (type != View.Type) return;
        operations.Add((count, world));
        if (IgnoreShowHideState)
        {
            Play();
            return;
        }
        hiding?.Stop();
        hiding = Run(HideLater());
        Panel.Show();
    }

    /// <summary>Hides the counter after a while, but not before the last piece has arrived.</summary>
    IEnumerator HideLater()
    {
        yield return Wait.Seconds(TimeoutForHide);
        yield return Wait.While(() => Animation.IsFlying);
        Panel.Hide();
    }

    void PlayWhenVisible(ShowHideState.State state)
    {
        if (state == ShowHideState.State.Visible) Play();
    }

    void Play()
    {
        foreach (var (count, to) in consumeOperations) Animation.ConsumeInWorld(count, to);
        consumeOperations.Clear();
        foreach (var (count, from) in accrueOperations) Animation.Accrue(count, Camera.Main!.ToScreen(from));
        accrueOperations.Clear();
    }
}
