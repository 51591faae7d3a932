namespace Ovra;

/// <summary>Tells the player what a download waits for, as long as it waits.</summary>
sealed class NetworkPanel
{
    WarningPanel? panel;

    public void Show(bool shown)
    {
        if (shown) panel ??= NetworkReachabilityHandler.AskOrWait();
        else panel?.HideMessage();
        if (!shown) panel = null;
    }

    /// <summary>During a download it matters only while a scene waits for it.</summary>
    public void Follow() => Show(SceneLoaderBase.IsLoadingLevel() && !NetworkReachabilityHandler.IsReachable);
}
