namespace Game.Reception.Visits.Tasks;

/// <summary>Shows one of the tasks. A task's picture is made when it is shown for the first time.</summary>
public sealed class TaskPanelContent : Component
{
    readonly List<TaskView> _taskViews = [];

    public required IReadOnlyList<TaskData> Tasks { get; init; }

    /// <summary>The way from the middle of the picture to the words.</summary>
    public required Vector2 Words { get; init; }

    /// <summary>Shows the task with this number; none if there is no such task.</summary>
    public void SetContent(int id)
    {
        if (!_taskViews.Exists(view => view.ID == id) && Tasks.FirstOrDefault(task => task.ID == id) is { } task)
            _taskViews.Add(TaskView.AddTo(Node, task, Words));
        foreach (var view in _taskViews) view.SetActive(view.ID == id);
    }
}
