namespace Common.Infrastructure;

/// <summary>
/// Story, content, main menu. A scene that can't be made would leave the player where nothing happens any more: the next one follows.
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
