/*
 * Opens and shuts a panel by animating its width between 0 and the width it was created with. A
 * click on the handle reaches SwitchState, which flips isVisible, starts ShowPanel or HidePanel
 * and then tells the listeners of OnStateChanged. Both ways run through DoPanelSize, which ends
 * the running tween first.
 */
namespace Game.DevTools;

/// <summary>Slides open and shut beside its handle. Turned round half-way, it takes only the time for the way back.</summary>
public sealed class DevToolsPanel : Component
{
    const float ShowDuration = 0.3f;

    Tween? tween;
    float initialWidth;
    bool isVisible;

    public required Frame Panel { get; init; }
    public required ScreenSpaceDraggableUI Handle { get; init; }

    public event Action<bool>? OnStateChanged;

    protected override void OnCreate()
    {
        // The full width must be read before it is set to 0. The durations are divided by it, so
        // the panel needs a width above 0 here.
        initialWidth = Panel.Size.X;
        Panel.Size = Panel.Size with { X = 0 };
        Panel.Node.Active = false;
    }

    protected override void OnEnable() => Handle.OnClicked += OnClick;

    protected override void OnDisable() => Handle.OnClicked -= OnClick;

    public void OnClick()
    {
        ButtonClickSound.Play();
        SwitchState();
    }

    public void SwitchState()
    {
        isVisible = !isVisible;
        if (isVisible) ShowPanel();
        else HidePanel();
        OnStateChanged?.Invoke(isVisible);
    }

    public void ShowPanel()
    {
        Panel.Node.Active = true;
        // The time follows the way that is left: from a quarter open, opening takes 0.3 * 0.75 =
        // 0.225 seconds and shutting 0.075.
        DoPanelSize(initialWidth, ShowDuration * (1 - Panel.Size.X / initialWidth), Ease.OutQuad);
    }

    public void HidePanel() =>
        DoPanelSize(0, ShowDuration * (Panel.Size.X / initialWidth), Ease.InQuad).OnDone(() => Panel.Node.Active = false);

    Tween DoPanelSize(float width, float duration, Ease ease)
    {
        tween?.Kill();
        return tween = Panel.SizeTo(Panel.Size with { X = width }, duration).With(ease).InRealTime();
    }
}
