namespace Common.Kit.Painting;

/// <summary>
/// A tray that slides in from an edge of the view with one tool on it, whatever the shape of the screen and wherever the camera is.
/// </summary>
/// <param name="instruments">The tools, which are children of the tray's node.</param>
/// <param name="inset">
/// The distance of the tray's middle from the screen's edge, inside when it is shown and outside when it is hidden.
/// </param>
public sealed class TrayController(IReadOnlyList<Node> instruments, float inset) : Component
{
    const float SlideSeconds = 0.2f;

    readonly float inset = inset;
    float shown;
    Tween? slide;

    /// <summary>The distance when the tray is hidden, for one that is wider than twice its inset.</summary>
    public float Outset { get; init; } = inset;

    /// <summary>Whether the tray comes from the left edge, because a panel needs the right one.</summary>
    public bool IsAtLeft { get; init; }

    public bool TrayShowed { get; private set; }

    public void ShowTray(bool show, bool useTween = true)
    {
        if (show && TrayShowed) return;
        TrayShowed = show;
        slide?.Kill();
        if (useTween) slide = Tween.Value(shown, show ? 1 : 0, SlideSeconds, share => shown = share);
        else shown = show ? 1 : 0;
    }

    /// <summary>Slides the tray out with the present tool, and in with the next one.</summary>
    public async Task<Node> Bring(int index)
    {
        const float pause = 0.25f;
        ShowTray(false);
        if (shown > 0) await Delay.Seconds(pause);
        var tool = ShowInstrument(index);
        ShowTray(true);
        await Delay.Seconds(pause);
        return tool;
    }

    /// <summary>Shows one tool on the tray and hides the others.</summary>
    public Node ShowInstrument(int index)
    {
        HideAllInstruments();
        instruments[index].Active = true;
        PlayTrayShine();
        return instruments[index];
    }

    public void HideAllInstruments()
    {
        foreach (var instrument in instruments) instrument.Active = false;
    }

    public void PlayTrayShine() => Particles.Show(Effects.Stars, Node.WorldPosition);

    public Node GetTargetInstrument(int index) => instruments[index];

    protected override void OnCreate()
    {
        HideAllInstruments();
        Stand();
    }

    protected override void OnLateUpdate() => Stand();

    void Stand()
    {
        if (Camera.Main is not { } camera) return;
        var outside = float.Lerp(Outset, -inset, shown);
        Node.WorldPosition = new(IsAtLeft ? camera.View.Min.X - outside : camera.View.Max.X + outside, Node.WorldPosition.Y);
    }
}
