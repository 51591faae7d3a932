using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Roof.Items;

/// <summary>A doll walks a few steps with the bubble gun and shoots bubbles into the air.</summary>
public sealed class BubblePistolActivityState(PersonageController doll) : IActivityState
{
    const string Shot = "water_pistol";
    const float Mix = 0.5f;

    /// <summary>The longest way to where the doll shoots, in units, so that it stays in view wherever the gun was brought.</summary>
    const float Way = 4;

    Routine? use;

    public void Play(Activity item)
    {
        if (doll.IsOnTaker) doll.ForceBreakCurrentTaker(); // who still steps off would slide along without steps
        doll.AnimationController.OnAnimEvent += HandleAnimEvent;
        use = doll.ActivitiesCoroutineRunner.Run(MoveAction((MoveActionActivity)item));
    }

    IEnumerator MoveAction(MoveActionActivity gun)
    {
        var data = gun.AnimationData;
        var (x, post) = (doll.Node.WorldPosition.X, data.GetBorderedMovePost());
        post.X = Math.Clamp(post.X, x - Way, x + Way);
        post = ScriptsController.Instance?.freePlaces?.Nearest(post, doll.Node, RoofLayout.Hall.OnFloor) ?? post;
        var way = doll.MovementController.StartMovingTo(post);
        doll.AnimationController.SetPropsAnimation(data.MoveAnimation, Mix);
        doll.PropsController.SetProps(gun.ActivityType, gun.ID);
        doll.ProcessWishedActivity(way + doll.AnimationController.GetAnimationDuration(data.ActionAnimation[0]));
        yield return Wait.Seconds(way);
        doll.AnimationController.SetPropsAnimation([Chance.Pick(data.ActionAnimation)]);
    }

    void HandleAnimEvent(string moment)
    {
        if (moment != Shot) return;
        RoofSoundService.Instance?.BubbleGunShotSoundPlay();
        doll.ParticleController.PlayBubbleGunParticle();
    }

    public void StopPlay()
    {
        if (use == null) return;
        use.Stop();
        use = null;
        doll.AnimationController.OnAnimEvent -= HandleAnimEvent;
        doll.ParticleController.StopPlayAllParticles();
        doll.PropsController.RemoveProps();
        doll.MovementController.StopPointMoving();
    }
}
