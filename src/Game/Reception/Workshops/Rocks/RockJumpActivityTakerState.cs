/*
 * Runs one doll's way over the stones as a routine. Play reads the path from the place and starts
 * JumpingByPath, which hops to the start, over each stone and ends in JumpOff. Come cuts this
 * short and goes straight to JumpOff, while StopPlay ends it without a last hop. The field jumping
 * is set as long as a routine runs, and the doll can't be touched or moved by other means until
 * JumpOff or StopPlay gives that back.
 */
using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Workshops.Rocks;

/// <summary>
/// A doll hops from stone to stone, on the left and the right leg in turn, and walks on at the other end. If the player reaches for it, it
/// leaves out the stones that are left.
/// </summary>
public sealed class RockJumpActivityTakerState(PersonageController doll) : ITakerState
{
    const float RockJumpStrength = 0.6f, JumpTime = 0.5f, JumpDelay = 0.4f, WishSeconds = 8;

    Routine? jumping;
    RockJumpActivityTaker path = null!;
    bool isWished, isLastJump;

    public void Play(ActivityTaker place)
    {
        doll.ActivityComponent.GoStand();
        path = (RockJumpActivityTaker)place;
        // Kept for the end of the path, because the wish is dealt with right here and JumpOff must
        // still know whether there was one.
        isWished = doll.WishesController.IsItWishedTaker(place);
        if (isWished)
        {
            doll.StartFillCompleteIndicator(WishSeconds);
            doll.WishesController.StartRestartWish(false);
            doll.WishesController.HideWishCloud();
        }
        doll.BreakCurrentActivity();
        doll.ShowShine(false);
        jumping = doll.ActivitiesCoroutineRunner.Run(JumpingByPath());
    }

    public bool MayCome => jumping != null;

    public void Come()
    {
        // MayCome is still true during the last hop, and a second call then would start that hop
        // again.
        if (!MayCome || isLastJump) return;
        jumping!.Stop();
        // JumpToPoint starts one tween on the node and one on the body. Both are ended before
        // JumpOff starts new ones on them.
        doll.Node.KillTweens();
        doll.MovementController.SkeletalBody.KillTweens();
        jumping = doll.ActivitiesCoroutineRunner.Run(JumpOff());
    }

    IEnumerator JumpingByPath()
    {
        EnableCharacterInteraction(false);
        yield return JumpToPoint(path.StartJumpPoint, "hop_left");
        doll.StandIdle();
        for (var i = 0; i < path.Path.Length; i++)
        {
            doll.MovementController.Rotate(path.Path[i].WorldPosition);
            yield return Wait.Seconds(JumpDelay);
            // The leg is counted from the end, so the last stone is always reached with hop_left:
            // four stones give right, left, right, left.
            yield return JumpToPoint(path.Path[i], (path.Path.Length - i) % 2 == 1 ? "hop_left" : "hop_right");
        }
        yield return JumpOff();
    }

    IEnumerator JumpOff()
    {
        isLastJump = true;
        yield return JumpToPoint(path.EndJumpPoint, "hop_left");
        EnableCharacterInteraction(true);
        // Cleared before the taker is broken off, so that a StopPlay called from there returns at
        // once and doesn't stop the routine it runs in.
        jumping = null;
        doll.ForceBreakCurrentTaker();
        doll.StandIdle();
        // Only a doll that came without this wish gets a new one, if it has none, and is set
        // moving.
        if (isWished) yield break;
        if (doll.WishesController.IsHasNoWish) doll.WishesController.StartRestartWish(true);
        doll.ActivateMoving(Chance.Range(2, 5));
    }

    /// <summary>Moves the doll's node over the sand to the next stone, while its body jumps.</summary>
    Tween JumpToPoint(Node point, string animation)
    {
        doll.MovementController.Rotate(point.WorldPosition);
        doll.AnimationController.SetPropsAnimation([animation], 0.05f);
        AudioLauncher.PlaySound(Floor4SoundData.Sounds.RockJumpSound);
        // The body jumps up and back to its own zero while the node travels, both in 0.5 seconds,
        // so they land together.
        doll.MovementController.SkeletalBody.JumpTo(Vector2.Zero, RockJumpStrength, 1, JumpTime);
        return doll.Node.MoveTo(point.WorldPosition, JumpTime).With(Ease.InSine).OnDone(() => RockJumpActivityTaker.PlayParticle(point));
    }

    void EnableCharacterInteraction(bool enable)
    {
        doll.EnableMainCollider(enable);
        doll.MovementController.IsCanMove = enable;
    }

    public void StopPlay()
    {
        if (jumping == null) return;
        jumping.Stop();
        jumping = null;
        EnableCharacterInteraction(true);
    }
}
