using Game.Reception.Dolls;

namespace Game.Reception.Activities.Places;

/// <summary>A doll steps out of the elevator and lives its own life again.</summary>
public sealed class LeaveElevatorState(PersonageController doll) : ITakerState
{
    public void Play(ActivityTaker place)
    {
        if (!doll.IsOnStartOnScene) doll.StartLifeTimer();
        doll.ShowFromMask();
        doll.ActivityComponent.GoEndStand(place);
        doll.WishesController.IsCanWish = doll.WishesController.IsCanShowWish = true;
        doll.WishesController.StartRestartWish(true);
    }

    public void StopPlay() { }
}
