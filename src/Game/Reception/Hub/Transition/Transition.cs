namespace Game.Reception.Hub.Transition;

/// <summary>A choice that leads on: it is remembered, and soon after, its scene begins.</summary>
public class Transition : Component
{
    static readonly WeakReference<Scene?> left = new(null);

    public required Scenes scene { get; init; }

    /// <summary>
    /// An older choice is forgotten, wherever it led. Whoever has chosen already goes there, whatever is tapped on the way.
    /// </summary>
    /// <param name="key">The preference by which the next scene knows what was chosen.</param>
    public void SaveChoise(int choice, string key, float delay)
    {
        if (HasLeft(Node.Scene)) return;
        PickedDish.Forget();
        Preferences.SetInt(key, choice);
        Preferences.Save();
        Leave(this, scene, delay);
    }

    /// <summary>False if somebody has chosen already.</summary>
    public static bool Leave(Component chosen, Scenes scene, float delay)
    {
        if (HasLeft(chosen.Node.Scene)) return false;
        left.SetTarget(chosen.Node.Scene);
        MainGameController.Instance!.nextScene = scene;
        chosen.Run(DelayLoadNextScene(scene, delay));
        return true;
    }

    static bool HasLeft(Scene? scene) => left.TryGetTarget(out var last) && last == scene;

    static IEnumerator DelayLoadNextScene(Scenes scene, float delay)
    {
        yield return Wait.RealSeconds(delay);
        if (!SceneLoaderBase.IsLoadingLevel()) SceneLoader.SwitchToScene(scene);
    }
}
