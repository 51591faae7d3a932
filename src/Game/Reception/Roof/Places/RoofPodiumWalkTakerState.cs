/*
 * Keeps a doll walking to random points of the stage's box, with a random pose at each. Play
 * readies the doll, settles its wish if it wished for this place, and remembers the stage. Resume
 * starts the loop from what was remembered, so a walk ended by StopPlay can go on without settling
 * the wish again.
 */
using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Roof.Places;

/// <summary>A doll walks the stage like a model and strikes poses.</summary>
public sealed class RoofPodiumWalkTakerState(PersonageController doll) : ITakerState
{
    const float WishSeconds = 8, Mix = 0.5f;

    Routine? walk;

    MoveActionAnimationData? stage;

    public void Play(ActivityTaker place)
    {
        if (walk is { IsOver: false }) return;
        doll.ActivityComponent.GoStand();
        doll.ShowShine(false);
        if (doll.WishesController.IsItWishedTaker(place))
        {
            ExclamationPlayer.PlayActivitySuccessSound(doll.VoiceSpeed);
            doll.WishesController.HideWishCloud();
            doll.WishesController.StartRestartWish(false);
            doll.StartFillCompleteIndicator(WishSeconds);
        }
        // Only a MoveActionTaker carries the box and the animations; any other place fails at this
        // cast.
        stage = ((MoveActionTaker)place).AnimationData;
        Resume();
    }

    public void Resume()
    {
        if (walk is { IsOver: false } || stage is not { } data) return;
        walk = doll.ActivitiesCoroutineRunner.Run(LoopedMoveAction(data));
    }

    IEnumerator LoopedMoveAction(MoveActionAnimationData data)
    {
        while (true)
        {
            var place = doll.Node.WorldPosition;
            // Only the height is forced into the box, at once: between -3 and -2, a doll at -1 is
            // set to -2. Its x is left to the walk.
            doll.Node.WorldPosition = place with { Y = Math.Clamp(place.Y, data.LeftBottomPoint.Y, data.RightTopPoint.Y) };
            var seconds = doll.MovementController.StartMovingTo(data.GetBorderedMovePost());
            doll.AnimationController.SetPropsAnimation(data.MoveAnimation, Mix);
            yield return Wait.Seconds(seconds);
            var pose = Chance.Pick(data.ActionAnimation);
            doll.AnimationController.SetPropsAnimation([pose]);
            yield return Wait.Seconds(doll.AnimationController.GetAnimationDuration(pose));
        }
    }

    /// <summary>Ends the walk only. The doll keeps what it holds, because it may just have been given something.</summary>
    public void StopPlay()
    {
        walk?.Stop();
        walk = null;
    }
}
