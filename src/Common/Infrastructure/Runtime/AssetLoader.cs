namespace Common.Infrastructure;

/// <summary>Brings downloaded content into a scene, once that content is on the device. A scene that starts before does without.</summary>
public abstract class AssetLoader : Component
{
    /// <summary>A loader has begun.</summary>
    public static event Action<AssetLoader>? IsLoaded;

    /// <summary>A loader says that it has finished.</summary>
    public static event Action<AssetLoader>? IsFinishLoad;

    protected abstract IEnumerator OnRemoteAddressablesDownloaded();

    protected override void OnStart() => StartLoading();

    public void StartLoading(bool callLoadedCallBack = true)
    {
        if (!RemoteAddressablesLoader.IsDownloaded) return;
        if (callLoadedCallBack) IsLoaded?.Invoke(this); // first: some have finished before the next line returns
        Run(OnRemoteAddressablesDownloaded());
    }

    protected void Finish() => IsFinishLoad?.Invoke(this);

    /// <summary>Nobody waits for a loader that has gone.</summary>
    protected override void OnDestroy() => Finish();
}
