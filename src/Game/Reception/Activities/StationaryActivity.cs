using Game.Reception.Hub;

namespace Game.Reception.Activities;

/// <summary>A fixed thing that answers to taps: on, off, on.</summary>
public class StationaryActivity : Activity, ITapIndexPrioryty.IPointerClickHandler
{
    public static event Action<Activity>? tapOn;

    public virtual int HitIndexTap { get; init; }

    /// <summary>True while the thing is switched on.</summary>
    public bool isActive { get; protected set; }

    protected override void OnEnable() => HitChecker.endTap += OnTouchUp;

    protected override void OnDisable() => HitChecker.endTap -= OnTouchUp;

    void OnTouchUp()
    {
        if (ScriptsController.Instance?.hitChecker.targetToTap == this) Tap();
    }

    /// <summary>Does what a tap does: switches the thing on or off, which may be somebody's wish.</summary>
    public void Tap()
    {
        Toggle();
        tapOn?.Invoke(this);
    }

    /// <summary>Switches the thing on or off.</summary>
    public void Toggle()
    {
        isActive = !isActive;
        if (isActive) Action(null);
        else BreakAction(null);
    }

    /// <summary>Called when the thing was switched on.</summary>
    public override void Action(ActivityTaker? taker) { }

    /// <summary>Called when the thing was switched off.</summary>
    public override void BreakAction(ActivityTaker? taker) { }
}
