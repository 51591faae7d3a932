/*
 * Covers the screen, then asks the offers before loading anything, so that a redirect still
 * decides which scene LoadTarget opens.
 */
namespace Ovra;

/// <summary>The usual transition from one scene to the next.</summary>
public sealed class TransitionHandlerMain(string target_scene, float duration, FadeType fade_type)
    : SceneChange(target_scene, duration, fade_type)
{
    protected override IEnumerator Steps()
    {
        yield return Cover();
        yield return AskOffers(SceneLoaderBase.GetCurrentSceneName());
        ShowLoading();
        yield return LoadLoadables();
        // A progress of 0.5 becomes 0.55; Load caps the sum at 1.
        yield return LoadTarget(progress => progress + 0.05f);
    }
}
