namespace Engine.Interface;

/// <summary>A switch. With a <see cref="ToggleGroup"/> above it, only one of the group is on.</summary>
public sealed class Toggle : Component, IPointerClick
{
    bool on;

    public event Action<bool>? Changed;

    /// <summary>Nodes that are shown while the switch is on, and while it is off.</summary>
    public Node? OnMark { get; set { field = value; Show(); } }
    public Node? OffMark { get; set { field = value; Show(); } }

    public bool Interactable { get; set; } = true;

    public bool On
    {
        get => on;
        set
        {
            if (on == value) return;
            Set(value);
            if (value && HasNode) Node.GetInParents<ToggleGroup>()?.SwitchOthersOff(this);
            Changed?.Invoke(value);
        }
    }

    /// <summary>Sets the state without raising an event, to show a state that is already known.</summary>
    public void Set(bool value)
    {
        on = value;
        Show();
    }

    void Show()
    {
        if (OnMark.Is()) OnMark.Active = on;
        if (OffMark.Is()) OffMark.Active = !on;
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (!Interactable || (on && Node.GetInParents<ToggleGroup>() is { AllowsNone: false })) return;
        On = !on;
    }
}
