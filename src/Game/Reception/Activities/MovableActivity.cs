using Game.Reception.Hub;

namespace Game.Reception.Activities;

/// <summary>Something that the player drags to a place or to a doll. Dropped elsewhere it goes back to where it was.</summary>
public abstract class MovableActivity : Activity, IDragHitPriority
{
    /// <summary>The player started to drag something, or dropped it.</summary>
    public static event Action<Activity>? startDrag, endDrag;

    public event Action? OnMoveStart, OnMoveEnd;

    /// <summary>A doll was dropped.</summary>
    public event Action<Activity>? onEndDrag;

    /// <summary>Of several things under the finger, the highest one is picked up; 2 blocks dragging.</summary>
    public int HitIndexDrag { get; set; }

    /// <summary>The place that it is on.</summary>
    public ActivityTaker? currentTaker { get; set; }

    public bool isStandedOnTaker { get; set; }

    /// <summary>Where it hangs in the scene's tree while it is at rest.</summary>
    protected Node? startParent { get; set; }

    /// <summary>Only a pull means it; a tap means what lies below it.</summary>
    public virtual bool LetsTapsThrough => false;

    /// <summary>So far beside it, in units, a finger still means it.</summary>
    public virtual float Slack => 0.25f;

    /// <summary>How far beside it a finger is, in units.</summary>
    public virtual float DistanceFrom(Vector2 finger) => Collider is { Enabled: true, Bounds: var area } ? Vector2.Distance(finger, area.Clamp(finger)) : float.PositiveInfinity;

    /// <summary>It is what a player mostly reaches for.</summary>
    public virtual bool IsSought => false;

    /// <summary>Where its middle was a moment ago.</summary>
    public virtual Vector2 SeenMiddle => Collider!.Bounds.Center;

    /// <summary>A moment ago it was where the finger is now, or close by.</summary>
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

    /// <summary>The player has taken this very thing.</summary>
    protected abstract void PickUp();

    /// <summary>In each frame while it is held.</summary>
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
