namespace Common.Kit.Winning;

/// <summary>A task that a visitor of the first floor gives.</summary>
/// <param name="id">Stored in the preferences, so it never changes.</param>
public abstract class TaskData(int id)
{
    public int ID => id;

    /// <summary>True: the visitor receives a gift box.</summary>
    public bool NeedBox { get; init; } = true;

    public abstract bool IsCompleted();

    /// <summary>Leads to the game, and forgets an earlier success of the same kind.</summary>
    protected abstract void OnBeginTask();

    public void BeginTask()
    {
        (TaskInfo.TaskInProgress, TaskInfo.CurrentTask) = (true, this);
        OnBeginTask();
    }
}

/// <summary>A mini-game of the salon, named by its first scene.</summary>
public sealed class MiniGameTaskData(int id, Scenes game) : TaskData(id)
{
    static readonly HashSet<Scenes> completed = [];

    static MiniGameTaskData() => World.RunEnded += completed.Clear;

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
