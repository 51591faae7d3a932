namespace Game.Reception.Visits.Tasks;

/// <summary>Shows one of the tasks. Its picture is made when it is seen for the first time.</summary>
public sealed class TaskPanelContent : Component
{
    readonly List<TaskView> _taskViews = [];

    public required IReadOnlyList<TaskData> Tasks { get; init; }

    /// <summary>From the middle of the picture to the words.</summary>
    public required Vector2 Words { get; init; }

    /// <summary>A number that no task has shows none.</summary>
    public void SetContent(int id)
    {
        if (!_taskViews.Exists(view => view.ID == id) && Tasks.FirstOrDefault(task => task.ID == id) is { } task)
            _taskViews.Add(TaskView.AddTo(Node, task, Words));
        foreach (var view in _taskViews) view.SetActive(view.ID == id);
    }
}
