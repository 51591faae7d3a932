namespace Game.Kit.Panels;

/// <summary>Slides a panel in and out. A new slide takes the place of the running one, whose end then never comes.</summary>
public sealed class PanelMover : Component
{
    Tween? slide;

    /// <summary>When a show begins.</summary>
    public event Action? OnShow;

    /// <summary>When a hide has ended.</summary>
    public event Action? OnHide;

    /// <summary>Where the frame stands, counted from its anchors.</summary>
    public required Vector2 ShowPosition { get; set; }
    public required Vector2 HidePosition { get; set; }

    public float ShowTime { get; init; } = 0.3f;
    public float HideTime { get; init; } = 0.25f;

    /// <summary>Stands there as soon as the scene can be seen; otherwise it waits at its hidden place.</summary>
    public bool StartsShown { get; init; }

    public bool IsShown { get; private set; }

    public Frame Panel => Node.Frame;

    protected override void OnPlaced() => Put(StartsShown);

    /// <summary>At once, and nobody hears of it.</summary>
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

    /// <summary>Swings about 3 % beyond its goal.</summary>
    static float Overshooting(float time)
    {
        const float swing = 0.9f;
        var left = time - 1;
        return 1 + left * left * ((swing + 1) * left + swing);
    }
}
