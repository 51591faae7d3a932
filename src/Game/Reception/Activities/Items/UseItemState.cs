/*
 * Runs one use of a thing: Play starts the indicator and schedules two steps, Move for the turn,
 * animation and prop, and a looping sound. Nothing here ends the use when the seconds are over;
 * the sound loops until StopPlay, which also cancels steps that still wait.
 */
using Game.Reception.Dolls;

namespace Game.Reception.Activities.Items;

/// <summary>A doll uses a thing, with its animations and sounds, until the time is over.</summary>
public sealed class UseItemState(PersonageController doll, ItemUse use) : IActivityState
{
    const float GettingUp = 0.7f;

    Routine? animation, sound;
    PlayingSound? playing;

    public void Play(Activity item)
    {
        doll.WishesController.HideWishCloud();
        // Decided before the doll leaves its seat below. REMOTE_TV has no seated animations, so a
        // sitting doll gets up, and Move follows 0.7 seconds later.
        var mustGetUp = use.Seated == null && doll.CurrentPosition == PersonagePosition.SIT;
        var way = doll.GetCurrentTaker() == null ? doll.MovementController.ShowHands() : 0;
        doll.StartFillCompleteIndicator(way + use.Seconds);
        if (mustGetUp) doll.BreakCurrentTaker();
        if (use.TakesOff is { } worn) doll.SkinsController.RemoveSkin(worn);
        After(ref animation, mustGetUp ? GettingUp : way, () => Move(item));
        if (use.Sound != "") After(ref sound, way + use.SoundDelay, () => playing = AudioController.PlaySound(use.Sound, loop: true));
    }

    void Move(Activity item)
    {
        if (((item as ItemActivity)?.Controls ?? item as StationaryActivity) is { } device)
            doll.MovementController.Rotate(device.Node.WorldPosition);
        var animations = doll.AnimationController.Animations;
        // Read again here, since the doll may have got up during the wait.
        var isSeated = doll.CurrentPosition == PersonagePosition.SIT && use.Seated != null;
        doll.AnimationController.SetPropsAnimation((isSeated ? use.Seated! : use.Standing)(animations));
        doll.PropsController.SetProps(use.Prop ?? item.ActivityType, item.ID);
        if (item is ItemActivity { HeldColor: { } color }) doll.PropsController.RecolorTakerSlot(item.ActivityType, color);
    }

    /// <summary>
    /// With 0 seconds, the action runs at once and the routine stays unset.
    /// </summary>
    void After(ref Routine? routine, float seconds, Action action)
    {
        if (seconds == 0) action();
        else routine = doll.ActivitiesCoroutineRunner.Run(Wait());

        IEnumerator Wait()
        {
            yield return Engine.Routines.Wait.Seconds(seconds);
            action();
        }
    }

    public void StopPlay()
    {
        animation?.Stop();
        // Otherwise a sound still waiting for its delay would begin after the stop.
        sound?.Stop();
        playing?.Stop();
        (animation, sound, playing) = (null, null, null);
    }
}
