/*
 * Settles a doll in the water: its life timer stops, its wishes restart without a cloud, and the
 * animation of its place begins. The timer runs again when LeavePoolState starts it.
 */
using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Pool.Water;

/// <summary>A doll is in the pool. That is reward enough: nothing is paid, now or later.</summary>
public sealed class PoolState(PersonageController doll) : ITakerState
{
    string[]? swimming;

    public void Play(ActivityTaker place)
    {
        ExclamationPlayer.PlayActivitySuccessSound(doll.VoiceSpeed);
        doll.ActivityComponent.GoStand();
        doll.BreakLifeTimer();
        doll.WishesController.StartRestartWish(true);
        doll.WishesController.WishCompleted = false;
        doll.WishesController.HideWishCloud();
        doll.ShowShine(false);
        doll.BreakCurrentActivity();
        swimming = place.Animation;
        Resume();
    }

    /// <summary>
    /// Starts the animation kept by Play once more; before the first Play there is none, and
    /// nothing happens.
    /// </summary>
    public void Resume()
    {
        if (swimming != null) doll.AnimationController.SetPropsAnimation(swimming);
    }

    public void StopPlay() { }
}
