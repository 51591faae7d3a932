namespace Common.Kit.Panels;

/// <summary>Slides a panel in and out. A new slide replaces the running one, whose end is then never reported.</summary>
public sealed class PanelMover : Component
{
    Tween? slide;

    /// <summary>Called when the panel begins to slide in.</summary>
    public event Action? OnShow;

    /// <summary>Called when the panel has slid out.</summary>
    public event Action? OnHide;

    /// <summary>The frame's place while the panel is shown, counted from its anchors.</summary>
    public required Vector2 ShowPosition { get; set; }
    public required Vector2 HidePosition { get; set; }

    public float ShowTime { get; init; } = 0.3f;
    public float HideTime { get; init; } = 0.25f;

    /// <summary>Whether the panel is shown when the scene begins.</summary>
    public bool StartsShown { get; init; }

    public bool IsShown { get; private set; }

    public Frame Panel => Node.Frame;

    protected override void OnPlaced() => Put(StartsShown);

    /// <summary>Shows or hides the panel at once, without an event.</summary>
    public void Put(bool shown)
    {
        slide?.Kill();
        (IsShown, Panel.Position) = (shown, shown ? ShowPosition : HidePosition);
    }

    public Tween ShowPanel()
    {
        slide?.Kill();
        IsShown = true;
        slide = Panel.MoveTo(ShowPosition, ShowTime).With(Overshooting).InRealTime();
        OnShow?.Invoke();
        return slide;
    }

    public Tween HidePanel(Action? onEnd = null)
    {
        slide?.Kill();
        IsShown = false;
        return slide = Panel.MoveTo(HidePosition, HideTime).With(Ease.InQuad).InRealTime().OnDone(() =>
        {
            onEnd?.Invoke();
            OnHide?.Invoke();
        });
    }

    /// <summary>Overshoots the goal by about 3 % and comes back.</summary>
    static float Overshooting(float time)
    {
        const float swing = 0.9f;
        var left = time - 1;
        return 1 + left * left * ((swing + 1) * left + swing);
    }
}
