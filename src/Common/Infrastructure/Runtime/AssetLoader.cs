namespace Common.Infrastructure;

/// <summary>Adds downloaded content to a scene, if it is on the device when the scene starts. Otherwise the scene does without.</summary>
public abstract class AssetLoader : Component
{
    /// <summary>A loader has started.</summary>
    public static event Action<AssetLoader>? IsLoaded;

    /// <summary>A loader has finished.</summary>
    public static event Action<AssetLoader>? IsFinishLoad;

    protected abstract IEnumerator OnRemoteAddressablesDownloaded();

    protected override void OnStart() => StartLoading();

    public void StartLoading(bool callLoadedCallBack = true)
    {
        if (!RemoteAddressablesLoader.IsDownloaded) return;
        if (callLoadedCallBack) IsLoaded?.Invoke(this); // raised first, because some loaders finish before the next line returns
        Run(OnRemoteAddressablesDownloaded());
    }

    protected void Finish() => IsFinishLoad?.Invoke(this);

    /// <summary>Reports a destroyed loader as finished, so that nobody waits for it.</summary>
    protected override void OnDestroy() => Finish();
}
