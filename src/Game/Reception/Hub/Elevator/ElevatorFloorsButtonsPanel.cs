namespace Game.Reception.Hub;

/// <summary>The buttons of all floors, one above the other like the house itself.</summary>
public sealed class ElevatorFloorsButtonsPanel : Component
{
    /// <summary>The scale of the variant with large buttons.</summary>
    const float abScale = 1.25f;

    public static event Action? OnSelectedFloor;

    public event Action<int>? OnSelectedFloorIndex;

    public required IReadOnlyList<ElevatorFloorButton> ElevatorFloorButtons { get; init; }
    public required PanelMover PanelMover { get; init; }

    public bool IsShown => PanelMover.IsShown;

    protected override void OnCreate()
    {
        foreach (var button in ElevatorFloorButtons) button.OnClick += SelectMoveFloor;
        PanelMover.Node.Active = false;
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_fix) || FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance)) return;
        Enlarge();
        foreach (var button in ElevatorFloorButtons)
            if (button.FloorIndex != ElevatorFloorsDataService.GetCurrentFloorIndex()) button.SetDarkImage();
    }

    /// <summary>Enlarges the panel. Its upper left corner stays where it is.</summary>
    void Enlarge()
    {
        PanelMover.Node.Scale = new(abScale);
        PanelMover.ShowPosition += PanelMover.Panel.Size / 2 * (abScale - 1) * new Vector2(1, -1);
    }

    public void Show()
    {
        if (IsShown) return;
        PanelMover.Node.Active = true;
        PanelMover.ShowPanel();
        foreach (var button in ElevatorFloorButtons) button.SetInteractable(TutorialForElevator.MayChoose(button.FloorIndex));
    }

    public void Hide()
    {
        if (!IsShown) return;
        PanelMover.HidePanel(() => PanelMover.Node.Active = false);
        foreach (var button in ElevatorFloorButtons) button.SetInteractable(false);
    }

    /// <summary>Chooses a floor and closes the panel; does nothing for the present floor.</summary>
    public void SelectMoveFloor(int index)
    {
        if (!IsShown || index == ElevatorFloorsDataService.GetCurrentFloorIndex()) return;
        OnSelectedFloorIndex?.Invoke(index);
        OnSelectedFloor?.Invoke();
        Hide();
    }
}
