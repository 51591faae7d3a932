namespace Common.Kit.Winning;

/// <summary>
/// The task that the player has accepted from a visitor. It is kept from scene to scene until it is closed on the first floor.
/// </summary>
public static class TaskInfo
{
    /// <summary>The diamonds that a mini-game adds when it was what the visitor wanted.</summary>
    public const int REWARD = 15;

    static bool? wasComplete;

    /// <summary>Whether a task is accepted and not closed.</summary>
    public static bool TaskInProgress { get; set; }

    /// <summary>The task that was accepted last.</summary>
    public static TaskData? CurrentTask { get; set; }

    /// <summary>Starts to follow scene changes. It is called once, before the first scene.</summary>
    public static void Initialize() => SceneLoader.OnSceneLoaded += (from, to) =>
    {
        if (to != Scenes.ReceptionFloor_1) wasComplete = null;
    };

    /// <summary>
    /// Tells whether the present task is done. The answer at the end of a game stays the same on the first floor, until another scene
    /// loads.
    /// </summary>
    public static bool IsTaskWasComplete() => wasComplete ??= TaskInProgress && CurrentTask?.IsCompleted() == true;
}
