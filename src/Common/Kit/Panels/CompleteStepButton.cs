namespace Common.Kit.Panels;

/// <summary>The button that ends a step whose end the child decides, such as decorating. It pops up beside the panel, and pulses.</summary>
public sealed class CompleteStepButton : Component
{
    const float PopSeconds = 0.3f;

    static readonly Pulsing pulsing = new() { Duration = 0.8f, Delay = 2, Strength = 0.15f };

    Button button = null!;
    Routine? showing;
    Tween? pulse;

    public event Action? OnClicked;

    public bool IsShown => button.Interactable;

    /// <summary>Adds the button, hidden, at the left of a side panel.</summary>
    public static CompleteStepButton AddTo(Node canvas, string name = "Complete") =>
        canvas.AddButton("ui/buttons/round-positive", "ui/symbols/ok", position: new(-SidePanel.Width - 54, ApplyButton.Low),
            at: At.Right, name: name)
            .Node.Add(new CompleteStepButton());

    protected override void OnCreate()
    {
        button = Node.Require<Button>();
        button.Clicked += OnClick;
        (button.Interactable, Node.Scale) = (false, default);
    }

    void OnClick()
    {
        AudioController.PlaySound("sfx_button_right");
        OnClicked?.Invoke();
    }

    /// <summary>Stops the pulse, and cancels a delayed <see cref="Show"/>.</summary>
    public void ReloadState()
    {
        showing?.Stop();
        pulse?.Kill();
    }

    /// <summary>Shows the button after some seconds, unless it is hidden before.</summary>
    public void Show(float delay)
    {
        ReloadState();
        showing = Run(ShowAfter(delay));
    }

    IEnumerator ShowAfter(float delay)
    {
        yield return Wait.Seconds(delay);
        ShowForce();
    }

    public void ShowForce()
    {
        ReloadState();
        if (!IsShown) Node.ScaleTo(1, PopSeconds).From(default(Vector2)).With(Ease.OutBack);
        button.Interactable = true;
        pulse = pulsing.Apply(Node);
    }

    public void Hide()
    {
        ReloadState();
        button.Interactable = false;
        Node.KillTweens();
        Node.Scale = default;
    }
}
