namespace Common.Economy.Counters;

/// <summary>The flights into a counter and out of it.</summary>
public sealed class ResourceViewAnimation : Component
{
    int flights;

    public event Action? OnAnimationStart, OnAnimationComplete;

    public required Accrual AccrueState { get; init; }
    public required Consumption ConsumeState { get; init; }

    public bool IsFlying => flights > 0;

    /// <param name="from">The start of the flight, in pixels of the screen.</param>
    public void Accrue(int count, Vector2 from) => AccrueState.Accrue(count, from);

    /// <param name="to">The goal of the flight, in pixels of the screen.</param>
    public void Consume(int count, Vector2 to) => ConsumeState.Consume(count, () => to);

    /// <param name="to">The goal as a point of the world, which the flight follows when the camera moves.</param>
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
