namespace Game.Reception.Visits.Tasks;

/// <summary>Lets the panel glide in from the right, and its buttons after it.</summary>
public sealed class TaskPanelAnimation : Component
{
    const float PanelAway = 300, ButtonsAway = 100;

    Tween? _sequence;

    public event Action? OnShown, OnHidden;

    public required AlphaGroup _canvasGroup { get; init; }
    public required Frame _panel { get; init; }
    public required Frame _buttonsContainer { get; init; }
    public float _animationDuration { get; init; } = 0.5f;

    public void PlayShowAnimation() => Play(1, 0, 0, Ease.OutExpo, panel: 2, buttons: 3, () => OnShown?.Invoke());

    public void PlayHideAnimation() => Play(0, PanelAway, ButtonsAway, Ease.InExpo, panel: 1, buttons: 2, () => OnHidden?.Invoke());

    /// <param name="panel">The length of the panel's glide, in lengths of the fade.</param>
    void Play(float alpha, float panelX, float buttonsX, Ease ease, float panel, float buttons, Action done)
    {
        _sequence?.Kill();
        _sequence = new Sequence()
            .Append(_canvasGroup.FadeTo(alpha, _animationDuration))
            .Join(Glide(_panel, panelX, _animationDuration * panel, ease))
            .Join(Glide(_buttonsContainer, buttonsX, _animationDuration * buttons, ease))
            .Call(_animationDuration, done).BoundTo(Node);
    }

    static Tween Glide(Frame frame, float x, float seconds, Ease ease) => frame.MoveTo(frame.Position with { X = x }, seconds).With(ease);

    /// <summary>Puts the panel away at once, as it is after <see cref="PlayHideAnimation"/>.</summary>
    public void PutAway()
    {
        _canvasGroup.Alpha = 0;
        _panel.Position = _panel.Position with { X = PanelAway };
        _buttonsContainer.Position = _buttonsContainer.Position with { X = ButtonsAway };
    }
}
