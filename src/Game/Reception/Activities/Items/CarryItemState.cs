using Game.Reception.Dolls;

namespace Game.Reception.Activities.Items;

/// <summary>A doll holds a thing for a while. The doll can be picked up with it.</summary>
public sealed class CarryItemState(PersonageController doll, ItemUse use) : IActivityState
{
    public void Play(Activity item)
    {
        doll.EnableMainCollider(true);
        doll.AnimationController.SetIdleAnimation(doll.CurrentPosition, true, false);
        doll.GoOnWithTaker();
        doll.DelayBreakCurrentActivity(use.Seconds);
    }

    public void StopPlay() { }
}
