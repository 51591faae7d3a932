/*
 * Runs a doll's stay at one place in the water. Action remembers the doll, hides its shadow and
 * starts the Swim routine, which splashes and then moves the doll along its lane. Left undoes all
 * this, so swimmer and swimming belong to the present guest.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;

namespace Game.Reception.Pool.Water;

/// <summary>A place in the water: who comes in makes a splash.</summary>
sealed class SwimPlace : Place
{
    const float Pace = 0.55f;

    Routine? swimming;
    PersonageController? swimmer;

    public required PoolWater Water { get; init; }

    /// <summary>The distance to each end for a doll that swims to and fro; 0 for one that stays.</summary>
    public float Lane { get; init; }

    public override bool IsCanBeStanded(Activity target) => base.IsCanBeStanded(target) && !Water.IsLiftedOut(target);

    public override void Action(Activity target)
    {
        base.Action(target);
        if (target.Node.Get<PersonageController>() is not { } doll) return;
        swimmer = doll;
        doll.Shadow.Show(false);
        doll.AnimationController.OnAnimEvent += Hear;
        swimming = Run(Swim(doll));
    }

    protected override void Left(Activity target)
    {
        base.Left(target);
        swimming?.Stop();
        if (swimmer != null) swimmer.AnimationController.OnAnimEvent -= Hear;
        swimmer?.Shadow.Show(true);
        swimmer = null;
        // Stopping the routine does not end a move already under way, so that is ended here.
        InActivityPosition!.KillTweens();
        Water.Splash(Node.WorldPosition, 0.5f);
    }

    IEnumerator Swim(PersonageController doll)
    {
        yield return null;
        yield return Wait.Until(() => doll.MovementController.SkeletalBody.Y < 0.3f); // the doll still falls
        Water.Splash(Node.WorldPosition);
        var on = InActivityPosition!;
        // With a Lane of 0.7 the first stretch from the middle takes 0.7 / 0.55 = 1.27 seconds,
        // each later one 1.4 / 0.55 = 2.55. Measuring from on.X keeps the pace even if the last
        // guest left off-centre. A Lane of 0 skips the loop.
        for (var side = 1; Lane > 0; side = -side)
        {
            doll.MovementController.Rotate(side > 0);
            yield return on.MoveLocalTo(new(side * Lane, on.Y), MathF.Abs(side * Lane - on.X) / Pace).With(Ease.InOutSine);
        }
    }

    void Hear(string moment)
    {
        // Takes x from the swimmer but y from the place, so the ripple stays on the water line.
        if (moment == "splash" && swimmer != null) Water.Ripple(swimmer.Node.WorldPosition with { Y = Node.WorldPosition.Y });
    }
}
