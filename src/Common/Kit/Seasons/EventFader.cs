/*
 * Holds back the scene transition from the first loader announced by the static events of
 * AssetLoader until the list of pending loaders is empty again.
 */
namespace Common.Kit.Seasons;

/// <summary>Keeps a new scene covered until all its loaders have finished, so that nothing pops up in it.</summary>
public sealed class EventFader : Component
{
    readonly List<AssetLoader> assetLoaders = [];
    TransitionHandler? transition;
    bool isInited;

    protected override void OnCreate() => transition = SceneLoaderBase.GetTransitionHandler();

    protected override void OnEnable()
    {
        AssetLoader.IsLoaded += Add;
        AssetLoader.IsFinishLoad += Removed;
    }

    protected override void OnDisable()
    {
        // Static events would otherwise keep this component referenced and called.
        AssetLoader.IsLoaded -= Add;
        AssetLoader.IsFinishLoad -= Removed;
    }

    protected override void OnDestroy() => transition?.AllowSceneActivation(holder: this);

    void Init()
    {
        // The hold is taken once; loaders added after its release don't renew it.
        if (isInited) return;
        isInited = true;
        Log.Info("Start Wait");
        transition?.AllowSceneActivation(false, this);
    }

    public void Add(AssetLoader loader)
    {
        Init();
        assetLoaders.Add(loader);
    }

    public void Removed(AssetLoader loader)
    {
        // Remove returns false for a loader that was never added, so its finish can't release the
        // hold.
        if (assetLoaders.Remove(loader) && assetLoaders.Count == 0) transition?.AllowSceneActivation(holder: this);
    }
}
