using Game.Reception.Hub;

namespace Game.Reception.Activities;

/// <summary>Something fixed that answers to taps: on, off, on.</summary>
public class StationaryActivity : Activity, ITapIndexPrioryty.IPointerClickHandler
{
    public static event Action<Activity>? tapOn;

    public int HitIndexTap { get; init; }

    /// <summary>It is switched on.</summary>
    public bool isActive { get; protected set; }

    protected override void OnEnable() => HitChecker.endTap += OnTouchUp;

    protected override void OnDisable() => HitChecker.endTap -= OnTouchUp;

    void OnTouchUp()
    {
        if (ScriptsController.Instance?.hitChecker.targetToTap != this) return;
        Toggle();
        tapOn?.Invoke(this);
    }

    /// <summary>Switches it on or off, as a tap does.</summary>
    public void Toggle()
    {
        isActive = !isActive;
        if (isActive) Action(null);
        else BreakAction(null);
    }

    /// <summary>Switched on.</summary>
    public override void Action(ActivityTaker? taker) { }

    /// <summary>Switched off.</summary>
    public override void BreakAction(ActivityTaker? taker) { }
}
