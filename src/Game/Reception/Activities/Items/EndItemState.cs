/*
 * Takes a thing out of a doll's hands; after a carried one it also revives the wish and, unless
 * the doll is on a place or dragged, sends it walking.
 */
using Game.Reception.Dolls;

namespace Game.Reception.Activities.Items;

/// <summary>A thing is taken away from a doll.</summary>
public sealed class EndItemState(PersonageController doll, ItemUse? use) : IActivityState
{
    public void Play(Activity item)
    {
        doll.PropsController.RemoveProps();
        if (use?.TakesOff != null) doll.SkinsController.Init();
        if (use is not { IsCarried: true }) return;
        // CarryItemState has set a delayed break, which could otherwise still strike after the
        // thing is gone.
        doll.StopDelayBreakActivityCoroutine();
        var wishes = doll.WishesController;
        if (!wishes.IsHasNoWish) wishes.StartResetWish(); // the wish has waited meanwhile
        if (doll.IsOnTaker || doll.IsOnDraging) return;
        doll.KillAllMovements();
        doll.EnableMainCollider(true);
        if (wishes.IsHasNoWish) wishes.StartRestartWish(true);
        doll.ActivateMoving(Chance.Range(2, 5));
    }

    public void StopPlay() { }
}
