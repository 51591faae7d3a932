namespace Common.Kit.Seasons.StepScenes;

/// <summary>The tools of a step, in one panel or in several that come and go together. One tool of all panels is chosen.</summary>
public sealed class InstrumentPanel(params SelectableItemsPanel[] panels) : Component
{
    /// <summary>Called with the number of the chosen thing. Numbers are unique among all panels.</summary>
    public event Action<int>? OnSelected;

    /// <summary>See <see cref="SelectableItemsPanel.OnDropped"/>.</summary>
    public event Action<Vector2>? OnDropped;

    /// <summary>Adds a panel at the right edge, with a picture for each thing.</summary>
    /// <param name="others">The game's own panels, which come and go with this one.</param>
    public static InstrumentPanel AddTo(Node canvas, IReadOnlyList<ChoiceItem> items, string name, params SelectableItemsPanel[] others)
    {
        var panel = new SidePanel(canvas, items.Count, name).Fill(items, apply: null);
        return panel.Node.Add(new InstrumentPanel([panel, .. others]));
    }

    public SelectableItemsPanel Main => panels[0];

    /// <summary>See <see cref="SelectableItemsPanel.HandOver"/>.</summary>
    public Action? HandOver
    {
        set
        {
            foreach (var panel in panels) panel.HandOver = value;
        }
    }

    protected override void OnCreate()
    {
        foreach (var panel in panels)
        {
            panel.OnSelected += id => Select(panel, id);
            panel.OnDropped += screen => OnDropped?.Invoke(screen);
        }
    }

    /// <param name="first">The number of the thing that is chosen from the start.</param>
    public void Show(int first = 0)
    {
        AudioController.PlaySound("sfx_panels_appearance");
        foreach (var panel in panels)
        {
            panel.Mover.ShowPanel();
            panel.Open(preselects: false, panel.SelectButtons.FirstOrDefault(button => button.Id == first));
        }
    }

    public void Hide()
    {
        foreach (var panel in panels) panel.Hide();
    }

    void Select(SelectableItemsPanel chosen, int id)
    {
        foreach (var button in panels.Where(panel => panel != chosen).SelectMany(panel => panel.SelectButtons)) button.SetSelected(false);
        OnSelected?.Invoke(id);
    }
}
