using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Pool.Water;

/// <summary>A doll comes out of the water with a hop over the edge, and stands in front of the pool.</summary>
public sealed class LeavePoolState(PersonageController doll) : ITakerState
{
    const float Height = 1.6f, Seconds = 0.6f;

    public void Play(ActivityTaker place)
    {
        doll.StartLifeTimer();
        doll.ActivityComponent.ResetParent();
        // the doll was lifted out, or is still on the slide
        if (doll.ActivityComponent.isThisObject || place is not SwimPlace { NearActivityPosition: { } edge }) return;
        var body = doll.MovementController.SkeletalBody;
        var from = body.WorldPosition;
        doll.MovementController.SetOnPosition(edge.WorldPosition);
        doll.StandIdle();
        body.KillTweens();
        body.WorldPosition = from;
        body.JumpTo(Vector2.Zero, Height, 1, Seconds);
    }

    public void StopPlay() { }
}
