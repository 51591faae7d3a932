namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>A button whose light tells its state: yellow waits to be pressed, green works, grey rests.</summary>
/// <param name="name">The beginning of the names of its picture and its point.</param>
sealed class MachineButton(string name) : Component
{
    const float ActivationTime = 0.5f;

    static readonly Color enabled = new(1, 235 / 255f, 4 / 255f), activated = new(0, 1, 0), disabled = new(0.7f, 0.7f, 0.7f);

    Sprite glow = null!, light = null!;
    Tween? coloring, pulse;

    public PointerEventsObserver Events { get; private set; } = null!;

    protected override void OnCreate()
    {
        var art = CarbonatedDrinksScene.Art;
        Node.Position = art.Point("water-machine", name + "_button");
        glow = art.Put(Node, "button-glow", order: SodaDepth.MachineButtons);
        light = art.Put(Node, "button-light", order: SodaDepth.MachineButtons);
        art.Put(Node, name + "-button", order: SodaDepth.MachineButtons);
        (light.Tint, glow.Tint) = (disabled, disabled.WithAlpha(0));
        Node.Add(new CircleCollider(0.75f));
        Events = Node.Add<PointerEventsObserver>();
        Events.OnPointerEvent += AnswerTouch;
    }

    /// <summary>Answers each touch at once, even while the button has nothing to do.</summary>
    void AnswerTouch(PointerEventKind kind, PointerEvent e)
    {
        if (kind != PointerEventKind.Down) return;
        AudioController.PlaySound("tap");
        Node.PunchScale(-0.15f, 0.35f, vibrato: 2);
    }

    public Tween Enable()
    {
        var shining = Light(enabled, 0.7f, Ease.InSine);
        pulse = new Pulsing { Strength = 0.06f, Delay = 0.6f }.Apply(Node);
        return shining;
    }

    public Tween Activate() => Light(activated, 0.9f, Ease.InSine);

    public Tween Deactivate() => Light(disabled, 0, Ease.OutSine);

    Tween Light(Color color, float glowing, Ease ease)
    {
        coloring?.Kill();
        pulse?.Kill();
        glow.TintTo(color.WithAlpha(glowing), ActivationTime);
        return coloring = light.TintTo(color, ActivationTime).With(ease);
    }
}
