/*
 * Runs a doll's stay on an ordinary place, with the data of its kind. A doll that goes there by
 * itself first walks in a coroutine and begins to enjoy the place on arrival, while one that was
 * put there is posed at once, has its wish met and may get a time limit. Resume takes the stay up
 * again, and StopPlay ends the coroutine and the listening to animation events.
 */
using Game.Reception.Dolls;

namespace Game.Reception.Activities.Places;

/// <summary>A doll gets on a place, enjoys it, and is busy for a while if it had wished for that.</summary>
public sealed class OnPlaceState(PersonageController doll, PlaceKind kind) : ITakerState
{
    static readonly ParticleEffect Flash = Effects.Stars with { Burst = 7 };

    /// <summary>
    /// Holds either the walk or the timed stay, never both, so stopping this one routine is enough.
    /// </summary>
    Routine? stay;
    int timesHeard;

    public void Play(ActivityTaker place)
    {
        if (doll.GoOnTakerFromRaycast) SetOut(place);
        else
        {
            if (kind.Posture == Posture.Stands) doll.ActivityComponent.GoStand();
            else doll.ActivityComponent.GoSit(kind.Posture == Posture.SitsDeep);
            MeetWish(place);
            Enjoy(place);
            // Only a doll that was put here gets the time limit; one that walks here has the field
            // taken by its walk.
            if (kind.Stay is { } seconds) stay = doll.ActivitiesCoroutineRunner.Run(LeaveAfter(seconds));
        }
        if (kind.Heard != null) doll.AnimationController.OnAnimEvent += Hear;
        doll.BreakCurrentActivity();
        doll.ShowShine(doll.Shadow.IsShown);
        if (kind.Sound != "") AudioController.PlayUnlessPlaying(kind.Sound);
    }

    /// <summary>Begins the walk to the place, or begins it anew from where the doll is.</summary>
    void SetOut(ActivityTaker place)
    {
        stay?.Stop();
        doll.ActivityComponent.KillAllMovements();
        stay = doll.ActivitiesCoroutineRunner.Run(WalkThere(place));
    }

    IEnumerator WalkThere(ActivityTaker place)
    {
        yield return kind.Posture == Posture.Stands
            ? doll.ActivityComponent.GoStartStand() : doll.ActivityComponent.GoStartSitWithWait(kind.Posture == Posture.SitsDeep);
        // Unlike MeetWish, this fills no indicator and plays no success sound: the wish is just
        // dropped and the next one prepared.
        ForgetWish(place);
        Enjoy(place);
    }

    /// <summary>Forgets the wish of a doll that has found by itself what it wished for, such as a seat.</summary>
    void ForgetWish(ActivityTaker place)
    {
        if (!doll.WishesController.IsMetOn(place)) return;
        doll.WishesController.HideWishCloud();
        doll.WishesController.StartRestartWish(true);
    }

    public void Resume()
    {
        // The doll may have no place any more, and then there is nothing to resume.
        if (doll.GetCurrentTaker() is not { } place) return;
        if (doll.GoOnTakerFromRaycast) SetOut(place);
        else if (kind.Posture == Posture.SitsDeep)
            doll.AnimationController.SetIdleAnimation(doll.CurrentPosition, doll.IsHasBackgroundActivity, isOnSofa: true);
        // For a walking doll, WalkThere calls Enjoy on arrival; calling it here would start the
        // animation on the way.
        if (!doll.GoOnTakerFromRaycast) Enjoy(place);
    }

    void Hear(string moment)
    {
        if (kind.Heard is not { } heard || heard.Moment != moment) return;
        // The count is 0 and 1 for the first two moments, which sound; from the third on only the
        // stars appear.
        if (timesHeard++ < 2) AudioController.PlaySound(heard.Sound); // a doll can go on for minutes
        Particles.Show(Flash, doll.Node.WorldPosition + new Vector2(0, 2));
    }

    void MeetWish(ActivityTaker place)
    {
        if (!doll.WishesController.IsItWishedTaker(place)) return;
        if (!kind.IsQuiet) ExclamationPlayer.PlayActivitySuccessSound(doll.VoiceSpeed);
        doll.StartFillCompleteIndicator(kind.WishSeconds);
        doll.WishesController.StartRestartWish(false);
        doll.WishesController.HideWishCloud();
    }

    void Enjoy(ActivityTaker place)
    {
        if (kind.TakesShoesOff) doll.PropsController.ShowAttachments(ItemType.Shoes, false);
        if (kind.HasProp) doll.PropsController.SetProps(place.TakerType, 0);
        // The place's own animation goes before that of the kind. With neither, the doll keeps its
        // pose, though shoes and prop have already been changed above.
        var animation = place.Animation ?? kind.Animation?.Invoke(doll.AnimationController.Animations);
        if (animation == null || doll.IsHasBackgroundActivity) return;
        if (kind.Pause > 0) doll.AnimationController.SetPropsAnimationWithDelay(animation, kind.Pause);
        else doll.AnimationController.SetPropsAnimation(animation);
    }

    IEnumerator LeaveAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        // Cleared before the doll leaves, so that a StopPlay during the next call can't stop this
        // very routine before the doll is sent walking.
        stay = null;
        doll.BreakCurrentTaker();
        doll.ActivateMoving(2);
    }

    public void StopPlay()
    {
        // Removing a handler that was never added does nothing, so kinds without Heard need no
        // test.
        doll.AnimationController.OnAnimEvent -= Hear;
        stay?.Stop();
        stay = null;
    }
}
