using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub;

namespace Game.Reception.Activities;

/// <summary>A place on a floor that takes a doll or a thing, and gives it back.</summary>
public class ActivityTaker : Component, IDropHitPriority
{
    /// <summary>Of several places under a dropped thing, the highest one takes it; 2 refuses everything.</summary>
    public int HitIndexDrop { get; set; }

    /// <summary>Above the feet of a guest.</summary>
    const float Lap = 1.2f;

    /// <summary>Where the middle of that thing or doll would be. None: wherever the finger lets go of it.</summary>
    public virtual Vector2? HeartFor(Activity guest)
    {
        var area = Node.Require<Collider>().Bounds;
        var place = InActivityPosition?.WorldPosition ?? new(area.Clamp(guest.Outline.Center).X, Node.WorldPosition.Y);
        return place + new Vector2(0, guest.ActivityType == ActivityType.PERSONAGE ? Lap : 0);
    }

    /// <summary>The same for one thing.</summary>
    public virtual int DropIndexFor(Activity target) => HitIndexDrop;

    public TakerType TakerType { get; init; }

    /// <summary>Nobody wishes for places of a cabinet that is closed.</summary>
    public CabinetType CabinetType { get; init; }

    public WishTakerType WishTakerType { get; init; }

    public ActivityType[] activitiesTypes { get; init; } = [ActivityType.PERSONAGE];

    /// <summary>Of these kinds there is room for one, until it leaves. Others make room for the next.</summary>
    public ActivityType[] activitiesNotReplacable { get; init; } = [ActivityType.PERSONAGE];

    /// <summary>Where the guest is. None: it stays where it was dropped.</summary>
    public Node? InActivityPosition { get; set; }

    /// <summary>Where a doll stands before it gets on, and after it got off.</summary>
    public Node? NearActivityPosition { get; set; }

    /// <summary>Where a doll looks.</summary>
    public bool IsToRightRoation { get; init; } = true;

    /// <summary>Dolls may wish for it, and take it by themselves.</summary>
    public bool IsForAvatarUsed { get; init; } = true;

    /// <summary>A doll goes on here after its wish was met, or after it has used a thing.</summary>
    public bool KeepsDolls { get; init; }

    /// <summary>What dolls do on this very place, instead of what they do on all of its kind.</summary>
    public string[]? Animation { get; init; }

    /// <summary>At the place of a cabinet: where the view goes, and half the height that it then shows.</summary>
    public (Vector2 Place, float Size)? CameraFocus { get; init; }

    public Activity? CurrentActivity { get; protected set; }

    public bool isOccuped => CurrentActivity is { } guest && IsNotReplacableActivity(guest);

    public bool IsNotReplacableActivity(Activity? target) => target != null && activitiesNotReplacable.Contains(target.ActivityType);

    /// <summary>It takes things of this kind, and has room.</summary>
    public virtual bool IsCanBeStanded(Activity target) =>
        activitiesTypes.Contains(target.ActivityType) && !(isOccuped && IsNotReplacableActivity(target));

    /// <summary>This place, or the nearest free one of the same furniture.</summary>
    public ActivityTaker? RoomFor(Activity guest) => IsCanBeStanded(guest) ? this
        : !isOccuped || InActivityPosition == null ? null
        : Node.Parent?.Children.Select(node => node.Get<ActivityTaker>()).OfType<ActivityTaker>().Where(place => place.IsCanBeStanded(guest))
            .MinBy(place => Vector2.Distance(place.Node.WorldPosition, Node.WorldPosition));

    /// <summary>Asked last, of the place on which the thing was dropped.</summary>
    public virtual bool IsCanUsed(Activity target) => true;

    /// <summary>Takes the thing or the doll. What was there before makes room.</summary>
    public virtual void SetActivity(Activity target)
    {
        if (isOccuped && IsNotReplacableActivity(target)) return;
        BreakAction(CurrentActivity);
        SetActivityPosition(target.ActivityType);
        if (!IsNotReplacableActivity(target)) GetCurrentActivityFromPosition()?.BreakAction(this);
        CurrentActivity = target;
        target.Action(this);
        Action(target);
    }

    /// <summary>Someone or something was put here.</summary>
    public virtual void Action(Activity target) { }

    /// <summary>Lets the guest go. One that has left already leaves only once.</summary>
    public void BreakAction(Activity? target)
    {
        target ??= CurrentActivity;
        if (target == null || target != CurrentActivity) return;
        CurrentActivity = null;
        target.BreakAction(this);
        Left(target);
    }

    /// <summary>A guest has left.</summary>
    protected virtual void Left(Activity target) { }

    public virtual void ResetActivity(Activity? target) => BreakAction(target);

    /// <summary>The first thing that lies here; dolls don't count.</summary>
    public virtual Activity? GetCurrentActivityFromPosition() =>
        InActivityPosition?.Children.Select(child => child.Get<Activity>())
            .FirstOrDefault(thing => thing is { ActivityType: not ActivityType.PERSONAGE });

    /// <summary>Chooses where a thing of that kind goes.</summary>
    protected virtual void SetActivityPosition(ActivityType type) { }

    /// <summary>Something was dropped here and refused.</summary>
    public virtual void MoveFromTaker() { }
}
