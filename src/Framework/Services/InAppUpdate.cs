namespace Ovra;

/// <summary>
/// What the phone tells of a new version. Any thread may call; there is no call for the end, because the phone then restarts the game.
/// </summary>
public interface IAppUpdateListener
{
    /// <summary>There is none, or the player doesn't want it.</summary>
    void onSkippedAppUpdate();

    void onBeginLoadAppUpdate(long totalBytes);

    void onLoadProgressAppUpdated(long loadedBytes);
}

/// <summary>
/// Looks for a new version of the game at its start. The first change of scenes waits for the answer. A desktop doesn't ask.
/// </summary>
public sealed class InAppUpdate : ILoadable, IAppUpdateListener
{
    const string Bridge = "com.ovraplugins.appupdate.AppUpdateBridge";

    readonly NativePlugin plugin = new(Bridge);

    /// <summary>Written and read by different threads, and always replaced as a whole.</summary>
    volatile State state = new(0, 0, IsOver: false);

    sealed record State(long Total, long Loaded, bool IsOver);

    public string identifier => "Update application version";
    public bool isDone => state.IsOver;
    public float progress => state.Total > 0 ? (float)state.Loaded / state.Total : 0;

    /// <summary>The start-up step.</summary>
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
