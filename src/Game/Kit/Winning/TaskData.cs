namespace Game.Kit.Winning;

/// <summary>Something that a visitor of the first floor asks for.</summary>
/// <param name="id">Stored in the preferences, so it never changes.</param>
public abstract class TaskData(int id)
{
    public int ID => id;

    /// <summary>The visitor gets a gift box for it.</summary>
    public bool NeedBox { get; init; } = true;

    public abstract bool IsCompleted();

    /// <summary>Leads to the game. An earlier success of the same kind no longer counts.</summary>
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

    /// <summary>That game has come to its end. It counts only if a visitor is waiting.</summary>
    internal static void Complete(Scenes game)
    {
        if (TaskInfo.TaskInProgress) completed.Add(game);
        else completed.Remove(game);
    }
}
