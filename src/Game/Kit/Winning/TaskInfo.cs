namespace Game.Kit.Winning;

/// <summary>The task that the player has accepted from a visitor, from scene to scene until it is closed on the first floor.</summary>
public static class TaskInfo
{
    /// <summary>The diamonds that a mini-game adds when it was what the visitor wanted.</summary>
    public const int REWARD = 15;

    static bool? wasComplete;

    static TaskInfo() => World.RunEnded += () => (TaskInProgress, CurrentTask, wasComplete) = (false, null, null);

    /// <summary>Accepted and not yet closed.</summary>
    public static bool TaskInProgress { get; set; }

    /// <summary>The one accepted last.</summary>
    public static TaskData? CurrentTask { get; set; }

    /// <summary>Once for the whole game, before its first scene.</summary>
    public static void Initialize() => SceneLoader.OnSceneLoaded += (from, to) =>
    {
        if (to != Scenes.ReceptionFloor_1) wasComplete = null;
    };

    /// <summary>The answer of a game's end holds on the first floor, until the next other scene.</summary>
    public static bool IsTaskWasComplete() => wasComplete ??= TaskInProgress && CurrentTask?.IsCompleted() == true;
}
