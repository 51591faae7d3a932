namespace Ovra;

/// <summary>A panel above a dimmed screen. It is closed at first, and a tap beside it closes it.</summary>
public class DialoguePanel : Component, IOrderedView
{
    SafeEvent<Action<bool>>? visibleChanged;
    double timeAllowBlocker;

    /// <summary>The part that bounces in. It and the blocker are below the panel's own node, which stays active.</summary>
    public required Node pannel { get; init; }

    /// <summary>The part that covers the screen behind the panel.</summary>
    public required Node blocker { get; init; }

    public float anim_duration { get; init; } = 0.2f;

    /// <summary>Whether the panel leads out of the game. It then hides, or closes, while another panel lies above it.</summary>
    public bool contains_external_links { get; init; }

    /// <summary>Whether the panel closes when another one covers it. Otherwise it is shown again when that one has gone.</summary>
    public bool disable_on_overlap_view { get; init; } = true;

    /// <summary>The panel's order among all panels; 0: above all others.</summary>
    public int order_of_view { get; init; }

    /// <summary>Whether the panel was last asked to open. It may still be moving.</summary>
    public bool isVisible { get; private set; }

    public event Action<bool> OnVisibleChanged { add => visibleChanged += value; remove => visibleChanged -= value; }

    PanelMotion Motion => field ??= new(Node, pannel);

    protected override void OnCreate()
    {
        (blocker.Get<PointerClickHandler>() ?? blocker.Add<PointerClickHandler>()).OnClick(_ => TapBlocker());
        if (!isVisible) ShowPannel(false, use_tween: false);
    }

    protected override void OnDisable()
    {
        if (contains_external_links) this.RemoveView();
    }

    public virtual void ShowPannel(bool param, bool use_tween = true)
    {
        (isVisible, timeAllowBlocker) = (param, Time.RealNow + anim_duration);
        if (param) ActivateView();
        if (use_tween) Motion.Move(param, anim_duration, param ? null : DeactivateView);
        else Motion.Set(param);
        if (!param && !use_tween) DeactivateView();
    }

    public void TogglePannel() => ShowPannel(!isVisible);

    public void OpenSettingsPannel() => TogglePannel();

    public void ActivateView()
    {
        if (contains_external_links) this.AddView(order_of_view);
        ActivatePanelObjects(true);
    }

    public void DeactivateView()
    {
        if (contains_external_links) this.RemoveView();
        ActivatePanelObjects(false);
    }

    void ActivatePanelObjects(bool param)
    {
        pannel.Active = blocker.Active = param;
        visibleChanged.Invoke(param);
    }

    public virtual void OnVisibilityChanged(bool visible)
    {
        if (!disable_on_overlap_view) ActivatePanelObjects(visible);
        else if (!visible) ShowPannel(false);
    }

    /// <summary>Closes the panel at a tap beside it, but not at the second half of a double tap on the button that opened it.</summary>
    void TapBlocker()
    {
        if (Time.RealNow > timeAllowBlocker) OnBlockerClick();
    }

    /// <summary>Closes the panel, as a tap beside it does.</summary>
    public void Close() => OnBlockerClick();

    protected virtual void OnBlockerClick() => ShowPannel(false);
}
