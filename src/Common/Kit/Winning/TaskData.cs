namespace Common.Kit.Winning;

/// <summary>A task that a visitor of the first floor gives.</summary>
/// <param name="id">The task's number in the preferences, which never changes.</param>
public abstract class TaskData(int id)
{
    public int ID => id;

    /// <summary>Whether the visitor receives a gift box.</summary>
    public bool NeedBox { get; init; } = true;

    public abstract bool IsCompleted();

    /// <summary>Opens the task's game, and forgets an earlier success of the same kind.</summary>
    protected abstract void OnBeginTask();

    public void BeginTask()
    {
        (TaskInfo.TaskInProgress, TaskInfo.CurrentTask) = (true, this);
        OnBeginTask();
    }
}

/// <summary>The task to play a mini-game of the salon, which is named by its first scene.</summary>
public sealed class MiniGameTaskData(int id, Scenes game) : TaskData(id)
{
    static readonly HashSet<Scenes> completed = [];

    public override bool IsCompleted() => completed.Contains(game);

    protected override void OnBeginTask()
    {
        completed.Remove(game);
        if (game == Scenes.Barber) MainGameController.Instance?.ResetVariables();
        SceneLoader.SwitchToScene(game);
    }

    /// <summary>Marks the game as finished. It counts only if a visitor is waiting for it.</summary>
    internal static void Complete(Scenes game)
    {
        if (TaskInfo.TaskInProgress) completed.Add(game);
        else completed.Remove(game);
    }
}
