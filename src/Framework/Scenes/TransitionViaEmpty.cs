namespace Ovra;

/// <summary>A transition that ends the current scene first, so that two large ones are never in memory together.</summary>
public sealed class TransitionViaEmpty(string target_scene, FadeType fade_type) : SceneChange(target_scene, -1, fade_type)
{
    protected override IEnumerator Steps()
    {
        yield return Cover();
        ShowLoading();
        var left = SceneLoaderBase.GetCurrentSceneName();
        yield return World.Load(SceneLoaderBase.none_scene);
        SceneLoaderBase.ChangeLoadProgress(0.5f);
        yield return AskOffers(left, whileShown: () => ServiceFade.SetAlpha(0));
        ServiceFade.SetAlpha(1);
        yield return LoadLoadables();
        yield return LoadTarget(progress => progress * 0.5f + 0.6f);
    }
}
