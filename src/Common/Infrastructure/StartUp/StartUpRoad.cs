namespace Common.Infrastructure;

/// <summary>
/// Leads from the story through the content to the main menu. If a scene can't be loaded, the next one follows, so that the player never
/// gets stuck.
/// </summary>
static class StartUpRoad
{
    static readonly Scenes[] stations = [Scenes.Intro, Scenes.AddressablesLoader, Scenes.MainMenu];

    public static IEnumerator From(Scenes first, float fade = -1)
    {
        foreach (var scene in stations.SkipWhile(station => station != first))
        {
            if (!SceneLoaderBase.IsLoadingLevel()) SceneLoader.SwitchToScene(scene)?.FadeInDuration(fade).FadeOutDuration(fade);
            yield return Wait.Until(() => !SceneLoaderBase.IsLoadingLevel());
        }
    }
}
