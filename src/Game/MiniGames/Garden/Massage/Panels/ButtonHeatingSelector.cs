namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>A button on one zone of the doll, for warmth and for massage. It pops up whenever it is shown.</summary>
sealed class ButtonHeatingSelector(ChairZoneType zone) : Component
{
    const float ShowDuration = 0.7f, DelayOfNext = 0.1f;

    Tween? showTween;

    public event Action<ChairZoneType>? OnButtonClicked;

    public Button TargetButton => field ??= Node.Require<Button>();

    protected override void OnEnable()
    {
        TargetButton.Clicked += Click;
        Node.Scale = Vector2.Zero;
        showTween = Node.ScaleTo(Vector2.One, ShowDuration).With(Ease.OutElastic).After(DelayOfNext * (int)zone);
    }

    protected override void OnDisable()
    {
        TargetButton.Clicked -= Click;
        showTween?.Kill();
        Node.Scale = Vector2.Zero;
    }

    void Click()
    {
        AudioController.PlaySound("tap");
        OnButtonClicked?.Invoke(zone);
    }
}
