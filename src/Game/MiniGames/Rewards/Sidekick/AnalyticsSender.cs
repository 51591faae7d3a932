namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>Logs what players do at the machines, for developers. Nothing is sent or stored.</summary>
static class AnalyticsSender
{
    public enum Button { Buy, Shuffle }

    const string EVENT_NAME = "Sidekick", CLOSE_SCENE_FIELD = "Close_scene", FIRST_BUTTON_PRESS = "FIRST_BUTTON_PRESS";

    /// <summary>The scene in which the first press was logged.</summary>
    static readonly WeakReference<Scene?> firstPressLogged = new(null);

    public static void LogCloseButton() => Note(CLOSE_SCENE_FIELD, 1);

    public static void LogSucceeded(Button button, Rarity banner) => Note(button, "Succeded_", banner);

    public static void LogFailed(Button button, Rarity banner) => Note(button, "Failed_", banner);

    static void Note(Button button, string result, Rarity banner)
    {
        if (!firstPressLogged.TryGetTarget(out var scene) || scene != World.Scene)
        {
            firstPressLogged.SetTarget(World.Scene);
            Note(FIRST_BUTTON_PRESS, button);
        }
        Note(result + button.ToString().ToLowerInvariant(), banner);
    }

    static void Note(string field, object value) => Log.Info($"{EVENT_NAME}: {field} = {value}");
}
