namespace Common.Economy.Counters;

/// <summary>Both ways of a counter's flights.</summary>
public sealed class ResourceViewAnimation : Component
{
    int flights;

    public event Action? OnAnimationStart, OnAnimationComplete;

    public required Accrual AccrueState { get; init; }
    public required Consumption ConsumeState { get; init; }

    public bool IsFlying => flights > 0;

    /// <param name="from">In pixels of the screen.</param>
    public void Accrue(int count, Vector2 from) => AccrueState.Accrue(count, from);

    /// <param name="to">In pixels of the screen.</param>
    public void Consume(int count, Vector2 to) => ConsumeState.Consume(count, () => to);

    /// <param name="to">A point of the world, whatever the camera does meanwhile.</param>
    public void ConsumeInWorld(int count, Vector2 to) => ConsumeState.Consume(count, () => Camera.Main!.ToScreen(to));

    protected override void OnCreate()
    {
        foreach (AnimatedState state in new AnimatedState[] { AccrueState, ConsumeState })
        {
            state.OnAnimationStart += Start;
            state.OnAnimationComplete += Complete;
        }
    }

    void Start()
    {
        flights++;
        OnAnimationStart?.Invoke();
    }

    void Complete()
    {
        flights--;
        OnAnimationComplete?.Invoke();
    }
}
