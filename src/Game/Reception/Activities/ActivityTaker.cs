using Game.Reception.Hub;

namespace Game.Reception.Activities;

/// <summary>A place on a floor that takes a doll or a thing, and gives it back.</summary>
public class ActivityTaker : Component, IDropHitPriority
{
    /// <summary>The height of a guest's middle above its feet.</summary>
    const float Lap = 1.2f;

    /// <summary>
    /// The place's priority for dropped things. Of several places below a thing, the highest one takes it; 2 refuses everything.
    /// </summary>
    public int HitIndexDrop { get; set; }

    public TakerType TakerType { get; init; }

    /// <summary>The cabinet to which the place belongs. Nobody wishes for places of a closed one.</summary>
    public CabinetType CabinetType { get; init; }

    public WishTakerType WishTakerType { get; init; }

    public ActivityType[] activitiesTypes { get; set; } = [ActivityType.PERSONAGE];

    /// <summary>The kinds of guests of which there is room for one, until it leaves. Other guests make room for the next.</summary>
    public ActivityType[] activitiesNotReplacable { get; init; } = [ActivityType.PERSONAGE];

    /// <summary>The node at which a guest is; null if it stays where it was dropped.</summary>
    public Node? InActivityPosition { get; set; }

    /// <summary>The node at which a doll stands before it gets on, and after it got off.</summary>
    public Node? NearActivityPosition { get; set; }

    /// <summary>True if a doll on the place looks to the right.</summary>
    public bool IsToRightRoation { get; init; } = true;

    /// <summary>True if dolls may wish for the place, and take it by themselves.</summary>
    public bool IsForAvatarUsed { get; init; } = true;

    /// <summary>True if a doll stays here after its wish was met, or after it has used a thing.</summary>
    public bool KeepsDolls { get; init; }

    /// <summary>The animations of dolls on this place; null for those of all places of its kind.</summary>
    public string[]? Animation { get; init; }

    /// <summary>For the place of a cabinet: the point to which the view goes, and half the height that it then shows.</summary>
    public (Vector2 Place, float Size)? CameraFocus { get; init; }

    public Activity? CurrentActivity { get; protected set; }

    public bool isOccuped => CurrentActivity is { } guest && IsNotReplacableActivity(guest);

    /// <summary>The point where the middle of a guest would be; null if that is wherever the finger lets go of it.</summary>
    public virtual Vector2? HeartFor(Activity guest)
    {
        var area = Node.Require<Collider>().Bounds;
        var place = InActivityPosition?.WorldPosition ?? new(area.Clamp(guest.Outline.Center).X, Node.WorldPosition.Y);
        return place + new Vector2(0, guest.ActivityType == ActivityType.PERSONAGE ? Lap : 0);
    }

    /// <summary>The place's priority for a certain thing.</summary>
    public virtual int DropIndexFor(Activity target) => HitIndexDrop;

    public bool IsNotReplacableActivity(Activity? target) => target != null && activitiesNotReplacable.Contains(target.ActivityType);

    /// <summary>True if the place takes things of this kind, and has room.</summary>
    public virtual bool IsCanBeStanded(Activity target) =>
        activitiesTypes.Contains(target.ActivityType) && HasRoomFor(target);

    /// <summary>A guest that is still on its way here doesn't keep the place from others.</summary>
    bool HasRoomFor(Activity target) => !isOccuped || !IsNotReplacableActivity(target) || CurrentActivity!.IsOnItsWay;

    /// <summary>This place, or the nearest free one of the same furniture; null if there is none.</summary>
    public ActivityTaker? RoomFor(Activity guest) => IsCanBeStanded(guest) ? this
        : !isOccuped || InActivityPosition == null ? null
        : Node.Parent?.Children.Select(node => node.Get<ActivityTaker>()).OfType<ActivityTaker>()
            .Where(place => place.IsCanBeStanded(guest)).MinBy(place => Vector2.Distance(place.Node.WorldPosition, Node.WorldPosition));

    /// <summary>
    /// False to refuse a guest for which there is room. Asked last, and only of the place on which the guest was dropped.
    /// </summary>
    public virtual bool IsCanUsed(Activity target) => true;

    /// <summary>Takes a thing or a doll. The guest that was here before makes room.</summary>
    public virtual void SetActivity(Activity target)
    {
        if (!HasRoomFor(target)) return;
        if (CurrentActivity is { IsOnItsWay: true } guest && guest != target) guest.TurnBack();
        BreakAction(CurrentActivity);
        SetActivityPosition(target.ActivityType);
        if (!IsNotReplacableActivity(target)) GetCurrentActivityFromPosition()?.BreakAction(this);
        CurrentActivity = target;
        target.Action(this);
        Action(target);
    }

    /// <summary>Called when a guest was put here.</summary>
    public virtual void Action(Activity target) { }

    /// <summary>Lets the guest go; does nothing for one that has left already.</summary>
    public void BreakAction(Activity? target)
    {
        target ??= CurrentActivity;
        if (target == null || target != CurrentActivity) return;
        CurrentActivity = null;
        target.BreakAction(this);
        Left(target);
    }

    /// <summary>Called when a guest has left.</summary>
    protected virtual void Left(Activity target) { }

    public virtual void ResetActivity(Activity? target) => BreakAction(target);

    /// <summary>The first thing that lies here; dolls don't count.</summary>
    public virtual Activity? GetCurrentActivityFromPosition() =>
        InActivityPosition?.Children.Select(child => child.Get<Activity>())
            .FirstOrDefault(thing => thing is { ActivityType: not ActivityType.PERSONAGE });

    /// <summary>Chooses the node for a thing of this kind.</summary>
    protected virtual void SetActivityPosition(ActivityType type) { }

    /// <summary>Called when something was dropped here and refused.</summary>
    public virtual void MoveFromTaker() { }
}
