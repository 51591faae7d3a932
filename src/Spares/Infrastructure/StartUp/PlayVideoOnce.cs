namespace Spares.Infrastructure;

/// <summary>Shows a film when it is tapped. A quick second tap doesn't show it twice.</summary>
public sealed class PlayVideoOnce : PlayVideoButton
{
    protected override void Click(PointerEvent e)
    {
        if (!SceneLoaderBase.IsLoadingLevel()) base.Click(e);
    }
}
