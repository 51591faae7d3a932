/*
 * Play clears away what the doll was doing and starts Work, which walks her to the nearest point
 * by the tree, lifts her body onto the step and starts the animation. From then on the animation's
 * events drive particles and sounds through HandleAnimEvent and Flow. StopPlay ends it at whatever
 * stage it is; item, set from Play until then, marks the activity as going on.
 */
using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Workshops.Bonsai;

/// <summary>A doll carries water, spray or soil to the little tree, steps up and uses it there.</summary>
/// <param name="animation">The animation's events tell when something flows.</param>
public sealed class BonsaiItemActivityState(PersonageController doll, string animation) : IActivityState
{
    const float StepSeconds = 0.25f;

    static readonly Color insecticide = new(0.48f, 1, 0.67f), water = new(0.23f, 0.94f, 1);

    /// <summary>
    /// Set only while the doll walks and steps up; the animation afterwards runs without it.
    /// </summary>
    Routine? work;
    Activity? item;
    PlayingSound? flowing;

    Node Body => doll.MovementController.SkeletalBody;

    public void Play(Activity activity)
    {
        item = activity;
        if (doll.IsOnTaker) doll.ForceBreakCurrentTaker();
        doll.ShowShine(false);
        doll.ParticleController.StopPlayAllParticles();
        doll.WishesController.HideWishCloud();
        work = doll.ActivitiesCoroutineRunner.Run(Work());
    }

    IEnumerator Work()
    {
        var place = ClosestPosition(doll.Node.WorldPosition);
        var way = doll.MovementController.StartMovingTo(place);
        doll.AnimationController.SetPropsAnimation(["carry"]);
        doll.PropsController.SetProps(item!.ActivityType, item.ID);
        // StartMovingTo gives the length of the walk in seconds, and the step up must not begin
        // sooner.
        yield return Wait.Seconds(way);
        // Lifts only the skeletal body; the doll's node stays on the floor, and StopPlay brings
        // the body back to zero.
        Body.MoveLocalTo(new(0, Floor4GameplayIndents.StepHeight), StepSeconds).With(Ease.OutBack);
        doll.MovementController.Rotate(Floor4GameplayIndents.BonsaiWorldPosition);
        yield return Wait.Seconds(StepSeconds);
        // Listens only from here on, so events during the walk start no particles or sounds.
        doll.AnimationController.OnAnimEvent += HandleAnimEvent;
        doll.AnimationController.SetPropsAnimation([animation]);
        doll.ProcessWishedActivity(doll.AnimationController.GetAnimationDuration(animation));
        doll.CompleteIndicator.Node.Y += Floor4GameplayIndents.StepHeight; // goes up with the doll, or it would lie on her forehead
        work = null;
    }

    /// <summary>
    /// Squared distances give the same order as real ones: from (0, 0), the point (3, 4) with 25
    /// wins over (6, 0) with 36. On a tie the earlier point wins.
    /// </summary>
    public static Vector2 ClosestPosition(Vector2 from) =>
        Floor4GameplayIndents.CharacterMovePoints.MinBy(point => Vector2.DistanceSquared(from, point));

    void HandleAnimEvent(string name)
    {
        var effects = doll.ParticleController;
        switch (name)
        {
            case "spray_start":
                effects.SetSprayParticleColor(item!.ID == 1 ? water : insecticide).PlaySprayParticle();
                Flow(Floor4SoundData.Sounds.SprayBonsaiSound);
                break;
            case "spray_end": effects.StopPlayAllParticles(); break;
            // Both ends share a case: "bag_end" makes the comparison false, which switches the
            // particles off and passes null to Flow.
            case "bag_start" or "bag_end":
                effects.PlaySoilBagFillParticle(name == "bag_start");
                Flow(name == "bag_start" ? Floor4SoundData.Sounds.SoilFillSound : null);
                break;
            case "watering_start" or "watering_end":
                effects.PlayWateringCanParticle(name == "watering_start");
                Flow(name == "watering_start" ? Floor4SoundData.Sounds.WateringBonsaiSound : null);
                break;
        }
    }

    /// <summary>
    /// Keeps at most one sound going: the one before is stopped first, and null starts no other.
    /// </summary>
    void Flow(SoundData? sound)
    {
        flowing?.Stop(0.25f);
        flowing = sound == null ? null : AudioLauncher.PlaySound(sound);
    }

    public void StopPlay()
    {
        // Makes a second call, or one before Play, do nothing.
        if (item == null) return;
        item = null;
        work?.Stop();
        work = null;
        Flow(null);
        doll.AnimationController.OnAnimEvent -= HandleAnimEvent;
        doll.ParticleController.StopPlayAllParticles();
        // An unfinished step up would otherwise pull against the way down.
        Body.KillTweens();
        Body.MoveLocalTo(Vector2.Zero, StepSeconds);
        doll.ShowShine(true);
    }
}
