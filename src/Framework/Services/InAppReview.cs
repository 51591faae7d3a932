namespace Ovra;

/// <summary>Callbacks of the phone after a request for a review. They may come from any thread.</summary>
public interface IAppReviewListener
{
    void onComplete();

    /// <summary>The phone could not show the request.</summary>
    void onFailed();
}

/// <summary>Asks for a review in the phone's store. A desktop has no store and calls back at once.</summary>
public static class InAppReview
{
    const string Bridge = "com.ovraplugins.review.AppReviewBridge";

    public static void Launch(Action? callback = null)
    {
        if (!Phone.IsOn)
        {
            Log.Info("A review was asked for; there is no store here.");
            callback?.Invoke();
            return;
        }
        var review = new Request(callback);
        var plugin = new NativePlugin(Bridge);
        plugin.Call("launch", review);
        if (plugin.IsBroken) review.onFailed();
    }

    /// <summary>Opens the game's page in the store, if there is one.</summary>
    public static void OpenBrowser()
    {
        if (ConstSettings.GetApplicationMarketURL() is { Length: > 1 } page) OvraDebug.SceneLoader.Warning("Open URL: " + page);
    }

    sealed class Request(Action? callback) : IAppReviewListener
    {
        readonly WarningPanel progressPanel = WarningPanel.ShowPleaseWait();

        public void onComplete()
        {
            NextFrameCall.Add(progressPanel.HideMessage);
            if (callback != null) NextFrameCall.Add(callback);
        }

        public void onFailed()
        {
            NextFrameCall.Add(OpenBrowser);
            onComplete();
        }
    }
}
