using Game.Reception.Activities;
using Game.Reception.Visitors;

namespace Game.Reception.Hub;

/// <summary>The cabin of a floor's elevator.</summary>
public sealed class ElevatorController : Component
{
    /// <summary>The cabin as a place for dolls.</summary>
    public ActivityTaker? elevatorTaker { get; set; }

    /// <summary>Keeps dolls from walking into the cabin.</summary>
    public Node? Obstacle { get; init; }

    public PersonageController? Passenger { get; private set; }

    /// <summary>A doll stands in the cabin.</summary>
    public void CharacterInElevator(PersonageController doll) => Passenger = doll;

    public void CharacterOutElevator() => Passenger = null;

    /// <summary>The buttons of the floors.</summary>
    public void ShowUIPanel(bool show) { }
}
