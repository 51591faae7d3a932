using Game.Reception.Activities;

namespace Game.Reception.Hub;

/// <summary>Answers to a tap on the padlock itself: the lock needs its key first, and the narrator may say so.</summary>
public sealed class ElevatorLockActivity : StationaryActivity
{
    const string Explanation = "narrator-24";

    public ElevatorLockActivity() => IsForAvatarUsed = false;

    public override void Action(ActivityTaker? taker)
    {
        Node.Require<ElevatorLock>().Rattle();
        if (FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_fix) && !AudioController.IsSoundPlaying(Explanation))
            AudioController.PlayVoice(Explanation);
    }

    public override void BreakAction(ActivityTaker? taker) => Action(taker);
}
