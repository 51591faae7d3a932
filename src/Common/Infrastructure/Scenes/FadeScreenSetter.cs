namespace Common.Infrastructure;

/// <summary>Shows the picture of the present feast, or the usual one, behind the loading screen.</summary>
sealed class FadeScreenSetter : Component
{
    AssetReferenceLoader? _currentAssetReferenceLoader;
    Routine? loading;

    public required AssetReferenceLoader _defaultAssetReferenceLoader { get; init; }
    public required IReadOnlyList<AssetReferenceLoader> _eventAssetReferenceLoaders { get; init; }

    protected override void OnEnable()
    {
        var wanted = _eventAssetReferenceLoaders.FirstOrDefault(loader => loader.IsCanLoad) ?? _defaultAssetReferenceLoader;
        if (wanted == _currentAssetReferenceLoader) return;
        loading?.Stop();
        _currentAssetReferenceLoader?.UnloadAsset();
        _currentAssetReferenceLoader = wanted;
        loading = Run(Load(wanted));
    }

    /// <summary>Loads the wanted picture, or the usual one if the feast's content is broken.</summary>
    IEnumerator Load(AssetReferenceLoader wanted)
    {
        yield return wanted.LoadAsset();
        if (wanted.LoadedAsset == null && wanted != _defaultAssetReferenceLoader)
            yield return (_currentAssetReferenceLoader = _defaultAssetReferenceLoader).LoadAsset();
    }

    protected override void OnDestroy()
    {
        _defaultAssetReferenceLoader.UnloadAsset();
        _currentAssetReferenceLoader?.UnloadAsset();
    }
}
