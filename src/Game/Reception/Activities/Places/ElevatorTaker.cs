using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Activities.Places;

/// <summary>The elevator's cabin. When a doll is put there, the player may choose a floor.</summary>
public sealed class ElevatorTaker : ActivityTaker
{
    bool hasChanged;

    public ElevatorTaker() => (TakerType, IsForAvatarUsed) = (TakerType.ELEVATOR, false);

    public required ElevatorController elevatorController { get; init; }

    public override bool IsCanBeStanded(Activity target) =>
        base.IsCanBeStanded(target) && (TutorialForElevator.MayRide || TutorialForElevator.IsTeaching);

    public override void Action(Activity target)
    {
        if (target.Node.Get<PersonageController>() is not { } doll) return;
        if (!doll.IsOnStartOnScene) elevatorController.ShowUIPanel(true);
        elevatorController.CharacterInElevator(doll);
        if (!doll.IsOnStartOnScene) Change(doll, goesOut: true);
    }

    protected override void Left(Activity target)
    {
        if (target.Node.Get<PersonageController>() is not { } doll) return;
        if (!doll.IsOnStartOnScene) elevatorController.ShowUIPanel(false);
        elevatorController.CharacterOutElevator();
        Change(doll, goesOut: false);
    }

    /// <summary>
    /// Changes the doll's clothes, because nobody leaves the pool in a swimsuit. A doll that stays after all puts the swimsuit on again.
    /// </summary>
    void Change(PersonageController doll, bool goesOut)
    {
        var suit = doll.SwimsuitSettings;
        if (goesOut) hasChanged = !suit.IsInOldSwimsuit;
        if (!hasChanged) return;
        if (goesOut) suit.OnBackInDress();
        else suit.SetCustomSwimsuit(doll.SkinsController.SwimsuitSkin);
        hasChanged &= goesOut;
    }
}
