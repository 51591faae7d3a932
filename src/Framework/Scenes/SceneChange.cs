namespace Ovra;

/// <summary>A transition that loads another scene.</summary>
public abstract class SceneChange(string target_scene, float duration, FadeType fade_type)
    : TransitionHandler(target_scene, duration, fade_type)
{
    /// <summary>
    /// A scene that does not exist opens the first scene instead. One that breaks while it is made leaves the player in the scene that is
    /// still there, or in the first one when that is an empty one.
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
            // The end of loading is told first: a scene that was refused its music at birth would stay silent.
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

    /// <summary>Before anything in the new scene starts, because it may lead on to another one at once.</summary>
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
