/*
 * Passes a tap, whether it comes as an action or as a break, on to one StateChangeConditionBase;
 * which colour follows is decided by the states built around that condition.
 */
using Game.Reception.Activities;

namespace Game.Reception.Roof;

/// <summary>The fountain: every tap brings its next colour.</summary>
public sealed class ChangeStateActivity(StateChangeConditionBase changeStatePublic) : StationaryActivity, IQuickTaps
{
    public override void Action(ActivityTaker? taker) => Change();

    public override void BreakAction(ActivityTaker? taker) => Change();

    void Change()
    {
        RoofSoundService.Instance?.FountainColorChangeSoundPlay();
        Node.PunchScale(new Vector2(0.03f, 0.05f), 0.5f, 4);
        changeStatePublic.SatisfyCondition();
    }
}
