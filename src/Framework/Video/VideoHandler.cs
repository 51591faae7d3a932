namespace Ovra;

/// <summary>
/// A request to show a film over the whole screen: <c>new VideoHandler("MainMenu").Video("films/party.webp").Play()</c>. Films that are
/// requested together are shown one after the other.
/// </summary>
public sealed class VideoHandler
{
    public VideoHandler() { }

    public VideoHandler(string nextScene) => this.nextScene = Given(nextScene, nameof(nextScene));

    public static List<VideoHandler>? videoQueue { get; internal set; }

    public VideoMode videoMode { get; private set; } = VideoMode.LocalPath;
    public AudioMode audioMode { get; private set; }
    public Film? videoClip { get; private set; }
    public string videoSource { get; private set; } = "";

    /// <summary>The name of the film's own sound: the name under which the film was requested, wherever its file lies.</summary>
    public string soundName { get; private set; } = "";
    public int bundleIndex { get; private set; }
    public VideoAspectRatio aspectRatio { get; private set; }
    public SoundClip? audioClip { get; private set; }
    public string audioName { get; private set; } = "";
    public float volume { get; private set; } = 1;
    public string nextScene { get; } = "";

    event Action? complete;

    public VideoHandler Video(Film clip) =>
        Set(() => (videoMode, videoClip) = (VideoMode.VideoClip, clip ?? throw new ArgumentNullException(nameof(clip))));

    /// <summary>Sets the film: one of the game's own files, or a whole path.</summary>
    public VideoHandler Video(string videoName) =>
        Set(() => (videoMode, videoSource, soundName) = (VideoMode.LocalPath, Given(videoName, nameof(videoName)), NameOf(videoName)));

    public VideoHandler VideoStreamingAssets(string videoName) => Video(videoName);

    /// <summary>Sets the film to a file of a content pack.</summary>
    public VideoHandler Video(int bundleIndex, string videoName)
    {
        Given(videoName, nameof(videoName));
        if (bundleIndex < 0 || bundleIndex >= BundlesManager.CountBundles())
            throw new ArgumentOutOfRangeException(nameof(bundleIndex), "Not found bundle with index " + bundleIndex);
        return Set(() => (videoMode, videoSource, soundName, this.bundleIndex) = (VideoMode.AssetBundle, videoName,
            NameOf(videoName), bundleIndex));
    }

    /// <summary>Sets the film to an address. It is downloaded once and then kept.</summary>
    public VideoHandler VideoURLAndCache(string url) =>
        Set(() => (videoMode, videoSource, soundName) = (VideoMode.URLAndCache, Given(url, nameof(url)), NameOf(url.Split('?')[0])));

    public VideoHandler AspectRatio(VideoAspectRatio ratio) => Set(() => aspectRatio = ratio);

    public VideoHandler Audio(SoundClip clip) => Set(() => (audioMode, audioClip) = (AudioMode.AudioClip, clip));

    public VideoHandler Audio(string name) => Set(() => (audioMode, audioClip, audioName) = (AudioMode.AudioName, null, name));

    public VideoHandler AudioFromVideo() => Set(() => (audioMode, audioClip, audioName) = (AudioMode.FromVideo, null, ""));

    public VideoHandler Volume(float value) => Set(() => volume = value);

    /// <summary>Called when the film has ended or was skipped.</summary>
    public VideoHandler OnComplete(Action callback) => Set(() => complete += callback);

    public void CallComplete() => complete?.Invoke();

    /// <summary>
    /// Queues the film and goes to the scene that shows it. If scenes are changing already, the film is shown when that scene is next
    /// opened.
    /// </summary>
    public VideoHandler Play()
    {
        if (videoMode == VideoMode.URLAndCache) new LoadableVideo(videoSource).OnVideoCached(SetLocalVideoPath).LoadForNextScene();
        if (videoMode == VideoMode.AssetBundle && !RequestBundle()) return this;
        (videoQueue ??= []).Add(this);
        if (SceneLoaderBase.IsLoadingLevel()) Log.Warning("VideoHandler: Play video delayed because Scene transition still in progress.");
        else if (SceneLoaderBase.IsSceneActive(VideoScene))
            Log.Warning("VideoHandler: Play video delayed because current scene already played video.");
        else SceneLoaderBase.SwitchToScene(VideoScene);
        return this;
    }

    public static void ClearPlayQueue()
    {
        if (SceneLoaderBase.IsSceneActive(VideoScene))
            Log.Error("VideoHandler: You can't clear playable queue because video playing right now.");
        else videoQueue = null;
    }

    static string VideoScene => OvraSettings.settings.video_player_scene_name;

    void SetLocalVideoPath(string? path)
    {
        if (!string.IsNullOrEmpty(path)) (videoMode, videoSource) = (VideoMode.LocalPath, path);
    }

    bool RequestBundle()
    {
        if (OvraSettings.AllowedAssetBundles())
        {
            BundlesManager.LoadForNextScene(bundleIndex, bundle =>
            {
                if (bundle == null) Log.Error($"LoadAssetAsync: AssetBundle with index {bundleIndex} not found.");
                else if (bundle.Find(videoSource) is { } file) SetLocalVideoPath(file);
                else Log.Error($"VideoHandler: Video {videoSource} not found in AssetBundle.");
            });
            return true;
        }
        Log.Error("VideoHandler: Play video skipped because Asset Bundle Storage disabled in Ovra Settings.");
        return false;
    }

    VideoHandler Set(Action set)
    {
        set();
        return this;
    }

    static string NameOf(string file) => Path.GetFileNameWithoutExtension(file);

    static string Given(string value, string name) => string.IsNullOrEmpty(value) ? throw new ArgumentNullException(name) : value;
}
