/*
 * Extends Place so that the mat's picture follows the animation events of the doll on it: pressed
 * down at "land", flat again at "feetOff".
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Places;

namespace Game.Reception.Arcade;

/// <summary>A trampoline whose mat gives whenever the doll comes down.</summary>
sealed class Trampoline(Sprite mat) : Place
{
    /// <summary>
    /// The flat picture is whatever the mat shows at construction, so the mat has to be at rest
    /// then.
    /// </summary>
    readonly Picture flat = mat.Picture!, deep = Picture.Load("floor2/trampoline-mat-down");

    PersonageAnimationController? guest;

    public override void Action(Activity target)
    {
        base.Action(target);
        guest = target.Node.GetBelow<PersonageAnimationController>();
        guest?.OnAnimEvent += Give;
    }

    protected override void Left(Activity target)
    {
        base.Left(target);
        // Unsubscribes before the guest is forgotten, and flattens the mat in case the doll leaves
        // between landing and taking off.
        guest?.OnAnimEvent -= Give;
        guest = null;
        mat.Picture = flat;
    }

    void Give(string moment)
    {
        if (moment is "land" or "feetOff") mat.Picture = moment == "land" ? deep : flat;
    }
}
