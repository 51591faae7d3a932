using Game.Reception.Hub;

namespace Game.Reception.Activities;

/// <summary>A thing that the player drags to a place or to a doll. Dropped elsewhere, it goes back to where it was.</summary>
public abstract class MovableActivity : Activity, IDragHitPriority
{
    /// <summary>Raised when the player started to drag any thing, or dropped it.</summary>
    public static event Action<Activity>? startDrag, endDrag;

    public event Action? OnMoveStart, OnMoveEnd;

    /// <summary>Raised when this doll was dropped.</summary>
    public event Action<Activity>? onEndDrag;

    /// <summary>
    /// The thing's priority for fingers. Of several things below a finger, the highest one is picked up; 2 blocks dragging.
    /// </summary>
    public int HitIndexDrag { get; set; }

    /// <summary>The place that the thing is on.</summary>
    public ActivityTaker? currentTaker { get; set; }

    public virtual bool isStandedOnTaker { get; set; }

    /// <summary>The node below which the thing hangs while it is at rest.</summary>
    protected Node? startParent { get; set; }

    /// <summary>True for a thing that only a pull means; a tap then means what lies below it.</summary>
    public virtual bool LetsTapsThrough => false;

    /// <summary>The distance beside the thing, in units, at which a finger still means it.</summary>
    public virtual float Slack => 0.25f;

    /// <summary>The same for a finger that moves flat, as if to pull the floor along.</summary>
    public virtual float SlackAside => Slack;

    /// <summary>The distance of a finger from the thing, in units.</summary>
    public virtual float DistanceFrom(Vector2 finger) =>
        Collider is { Enabled: true, Bounds: var area } ? Vector2.Distance(finger, area.Clamp(finger)) : float.PositiveInfinity;

    /// <summary>True for a thing for which a player mostly reaches.</summary>
    public virtual bool IsSought => false;

    /// <summary>The point where the thing's middle was a moment ago.</summary>
    public virtual Vector2 SeenMiddle => Collider!.Bounds.Center;

    /// <summary>True if the thing was where the finger is now, or close by, a moment ago.</summary>
    public virtual bool WasSeenAt(Vector2 finger) => DistanceFrom(finger) < Slack;

    protected override void OnEnable()
    {
        HitChecker.startDrag += Press;
        HitChecker.drag += Hold;
        HitChecker.endTap += LetGo;
    }

    protected override void OnDisable()
    {
        HitChecker.startDrag -= Press;
        HitChecker.drag -= Hold;
        HitChecker.endTap -= LetGo;
        isThisObject = false;
    }

    void Press()
    {
        if (ScriptsController.Instance?.hitChecker.targetToDrag != this) return;
        isThisObject = true;
        PickUp();
    }

    void Hold()
    {
        if (isThisObject) Follow();
    }

    void LetGo()
    {
        if (!isThisObject) return;
        isThisObject = false;
        Drop();
    }

    /// <summary>Called when the player has taken this thing.</summary>
    protected abstract void PickUp();

    /// <summary>Called in each frame while the thing is held.</summary>
    protected abstract void Follow();

    protected abstract void Drop();

    protected void RaiseStartDrag() => startDrag?.Invoke(this);

    protected void RaiseEndDrag() => endDrag?.Invoke(this);

    protected void RaiseOnEndDrag() => onEndDrag?.Invoke(this);

    protected void InvokeStartActivity() => OnMoveStart?.Invoke();

    protected void InvokeEndActivity() => OnMoveEnd?.Invoke();

    public override void Action(ActivityTaker? taker) { }

    public override void BreakAction(ActivityTaker? taker) { }
}
