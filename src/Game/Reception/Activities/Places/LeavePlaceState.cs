/*
 * Takes back what the stay did to the doll: the life timer starts again, shoes return and the prop
 * goes, as far as the kind had asked for them. The kind's Leaving then picks the movement.
 */
using Game.Reception.Dolls;

namespace Game.Reception.Activities.Places;

/// <summary>A doll gets off a place.</summary>
public sealed class LeavePlaceState(PersonageController doll, PlaceKind? kind) : ITakerState
{
    public void Play(ActivityTaker place)
    {
        doll.StartLifeTimer(); // some places had stopped the life time
        if (kind is { TakesShoesOff: true }) doll.PropsController.ShowAttachments(ItemType.Shoes, true);
        if (kind is { HasProp: true }) doll.PropsController.RemoveProps();
        // A null kind ends in the default branch like WalksOn, where the doll is only freed from
        // its parent.
        switch (kind?.Leaving)
        {
            case Leaving.GetsUp: doll.ActivityComponent.GoEndSit(place); break;
            case Leaving.StepsOff: doll.ActivityComponent.GoEndStand(place); break;
            default: doll.ActivityComponent.ResetParent(); break;
        }
    }

    public void StopPlay() { }
}
