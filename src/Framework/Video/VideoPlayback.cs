/*
 * Runs a queue of films in one scene. Begin opens the film at current, from a file, a ready clip
 * or the network, and Show puts up its picture and sound. OnUpdate advances it until
 * OnVideoComplited moves current on and either fades to the next film or shows the end buttons.
 * SkipVideo calls the remaining callbacks, drops the shared queue and changes the scene; isLeaving
 * then keeps updates, fades and downloads still under way from starting anything.
 */
namespace Ovra;

/// <summary>
/// Shows the queued films with their sound. After the last one it offers to see them again or to go on; skipping ends all that are left. A
/// film that can't be played is left out.
/// </summary>
public sealed class VideoPlayback : Component, IOrderedView
{
    const int BelowPanels = -50;
    const float ButtonSize = 100, LargeButtonSize = 150, ChangeSeconds = 0.5f, DimAlpha = 0.5f;
    static readonly Vector2 corner = new(-110, -110), right = new(150, 0), left = new(-150, 0);

    /// <summary>
    /// The same list that VideoHandler.Play adds to, so a film requested while this one runs is
    /// shown after the others.
    /// </summary>
    readonly List<VideoHandler> queue = VideoHandler.videoQueue ?? [];
    /// <summary>
    /// Index of the film being shown; equal to queue.Count once the last has ended.
    /// </summary>
    int current;
    bool musicMutedBefore, neverSleptBefore, isLeaving;
    Film? film;
    PlayingSound? sound;
    Download? stream;

    public required Image Screen { get; init; }
    public required Image Fade { get; init; }
    public required Button SkipButton { get; init; }
    public required Button RestartButton { get; init; }

    /// <summary>The scene that follows if the last film names none.</summary>
    public required string FallbackScene { get; init; }

    static AudioStreamContainer? Music => AudioControllerBase.GetGroup(AudioGroupSettings.MUSIC);

    protected override void OnCreate()
    {
        SkipButton.Clicked += SkipVideo;
        RestartButton.Clicked += RestartVideo;
        Node.Parent!.Frame.Resized += Fit;
        (neverSleptBefore, Engine.Drawing.Screen.NeverSleeps) = (Engine.Drawing.Screen.NeverSleeps, true);
        this.AddView(BelowPanels);
        // Must stay last: without a music group the method ends here.
        if (Music is not { } music) return;
        musicMutedBefore = music.IsMuted();
        music.Mute(true);
    }

    protected override void OnStart()
    {
        if (queue.Count > 0)
        {
            Begin();
            return;
        }
        Log.Error("Info of Video are not found. This Scene must be loaded by VideoPlayback logic.");
        TransitionHandler.Stop();
        SceneLoaderBase.SwitchToScene(SceneLoaderBase.first_scene);
    }

    protected override void OnDestroy()
    {
        this.RemoveView();
        Music?.Mute(musicMutedBefore);
        Engine.Drawing.Screen.NeverSleeps = neverSleptBefore;
        sound?.Stop();
        CloseFilm();
    }

    /// <summary>Closes the film. One that the caller made is not disposed: it may be shown again.</summary>
    void CloseFilm()
    {
        if (!queue.Exists(video => video.videoClip == film)) film?.Dispose();
        film = null;
        stream?.Dispose();
    }

    void Begin()
    {
        var video = queue[current];
        sound?.Stop();
        CloseFilm();
        // A film still in this mode wasn't kept on the disk, since SetLocalVideoPath would have
        // switched it to LocalPath.
        if (video.videoMode == VideoMode.URLAndCache) Run(Stream(video));
        else Show(video, () => video.videoClip ?? Film.Open(video.videoSource.Replace("file://", "")));
    }

    /// <summary>Plays a film directly from the network if it couldn't be kept on the disk.</summary>
    IEnumerator Stream(VideoHandler video)
    {
        (Screen.Picture, Screen.Tint) = (null, Color.Black);
        var coming = stream = new Download(video.videoSource);
        if (Download.IsValidURL(video.videoSource)) yield return coming.Begin();
        // The result is dropped if a newer download has taken the field or the scene is being
        // left. Missing content throws inside Show, whose catch handles it.
        if (coming == stream && !isLeaving) Show(video, () => coming.Content is { Length: > 0 } content
            ? Film.Read(video.soundName, content) : throw new IOException($"{video.videoSource} can't be had. {coming.Error}"));
    }

    void Show(VideoHandler video, Func<Film> open)
    {
        try
        {
            film = open();
            if (video.videoClip != null) film.Rewind();
        }
        catch (Exception exception)
        {
            Log.Error("Video playback skipped with error: " + exception.Message);
            // current still points at this film, so its callback runs too, with those of all films
            // after it.
            SkipVideo();
            return;
        }
        Screen.Picture = film.Picture;
        Screen.Tint = Color.White;
        Fit();
        var clip = video.audioMode switch
        {
            AudioMode.AudioClip => video.audioClip,
            AudioMode.AudioName => AudioControllerBase.GetSound(video.audioName),
            _ => SoundClip.Find(video.soundName),
        };
        sound = clip == null ? null : AudioControllerBase.Play(clip).LikeVoice().Volume(video.volume).Start();
    }

    protected override void OnUpdate()
    {
        // A film that is over stays in the field until the next begins; without this check its end
        // would be reported every frame.
        if (film == null || film.IsOver || isLeaving) return;
        try
        {
            film.Advance(Time.Delta);
        }
        catch (InvalidDataException exception)
        {
            Log.Error("Video playback skipped with error: " + exception.Message);
            SkipVideo();
            return;
        }
        if (film.IsOver) OnVideoComplited();
    }

    void OnVideoComplited()
    {
        // Moves on before the callback, so that SkipVideo, if called from there, doesn't call it a
        // second time.
        var ended = queue[current++];
        Utils.Try(ended.CallComplete, "Video");
        if (current < queue.Count) Change();
        else ShowEnd();
    }

    /// <summary>Fades to black and starts the film whose turn it is.</summary>
    void Change() => ServiceFade.FadeScreen(1, ChangeSeconds, () =>
    {
        if (!IsLive || isLeaving) return;
        Begin();
        ServiceFade.FadeScreen(0, ChangeSeconds, background_color: Color.Black);
    }, Color.Black);

    public void OnVisibilityChanged(bool visible) { }

    /// <summary>
    /// SkipButton keeps its handler and now serves to go on: SkipVideo finds no callbacks left and
    /// just leaves.
    /// </summary>
    void ShowEnd()
    {
        Fade.FadeTo(DimAlpha, ChangeSeconds);
        Grow(SkipButton, right, At.Center, LargeButtonSize);
        Grow(RestartButton, left, At.Center, LargeButtonSize);
    }

    /// <summary>
    /// Plays the whole queue again, and each film's callback runs again at its end.
    /// </summary>
    public void RestartVideo()
    {
        Fade.FadeTo(0, ChangeSeconds);
        Grow(SkipButton, corner, At.TopRight, ButtonSize);
        Grow(RestartButton, left, At.Center, 0);
        current = 0;
        sound?.Stop();
        Change();
    }

    static void Grow(Button button, Vector2 place, Vector2 at, float size)
    {
        var frame = button.Node.Frame;
        // Holds the button in place while its anchor changes, so that it slides from where it was.
        var from = button.Node.Position;
        frame.Anchor = at;
        button.Node.Position = from;
        frame.MoveTo(place, ChangeSeconds);
        button.Node.ScaleTo(size / ButtonSize, ChangeSeconds);
    }

    public void SkipVideo()
    {
        if (isLeaving) return;
        isLeaving = true;
        sound?.Stop();
        while (current < queue.Count) Utils.Try(queue[current++].CallComplete, "Video");
        var next = queue.Count > 0 ? queue[^1].nextScene : "";
        // Keeps the next opening of this scene from showing these films again; the field queue
        // still holds the list, which CloseFilm needs.
        VideoHandler.videoQueue = null;
        SceneLoaderBase.SwitchToScene(next == "" ? FallbackScene : next);
    }

    void Fit()
    {
        if (film == null) return;
        // A screen of 1600 by 900 and a picture of 800 by 600 give 2 and 1.5: FitInside shows 1200
        // by 900, the others 1600 by 1200.
        var shares = Node.Parent!.Frame.FullSize / film.Picture.Size;
        // After the last film current is past the end, and a resize may still come.
        Screen.Frame.Size = film.Picture.Size * queue[Math.Min(current, queue.Count - 1)].aspectRatio switch
        {
            VideoAspectRatio.FitInside => Math.Min(shares.X, shares.Y),
            VideoAspectRatio.FitOutside => Math.Max(shares.X, shares.Y),
            _ => shares.X,
        };
    }
}
