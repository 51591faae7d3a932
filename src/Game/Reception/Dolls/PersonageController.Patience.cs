using Game.Reception.Activities.Places;

namespace Game.Reception.Dolls;

/// <summary>The part of a doll that gets tired of waiting: one that was left with nothing to do finds something by itself.</summary>
public sealed partial class PersonageController
{
    const float StandingPatience = 8;

    float idleTime, sittingPatience = 90;

    bool IsBusy =>
        IsOnDraging || IsOnDialog || awaited != null || IsKeptHere || !IsTutorialFinished
        || !MovementController.IsCanMove || MovementController.IsMoving || CompleteIndicator.Node.Active
        || IsRunning(useActivityCoroutine) || IsRunning(delayActivateMoving) || IsRunning(onCompleteIndicatorCoroutine);

    bool IsKeptHere => GetCurrentTaker() is { } place && PlaceKinds.Find(place.TakerType) is { KeepsGuests: true };

    static bool IsRunning(Routine? routine) => routine is { IsOver: false };

    protected override void OnUpdate()
    {
        LookAtAwaited();
        idleTime = IsBusy ? 0 : idleTime + Time.Delta;
        if (idleTime < (IsOnTaker ? sittingPatience : StandingPatience)) return;
        sittingPatience = Chance.Range(60, 120);
        useActivityCoroutine = Run(GoOn());
    }
}
