namespace Game.Reception.Visits.Tasks;

/// <summary>Shows one of the tasks.</summary>
public sealed class TaskPanelContent : Component
{
    public required IReadOnlyList<TaskView> _taskViews { get; init; }

    public void SetContent(int id)
    {
        foreach (var view in _taskViews) view.SetActive(view.ID == id);
    }
}
