namespace Ovra;

/// <summary>A panel that tells the player while a download waits for the network.</summary>
sealed class NetworkPanel
{
    WarningPanel? panel;

    public void Show(bool shown)
    {
        if (shown) panel ??= NetworkReachabilityHandler.AskOrWait();
        else panel?.HideMessage();
        if (!shown) panel = null;
    }

    /// <summary>Shows or hides the panel during a download. A missing network only matters while a scene waits for the download.</summary>
    public void Follow() => Show(SceneLoaderBase.IsLoadingLevel() && !NetworkReachabilityHandler.IsReachable);
}
