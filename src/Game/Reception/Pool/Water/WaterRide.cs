using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Pool.Water;

/// <summary>A way into the water that is fun: a doll gets on, and down it goes.</summary>
sealed class WaterRide : Place
{
    Routine? ride;

    public required PoolWater Water { get; init; }

    /// <summary>The points of the ride, in the world.</summary>
    public required Vector2[] Way { get; init; }
    public required float Seconds { get; init; }

    /// <summary>The seconds until the doll dares to go.</summary>
    public required float Daring { get; init; }
    public required string RidingAnimation { get; init; }

    /// <summary>The board, which bends when a doll jumps from it; null for a slide.</summary>
    public Node? Board { get; init; }

    /// <summary>Further points where a doll may be let go, because a slide is more than its top.</summary>
    public Vector2[] Middle { get; init; } = [];

    public override Vector2? HeartFor(Activity guest) =>
        Middle.Append(base.HeartFor(guest)!.Value).MinBy(point => Vector2.Distance(point, HitChecker.Finger));

    /// <summary>Lets dolls on only while there is room in the water.</summary>
    public override bool IsCanBeStanded(Activity target) => base.IsCanBeStanded(target) && Water.FindRoom(Way[^1]) != null;

    public override void Action(Activity target)
    {
        base.Action(target);
        if (target.Node.Get<PersonageController>() is { } doll) ride = Run(Ride(doll));
    }

    protected override void Left(Activity target)
    {
        base.Left(target);
        ride?.Stop();
        InActivityPosition!.KillTweens();
    }

    IEnumerator Ride(PersonageController doll)
    {
        yield return Wait.Seconds(Daring);
        doll.AnimationController.SetPropsAnimation([RidingAnimation]);
        Board?.PunchRotation(4, 0.9f, 4);
        AudioController.PlaySound("sfx_whoosh");
        yield return InActivityPosition!.MoveAlong(Way, Seconds).With(Ease.InQuad);
        ride = null;
        var room = Water.FindRoom(Way[^1]);
        BreakAction(doll.ActivityComponent);
        InActivityPosition!.Position = default;
        if (room != null) room.SetActivity(doll.ActivityComponent);
        else doll.ActivityComponent.MoveFromTaker();
    }
}
