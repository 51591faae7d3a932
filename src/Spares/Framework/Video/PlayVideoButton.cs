namespace Spares.Framework;

/// <summary>Shows a film when it is tapped.</summary>
public class PlayVideoButton : PointerClickBase
{
    public required VideoHandler videoInfo { get; init; }

    protected override void Click(PointerEvent e) => videoInfo.Play();
}
