namespace Ovra;

/// <summary>
/// Fetches films in the background, one after the other, so that they are there when they are wanted. It outlives its scene.
/// </summary>
public sealed class DownloadAndCacheVideos : Component
{
    public string root { get; init; } = "";
    public string[] urlVideo { get; init; } = [];

    /// <summary>The next one in the list.</summary>
    public int index { get; set; }

    protected override void OnStart()
    {
        Node.SetParent(World.Persistent);
        PrepareAll();
    }

    public void PrepareAll()
    {
        index = 0;
        LoadNext();
    }

    /// <summary>The one that is on its way still arrives.</summary>
    public void StopPrepare() => index = int.MaxValue;

    void LoadNext()
    {
        while (index < urlVideo.Length)
        {
            var name = urlVideo[index++];
            var video = new LoadableVideo(root + name);
            if (name == "" || video.IsCached()) continue;
            video.OnVideoCached(_ => LoadNext()).LoadAsync();
            return;
        }
    }
}
