using Game.Reception.Hub;
using Game.Reception.Lessons;

namespace Game.DevTools;

/// <summary>What developers can do to the running game.</summary>
public static class DevToolsFunctionals
{
    public static void SwitchToScene(Scenes scene) => ApplySceneTransition(scene.ToString());

    public static void ApplySceneTransition(string scene) => SceneLoaderBase.SwitchToScene(scene);

    public static void ReloadScene() => ApplySceneTransition(SceneLoaderBase.GetCurrentSceneName());

    public static void GoToPreviousScene() => ApplySceneTransition(SceneLoaderBase.GetPreviousSceneName());

    public static void AddDiamonds(int amount) => UpdateDiamonds(ResourceType.Diamonds, amount);

    public static void SpendDiamonds(int amount) => UpdateDiamonds(ResourceType.Diamonds, -amount);

    /// <summary>Adds to the resource, or takes from it, but never goes below 0.</summary>
    public static void UpdateDiamonds(ResourceType type, int amount)
    {
        var resource = ResourceSystem.GetResource(type);
        resource.Count = (int)Math.Clamp((long)resource.Count + amount, 0, int.MaxValue);
    }

    public static void Pause() => PauseManager.TogglePause();

    public static void Quite() => World.Quit();

    /// <summary>Ends the running mini-game with its reward; without one, nothing happens.</summary>
    public static void Skip() =>
        World.Scene?.Root.AllBelow<IMinigameCanSkip>(inactiveToo: false).MinBy(game => game is MiniGameController)?.SkipMiniGame();

    /// <summary>The elevator's lesson comes again when the first floor is next entered.</summary>
    public static void ResetElevatorLesson() => Forget(TutorialForElevator.TutorialKey, TutorialForElevator.ElevatorFingerCompleteKey);

    /// <summary>Writes into the log which step the elevator's lesson has reached.</summary>
    public static void ShowElevatorLesson()
    {
        TutorialForElevator.CheckInstanceOnSceneLoad();
        TutorialForElevator.Instance?.DebugShowCurrentStep();
    }

    /// <summary>The first floor will be entered as by a new player, without dolls and rooms.</summary>
    public static void ResetLessons()
    {
        Forget(TutorialForFittingRoom.TutorialKey, MainGameController.TutorialReceptionFinished);
        ResetElevatorLesson();
        Preferences.SetInt(NewFingerTutorial.TutorialKey, 0);
    }

    static void Forget(params string[] lessons)
    {
        foreach (var lesson in lessons) Preferences.DeleteKey(lesson);
        Preferences.Save();
        OvraDebug.Game.Log("<color=yellow>DEBUG: Tutorial reset. Restart the game to begin tutorial again.</color>");
    }

    /// <summary>Sets the game's date to the first day of the feast's next occurrence, or back to today if there is none.</summary>
    public static void GoToFeast(Event feast)
    {
        WallClock.GoTo(DateTime.Now);
        EventsDataProvider.Restart();
        if (EventsDataProvider.Data?.Events.FirstOrDefault(data => data.Event == feast) is { } next)
            WallClock.GoTo(next.From.Value.AddHours(12));
        EventsDataProvider.Restart();
        ReloadScene();
    }

    public static void EnableDebugLog(bool on)
    {
        foreach (var channel in Enum.GetValues<OvraDebug>()) channel.SetEnabled(on);
    }
}
