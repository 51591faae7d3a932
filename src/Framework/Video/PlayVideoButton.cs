namespace Ovra;

/// <summary>A tap shows a film.</summary>
public class PlayVideoButton : PointerClickBase
{
    public required VideoHandler videoInfo { get; init; }

    protected override void Click(PointerEvent e) => videoInfo.Play();
}
