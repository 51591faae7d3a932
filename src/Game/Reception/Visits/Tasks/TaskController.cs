/*
 * Keeps the current task in memory and two IDs in the preferences: the current task and the last
 * completed one. The first read restores or chooses a task, and SetNewRandomTask moves on to
 * another.
 */
namespace Game.Reception.Visits.Tasks;

/// <summary>Chooses the wish of the visitor at the desk, and saves it for a restart.</summary>
public sealed class TaskController : Component
{
    const string LAST_TASK_INDEX_KEY = "TaskController_LastTask", CURRENT_TASK_INDEX_KEY = "TaskController_CurrentTask";

    TaskData? _currentTask;

    public IReadOnlyList<TaskData> _tasksData { get; init; } = VisitorTasks.All;

    /// <summary>The tasks of visitors who leave again when nobody looks after them.</summary>
    public IReadOnlyList<TaskData> _AB_tasksData { get; init; } = VisitorTasks.Remote;

    IReadOnlyList<TaskData> Tasks => FBRemoteConfig.IsOn(ConfigKey.AB_Client) ? _AB_tasksData : _tasksData;

    public TaskData Task => GetCurrentTask();

    public TaskData GetCurrentTask()
    {
        if (_currentTask != null) return _currentTask;
        var (current, last) = (Preferences.GetInt(CURRENT_TASK_INDEX_KEY), Preferences.GetInt(LAST_TASK_INDEX_KEY));
        // IDs 3 and 3 mean that task 3 is done, so the first task with another ID is taken;
        // current 4 and last 3 resumes task 4.
        var isDone = current == last;
        _currentTask = Tasks.FirstOrDefault(task => isDone ? task.ID != current : task.ID == current) ?? Tasks[0];
        // Save reads Task, so _currentTask must be set by now, or the two would call each other
        // without end.
        SaveCurrentTaskID();
        return _currentTask;
    }

    public void SaveCurrentTaskID() => Save(CURRENT_TASK_INDEX_KEY);

    public void SetCurrentTaskAsLastCompleted() => Save(LAST_TASK_INDEX_KEY);

    void Save(string key)
    {
        Preferences.SetInt(key, Task.ID);
        Preferences.Save();
    }

    public void SetNewRandomTask()
    {
        SetCurrentTaskAsLastCompleted();
        // Leaves out the present task, so it comes again only when it is the sole one.
        TaskData[] others = [.. Tasks.Where(task => task.ID != Task.ID)];
        _currentTask = others.Length > 0 ? Chance.Pick(others) : Tasks[0];
        SaveCurrentTaskID();
    }
}
