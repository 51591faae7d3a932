namespace Spares.Infrastructure;

/// <summary>A tap shows a film. A hasty second tap doesn't show it twice.</summary>
public sealed class PlayVideoOnce : PlayVideoButton
{
    protected override void Click(PointerEvent e)
    {
        if (!SceneLoaderBase.IsLoadingLevel()) base.Click(e);
    }
}
