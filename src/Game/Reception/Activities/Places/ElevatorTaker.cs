using Game.Reception.Hub;
using Game.Reception.Visitors;

namespace Game.Reception.Activities.Places;

/// <summary>The elevator's cabin: whoever is put there may choose a floor.</summary>
public sealed class ElevatorTaker : ActivityTaker
{
    public ElevatorTaker() => (TakerType, IsForAvatarUsed) = (TakerType.ELEVATOR, false);

    public required ElevatorController elevatorController { get; init; }

    public override void Action(Activity target)
    {
        if (target.Node.Get<PersonageController>() is not { } doll) return;
        if (!doll.IsOnStartOnScene) elevatorController.ShowUIPanel(true);
        elevatorController.CharacterInElevator(doll);
        Ride(doll, true);
    }

    protected override void Left(Activity target)
    {
        if (target.Node.Get<PersonageController>() is not { } doll) return;
        elevatorController.ShowUIPanel(false);
        elevatorController.CharacterOutElevator();
        Ride(doll, false);
    }

    static void Ride(PersonageController doll, bool on)
    {
        doll.IsOnElevator = on;
        _ = MainGameController.Instance?.setDollDataLocked = on;
    }
}
