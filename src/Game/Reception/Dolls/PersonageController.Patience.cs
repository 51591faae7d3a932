using Game.Reception.Activities.Places;

namespace Game.Reception.Dolls;

/// <summary>The part of a doll that gets tired of waiting: one that was left with nothing to do finds something by itself.</summary>
public sealed partial class PersonageController
{
    const float StandingPatience = 8;

    /// <summary>The seconds after which a doll leaves a place by itself, and by how many they vary.</summary>
    const float UsualStay = 90, StayVaries = 30;

    float idleTime, sittingPatience = UsualStay;

    bool IsBusy =>
        IsOnDraging || IsOnDialog || awaited != null || IsKeptHere || !IsTutorialFinished
        || !MovementController.IsCanMove || MovementController.IsMoving || CompleteIndicator.Node.Active
        || IsRunning(useActivityCoroutine) || IsRunning(delayActivateMoving) || IsRunning(onCompleteIndicatorCoroutine);

    bool IsKeptHere => GetCurrentTaker() is { } place && PlaceKinds.Find(place.TakerType) is { KeepsGuests: true };

    static float NextStay => Chance.Range(UsualStay - StayVaries, UsualStay + StayVaries);

    static bool IsRunning(Routine? routine) => routine is { IsOver: false };

    protected override void OnUpdate()
    {
        LookAtAwaited();
        idleTime = IsBusy ? 0 : idleTime + Time.Delta;
        if (idleTime < (IsOnTaker ? sittingPatience : StandingPatience)) return;
        sittingPatience = NextStay;
        useActivityCoroutine = Run(GoOn());
    }
}
