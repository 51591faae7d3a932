/*
 * Plays one film and then goes to the first scene. Play stores the path and switches scenes; Build
 * hands it to the Projector, which advances the film each frame. If the film can't be opened or
 * breaks midway, the Projector's film is null, which counts as ended, so the game still goes on.
 */
namespace Ovra;

/// <summary>Shows a film on a white screen before the game's first scene, if the settings name one. It can't be skipped.</summary>
[SceneName(nameof(SplashMovie))]
public sealed class SplashMovie : Scene
{
    /// <summary>
    /// Carries the path over the change of scenes, so it must be set before the switch.
    /// </summary>
    static string? movie;

    /// <summary>Called by <see cref="AwakeStatic"/> once the first scene is there.</summary>
    internal static void Play()
    {
        if (OvraSettings.settings.splash_video_path is { Length: > 0 } path && SceneLoaderBase.IsSceneActive(SceneLoaderBase.zero_scene))
            Play(path);
    }

    public static void Play(string path)
    {
        movie = path;
        SceneLoaderBase.SwitchToScene(nameof(SplashMovie), 0);
    }

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.White });
        Root.AddCanvas().Node.AddFrame("Film").Node.Add(new Image { Tint = Color.White })
            .Node.Add(new Projector(movie ?? OvraSettings.settings.splash_video_path));
    }

    sealed class Projector(string path) : Component
    {
        Film? film;

        protected override void OnStart()
        {
            if (path == "" || !Utils.Try(() => film = Film.Open(path), "Splash movie")) return;
            (Node.Require<Image>().Picture, Node.Frame.Size) = (film!.Picture, film.Picture.Size);
            Node.Add<CoversParent>();
            // "films/intro.webp" looks for the sound "intro"; without one the film is silent.
            if (SoundClip.Find(Path.GetFileNameWithoutExtension(path)) is { } sound) AudioControllerBase.Play(sound).Start();
        }

        protected override void OnUpdate()
        {
            if (film != null && !Utils.Try(() => film.Advance(Time.RealDelta), "Splash movie")) CloseFilm();
            // Tried again each frame until no change of scenes is under way.
            if (film is null or { IsOver: true } && !SceneLoaderBase.IsLoadingLevel()) SceneLoaderBase.SwithToFirstScene();
        }

        protected override void OnDestroy() => CloseFilm();

        void CloseFilm()
        {
            film?.Dispose();
            film = null;
        }
    }
}
