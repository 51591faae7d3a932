namespace Common.Kit.Panels;

/// <summary>The green button that confirms a choice. It slides in, pulses, takes one tap and rests until it is shown again.</summary>
public sealed class ApplyButton : Component
{
    /// <summary>
    /// The button's height beside a panel, counted from the middle of the screen: well above the lower edge, where hands rest.
    /// </summary>
    internal const float Low = -190;

    /// <summary>The button's place while no panel is open, above what lies on the table.</summary>
    internal static readonly Vector2 Alone = new(-190, -Low);

    Button button = null!;
    Tween? pulse;
    Routine? timer;
    bool isUsed;

    public event Action? OnClicked;
    public event Action? OnShow, OnHide;

    public required PanelMover Mover { get; init; }

    /// <summary>Whether only the first tap counts until the button is shown again.</summary>
    public bool SingleClick { get; init; } = true;

    /// <summary>Whether the button stands in the upper half beside a panel, because something on stage stands in the lower one.</summary>
    public bool StandsHigh { get; set; }

    public string ClickSound { get; init; } = "sfx_button_right";

    public bool IsShown => Mover.IsShown;

    /// <summary>Adds a button that comes out from behind a side panel.</summary>
    public static ApplyButton AddTo(Node canvas, string name = "Apply")
    {
        var apply = Build(canvas, name);
        apply.Node.SiblingIndex = 0;
        apply.StandBeside(SidePanel.Width);
        return apply;
    }

    /// <summary>Adds a button that ends a game or a part of it, when all panels are closed.</summary>
    public static ApplyButton AddAlone(Node canvas, string name)
    {
        var apply = Build(canvas, name);
        apply.StandAt(Alone);
        return apply;
    }

    static ApplyButton Build(Node canvas, string name)
    {
        var button = canvas.AddButton("ui/buttons/round-positive", "ui/symbols/ok", at: At.Right, name: name).Node;
        button.AddStage("Sparks").Add(new Particles(Effects.Stars) { StartsByItself = false });
        return button.Add(new ApplyButton { Mover = button.Add(new PanelMover { ShowPosition = default, HidePosition = default }) });
    }

    /// <summary>Places the button beside a panel at the right edge, always at the same height.</summary>
    internal void StandBeside(float width) => StandAt(new(-width - 54, StandsHigh ? -Low : Low));

    /// <summary>Places the button where it covers nothing, until the next panel opens.</summary>
    /// <param name="place">The place, counted from the middle of the right edge.</param>
    public void StandAt(Vector2 place)
    {
        (Mover.ShowPosition, Mover.HidePosition) = (place, place with { X = 120 });
        if (!IsShown) Node.Frame.Position = Mover.HidePosition;
    }

    protected override void OnCreate()
    {
        button = Node.Require<Button>();
        button.Clicked += Press;
        button.Interactable = IsShown;
    }

    /// <summary>Shows the button. If it is visible already, nothing changes.</summary>
    public ApplyButton Show()
    {
        StopShowByTimer();
        if (IsShown) return this;
        isUsed = false;
        button.Interactable = true;
        Mover.ShowPanel();
        pulse = new Pulsing { Delay = 0.6f, IgnoreTimescale = true }.Apply(Node);
        OnShow?.Invoke();
        return this;
    }

    public ApplyButton Hide()
    {
        StopShowByTimer();
        Rest();
        if (!IsShown) return this;
        Mover.HidePanel();
        OnHide?.Invoke();
        return this;
    }

    /// <summary>Shows the button after some seconds. Another call before that starts the wait anew.</summary>
    public void ShowByTimer(float seconds = CommonIndents.ShowApplyButtonDelay)
    {
        StopShowByTimer();
        if (!IsShown) timer = Run(ShowAfter(seconds));
    }

    public void StopShowByTimer() => timer?.Stop();

    IEnumerator ShowAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Show();
    }

    void Rest()
    {
        button.Interactable = false;
        pulse?.Kill();
    }

    /// <summary>Confirms, as a tap does. While the button is hidden, nothing happens.</summary>
    public void Press()
    {
        if (isUsed || !IsShown) return;
        isUsed = SingleClick;
        if (isUsed) Rest();
        AudioController.PlaySound(ClickSound);
        Node.GetBelow<Particles>()?.Play();
        OnClicked?.Invoke();
    }
}
