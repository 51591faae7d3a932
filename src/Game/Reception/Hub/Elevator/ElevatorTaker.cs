using Game.Reception.Activities;
using Game.Reception.Visitors;

namespace Game.Reception.Hub;

/// <summary>The cabin as a place for a doll. As long as it is in there, the floors can be chosen and no other doll is served.</summary>
public sealed class ElevatorTaker : ActivityTaker
{
    public required ElevatorController elevatorController { get; init; }

    public override void Action(Activity target)
    {
        if (target is not PersonageActivity { PersonageController: var doll }) return;
        if (!doll.IsOnStartOnScene) elevatorController.ShowUIPanel(true);
        elevatorController.CharacterInElevator(doll);
        Hold(doll, true);
    }

    protected override void Left(Activity target)
    {
        if (target is not PersonageActivity { PersonageController: var doll }) return;
        elevatorController.ShowUIPanel(false);
        elevatorController.CharacterOutElevator();
        Hold(doll, false);
    }

    static void Hold(PersonageController doll, bool hold)
    {
        doll.IsOnElevator = hold;
        MainGameController.Instance?.setDollDataLocked = hold;
    }
}
