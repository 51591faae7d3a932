using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Roof.Items;

/// <summary>A doll walks off with the bubble gun and shoots bubbles into the air.</summary>
public sealed class BubblePistolActivityState(PersonageController doll) : IActivityState
{
    const string Shot = "water_pistol";
    const float Mix = 0.5f;

    Routine? use;

    public void Play(Activity item)
    {
        doll.BreakCurrentTaker();
        doll.AnimationController.OnAnimEvent += HandleAnimEvent;
        use = doll.ActivitiesCoroutineRunner.Run(MoveAction((MoveActionActivity)item));
    }

    IEnumerator MoveAction(MoveActionActivity gun)
    {
        var data = gun.AnimationData;
        var way = doll.MovementController.StartMovingTo(data.GetBorderedMovePost());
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
