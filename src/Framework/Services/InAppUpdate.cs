namespace Ovra;

/// <summary>
/// Callbacks of the phone about a new version. They may come from any thread. There is none for the end of an update, because the phone
/// then restarts the game.
/// </summary>
public interface IAppUpdateListener
{
    /// <summary>There is no new version, or the player has declined it.</summary>
    void onSkippedAppUpdate();

    void onBeginLoadAppUpdate(long totalBytes);

    void onLoadProgressAppUpdated(long loadedBytes);
}

/// <summary>Looks for a new version when the game starts. The first change of scenes waits for the answer. A desktop doesn't ask.</summary>
public sealed class InAppUpdate : ILoadable, IAppUpdateListener
{
    const string Bridge = "com.ovraplugins.appupdate.AppUpdateBridge";

    readonly NativePlugin plugin = new(Bridge);

    /// <summary>The state of the update. Several threads read and write it, so it is always replaced as a whole.</summary>
    volatile State state = new(0, 0, IsOver: false);

    sealed record State(long Total, long Loaded, bool IsOver);

    public string identifier => "Update application version";
    public bool isDone => state.IsOver;
    public float progress => state.Total > 0 ? (float)state.Loaded / state.Total : 0;

    /// <summary>Called by <see cref="AwakeStatic"/> when the game starts.</summary>
    internal static void Prepare()
    {
        if (Phone.IsOn) SceneLoaderBase.AddLoadable(new InAppUpdate());
    }

    public string GetProgressBytesString() =>
        state is { Total: > 0 } known ? LoadableObject.BytesToString(known.Loaded, known.Total) : "...";

    public IEnumerator GetEnumerator()
    {
        plugin.Call("check", this);
        if (plugin.IsBroken) Dispose();
        while (!isDone) yield return null;
    }

    public void Dispose() => state = state with { IsOver = true };

    void IAppUpdateListener.onSkippedAppUpdate() => Dispose();

    void IAppUpdateListener.onBeginLoadAppUpdate(long totalBytes) => state = new(totalBytes, 0, IsOver: false);

    void IAppUpdateListener.onLoadProgressAppUpdated(long loadedBytes) => state = state with { Loaded = loadedBytes };
}
