/*
 * Loads one film by its address as a coroutine: unless the disk has the file, it waits until
 * loading is allowed and downloads it, then tells the callbacks and forgets them. What they get
 * depends on whether the file is there, not on the download's error. Callbacks must therefore be
 * added before the run ends.
 */
namespace Ovra;

/// <summary>A film that is downloaded once and then kept on the disk.</summary>
public sealed class LoadableVideo(string url) : LoadableObject(url)
{
    const string Folder = "VideoCache";

    event Action<string?>? videoCached;
    Download? download;

    public override float progress => isDone ? 1 : download?.Progress ?? 0;

    /// <summary>Called with the path of the file, or with null if the download failed.</summary>
    public LoadableVideo OnVideoCached(Action<string?> callback)
    {
        videoCached += callback;
        return this;
    }

    public bool IsCached() => File.Exists(GetCachePath());

    public static string GetCacheRootPath() => DataFolder.PathOf(Folder);

    /// <summary>
    /// The ending is read without the query, so "a.webp?v=2" is kept as ".webp"; any other ending,
    /// even ".WEBP", becomes ".film".
    /// </summary>
    public string GetCachePath() =>
        Path.Join(GetCacheRootPath(), Download.NameFor(identifier) + Path.GetExtension(identifier.Split('?')[0]) switch
        {
            ".webp" => ".webp",
            _ => ".film",
        });

    protected override IEnumerator GetInstruction()
    {
        var file = GetCachePath();
        if (!Download.IsValidURL(identifier)) Log.Error("LoadableVideo Invalid URL: " + identifier);
        else if (!IsCached())
        {
            yield return NetworkReachabilityHandler.WaitAllowLoading(() => !isDone, null);
            yield return Fetch(file);
        }
        // Reached after an invalid address or a failed download too, so that waiting callers hear
        // null.
        Utils.Try(() => videoCached?.Invoke(IsCached() ? file : null), "Ovra Video");
        videoCached = null;
    }

    IEnumerator Fetch(string file)
    {
        AnalyticsManager.Log(AnalyticsEvents.DownloadFromServer, "video_clip", "Started");
        using var running = download = new Download(identifier, file).Begin();
        var panel = new NetworkPanel();
        // Also ends when the object becomes done from elsewhere; leaving the method then disposes
        // the download, and no result is logged.
        while (!running.IsOver && !isDone)
        {
            content_length = running.Length;
            panel.Follow();
            yield return null;
        }
        panel.Show(false);
        if (isDone) yield break;
        var result = running.Error == "" ? "Done" : $"{running.Error}|Code:{running.Code}";
        if (running.Error != "") Log.Error("VideoClip " + result);
        AnalyticsManager.Log(AnalyticsEvents.DownloadFromServer, "video_clip", result);
    }
}
