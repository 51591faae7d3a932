namespace Common.Economy.Counters;

/// <summary>Slides a counter in and out.</summary>
public sealed class ShowHideState : Component
{
    public enum State { Visible, Hidden }

    const float Duration = 0.25f;

    Tween? slide;

    /// <summary>A slide has ended.</summary>
    public event Action<State>? OnStateChanged;

    public required Vector2 VisiblePosition { get; init; }
    public required Vector2 HiddenPosition { get; init; }

    public State CurrentState { get; private set; }

    public void Show() => Slide(VisiblePosition, State.Visible);

    public void Hide() => Slide(HiddenPosition, State.Hidden);

    void Slide(Vector2 to, State reached)
    {
        slide?.Kill();
        slide = Node.Frame.MoveTo(to, Duration).OnDone(() =>
        {
            CurrentState = reached;
            OnStateChanged?.Invoke(reached);
        });
    }
}
