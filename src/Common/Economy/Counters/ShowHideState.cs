namespace Common.Economy.Counters;

/// <summary>Slides a counter in and out.</summary>
public sealed class ShowHideState : Component
{
    public enum State { Visible, Hidden }

    const float Duration = 0.25f;

    readonly List<PanelMover> panels = [];
    Tween? slide;

    /// <summary>A slide has ended.</summary>
    public event Action<State>? OnStateChanged;

    public required Vector2 VisiblePosition { get; init; }
    public required Vector2 HiddenPosition { get; init; }

    public State CurrentState { get; private set; }

    public void Show() => Slide(VisiblePosition, State.Visible);

    public void Hide() => Slide(HiddenPosition, State.Hidden);

    /// <summary>Shows the counter as long as this panel, or another one that it accompanies, is open.</summary>
    public void Accompany(PanelMover panel)
    {
        panels.Add(panel);
        panel.OnShow += Show;
        panel.OnHide += () =>
        {
            if (!panels.Exists(other => other is { Node.IsLive: true, IsShown: true })) Hide();
        };
    }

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
