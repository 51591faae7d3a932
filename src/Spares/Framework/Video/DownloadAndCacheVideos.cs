namespace Spares.Framework;

/// <summary>
/// Downloads films in the background, one after the other, so that they are ready when they are shown. It outlives its scene.
/// </summary>
public sealed class DownloadAndCacheVideos : Component
{
    public string root { get; init; } = "";
    public string[] urlVideo { get; init; } = [];

    /// <summary>The index of the next film in the list.</summary>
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

    /// <summary>Stops after the film that is being downloaded.</summary>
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
