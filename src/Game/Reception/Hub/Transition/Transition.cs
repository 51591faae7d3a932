namespace Game.Reception.Hub.Transition;

/// <summary>A card that leads on: the choice is saved, and its scene begins soon after.</summary>
public class Transition : Component
{
    static readonly WeakReference<Scene?> left = new(null);

    public required Scenes scene { get; init; }

    /// <summary>Saves the choice and forgets an older one, wherever it led. After a choice further taps do nothing.</summary>
    /// <param name="key">The preference by which the next scene knows what was chosen.</param>
    public void SaveChoise(int choice, string key, float delay)
    {
        if (HasLeft(Node.Scene)) return;
        PickedDish.Forget();
        Preferences.SetInt(key, choice);
        Preferences.Save();
        Leave(this, scene, delay);
    }

    /// <summary>Begins the next scene after a delay; returns false if a choice was made already.</summary>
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
