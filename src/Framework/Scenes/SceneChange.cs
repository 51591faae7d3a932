namespace Ovra;

/// <summary>A transition that loads another scene.</summary>
public abstract class SceneChange(string target_scene, float duration, FadeType fade_type)
    : TransitionHandler(target_scene, duration, fade_type)
{
    /// <summary>
    /// Loads the target scene. If it doesn't exist, the first scene opens instead. If it fails while it is built, the player stays in the
    /// scene that is still there, or goes to the first one if that is an empty one.
    /// </summary>
    protected IEnumerator LoadTarget(Func<float, float> progress)
    {
        yield return Load(SceneList.Has(target_scene) ? target_scene : SceneLoaderBase.first_scene, progress);
        var isNowhere = SceneLoaderBase.GetCurrentSceneName() is SceneLoaderBase.none_scene or SceneLoaderBase.zero_scene;
        if (isNowhere && target_scene != SceneLoaderBase.first_scene) yield return Load(SceneLoaderBase.first_scene, progress);
    }

    IEnumerator Load(string scene, Func<float, float> progress)
    {
        target_scene = scene;
        OvraDebug.SceneLoader.Log("Load target scene: " + scene);
        SceneLoad? operation = null;
        if (!Utils.Try(() => operation = World.Load(scene), "Scene"))
        {
            OvraDebug.SceneLoader.Error($"First scene {scene} are not found.");
            Apologise();
            yield break;
        }
        World.SceneChanged += Arrive;
        while (!operation!.IsOver)
        {
            // Listeners get the end of the loading before the scene comes to life: sounds are refused until then, and the new scene would
            // stay without its music.
            SceneLoaderBase.ChangeLoadProgress(Math.Min(progress(operation.Progress), 1));
            operation.MayActivate = operation.IsReady && allow_done_transition && IsAnimationOver;
            yield return null;
        }
        World.SceneChanged -= Arrive;
        if (operation.Error != null) Apologise();
    }

    static void Apologise()
    {
        if (!WarningPanel.IsShown()) WarningPanel.ShowWarningTryLater().OnAccept().OnFadeClick();
    }

    /// <summary>
    /// Ends the transition before anything in the new scene starts, because the scene may lead on to another one at once.
    /// </summary>
    void Arrive(Scene scene)
    {
        SceneLoaderBase.ChangeLoadProgress(1);
        Finish();
    }

    protected void ShowLoading()
    {
        if (visible_loading_ui) ServiceFade.ShowLoadingUI();
        SceneLoaderBase.ChangeLoadProgress(0.01f);
    }
}
