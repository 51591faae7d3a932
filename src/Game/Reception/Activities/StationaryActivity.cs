using Game.Reception.Hub;

namespace Game.Reception.Activities;

/// <summary>Something fixed that answers to taps: on, off, on.</summary>
public class StationaryActivity : Activity, ITapIndexPrioryty.IPointerClickHandler
{
    public int HitIndexTap { get; init; }

    /// <summary>It is switched on.</summary>
    public bool isActive { get; protected set; }

    public override void Action(ActivityTaker? taker) { }

    public override void BreakAction(ActivityTaker? taker) { }
}
