using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Salon;
using Game.Reception.Salon.Furniture;
using Game.Reception.Seasons;

namespace Game.Reception.Hub;

/// <summary>
/// Gives every touch of the floor one meaning. At the press it finds the thing that is picked up or meant by a tap, at the release what was
/// really tapped and what lies below a dropped thing. It only raises events; each listener checks whether it is meant.
/// </summary>
public sealed partial class HitChecker : Component
{
    /// <summary>A thing with this priority keeps touches from what lies below it.</summary>
    public const int Blocker = 2;

    /// <summary>The farthest way of a finger that still taps, in units. The floor may have moved along with it.</summary>
    const float LongestTap = 0.5f;

    /// <summary>The farthest way of a finger that still rests, in units.</summary>
    const float Stillness = 0.15f;

    /// <summary>How many times as far to the side as up or down a flat pull goes.</summary>
    const float Flat = 2;

    /// <summary>The distance from the finger, in units, within which things are searched that it may have missed.</summary>
    const float FarthestMiss = 2;

    const int DragLayers = (1 << FloorLayers.Things) | (1 << FloorLayers.Soles), TapLayers = DragLayers | (1 << FloorLayers.Clouds);

    /// <summary>Raised when the finger went down. A thing that was picked up is in <see cref="targetToDrag"/>.</summary>
    public static event Action? startDrag;

    /// <summary>Raised in each frame while the finger is down.</summary>
    public static event Action? drag;

    /// <summary>Raised when the finger went down and picked nothing up.</summary>
    public static event Action? startTap;

    /// <summary>Raised when the finger went up.</summary>
    public static event Action? endTap;

    ITapIndexPrioryty.IPointerClickHandler? meant;
    MovableActivity? beside;
    bool isMissed;
    Vector2 pressed;

    /// <summary>The light that shows where a carried doll would be put.</summary>
    public PlaceLight Light => field ??= Node.Add<PlaceLight>();

    /// <summary>True if the finger has not wandered since it went down.</summary>
    public bool IsTap { get; private set; }

    public MovableActivity? targetToDrag { get; private set; }

    /// <summary>The fixed thing on which the finger went down and up; set at the release.</summary>
    public StationaryActivity? targetToTap { get; private set; }

    /// <summary>The fixed thing under the finger; set at the press.</summary>
    public StationaryActivity? toTapCompare => meant as StationaryActivity;

    public CloudController? targetCloud => meant as CloudController;
    public CoffeButton? targetCoffeButton => meant as CoffeButton;
    public MasterBallController? targetMasterBall => meant as MasterBallController;
    public EventCollectItem? eventObject => meant as EventCollectItem;
    public ElevatorTapController? targetElevator => meant as ElevatorTapController;

    /// <summary>The top-most thing that the latest look found, whatever it is.</summary>
    public Node? firstActionObject { get; private set; }

    public Vector2 startTapPosition { get; private set; }
    public Vector2 endTapPosition { get; private set; }
    public bool dragStart { get; private set; }
    public bool dragObject => targetToDrag != null;

    /// <summary>False to let no touch begin.</summary>
    public bool isActive { get; set; } = true;

    /// <summary>The finger's place in the world.</summary>
    public static Vector2 Finger => GetScreen.FindCamera().ToWorld(Pointer.Position);

    /// <summary>The place in the world where the finger went down.</summary>
    public Vector2 PressedAt => GetScreen.FindCamera().ToWorld(pressed);

    public void Activate(bool active) => isActive = active;

    protected override void OnUpdate()
    {
        IsTap &= !Pointer.HasGivenWay && Vector2.Distance(Finger, PressedAt) < LongestTap;
        if (Pointer.WentDown && isActive && !Pointer.IsOnInterface && !Pointer.HasSecond) Press();
        else if (Pointer.IsDown && dragStart && isActive && !Pointer.HasSecond) Hold();
        if (Pointer.WentUp) Release();
    }

    void Press()
    {
        (dragStart, IsTap, pressed) = (true, true, Pointer.Position);
        var touched = FindDragged(out var mayReach);
        var coming = mayReach ? FindComing() : null;
        var isPinned = firstActionObject?.Get<GamePin>() != null; // a tap means the pin, and a pull what lies behind it
        targetToDrag = coming != null || isPinned || touched is { LetsTapsThrough: true } ? null : touched;
        startDrag?.Invoke();
        Pointer.IsHolding |= dragObject;
        if (dragObject) return;
        startTapPosition = Finger;
        meant = Best<ITapIndexPrioryty.IPointerClickHandler>(Look(TapLayers), thing => thing.HitIndexTap);
        beside = coming ?? touched ?? (mayReach ? FindBeside() : null);
        isMissed = coming == null && touched == null;
        if (beside == null) startTap?.Invoke();
    }

    /// <summary>
    /// Lets a finger that went down beside a thing take it as soon as the finger moves. A finger that is lifted at once has tapped what
    /// lies there, and one that pulls flat some way beside a doll pulls the floor.
    /// </summary>
    void Hold()
    {
        if (beside != null)
        {
            var way = Finger - startTapPosition;
            if (way.Length() < Stillness || IsStillComing(beside)) return;
            if (isMissed && MathF.Abs(way.X) > Flat * MathF.Abs(way.Y) && beside.DistanceFrom(startTapPosition) > beside.SlackAside)
            {
                beside = null;
                startTap?.Invoke();
            }
            else
            {
                (targetToDrag, beside, meant) = (beside, null, null);
                Pointer.IsHolding = true;
                startDrag?.Invoke();
            }
        }
        drag?.Invoke();
    }

    static bool IsStillComing(MovableActivity thing)
    {
        if (thing is not PersonageActivity { PersonageController: { MayCome: true } doll }) return false;
        doll.Come();
        return true;
    }

    /// <summary>Finds a doll that can't be taken yet, but comes into the waiting hand.</summary>
    static MovableActivity? FindComing()
    {
        var finger = Finger;
        return ScriptsController.Instance?.floorController.GetAllDolls()
            .Find(doll => doll.MayCome && doll.ActivityComponent.IsCloseTo(finger))
            ?.ActivityComponent;
    }

    /// <param name="mayReach">False if a blocker keeps the finger from things nearby.</param>
    MovableActivity? FindDragged(out bool mayReach)
    {
        var found = Look(DragLayers);
        var best = Best<IDragHitPriority>(found, thing => thing.HitIndexDrag);
        mayReach = best is not { HitIndexDrag: Blocker };
        if (!mayReach || best is not MovableActivity thing) return null;
        var meant = AsSeen(Nearest(found, thing), found.Owners<MovableActivity>());
        return meant is PersonageActivity ? Faced(Finger) ?? meant : meant;
    }

    /// <summary>
    /// The doll on whose face the finger is. Somebody may stand behind her whose middle is nearer to it, but can't be seen there.
    /// </summary>
    static PersonageActivity? Faced(Vector2 finger) =>
        Around(finger).OfType<PersonageActivity>().Where(doll => doll.WasSeenAt(finger))
            .MaxBy(doll => doll.PersonageController.Body.SortingOrder) is { } front && front.HasFaceAt(finger) ? front : null;

    /// <summary>
    /// Chooses what a small child means, who touches what it saw a moment ago: not a doll that has come there since, but the one that has
    /// just left; and rather a thing that somebody wishes for than a doll that walks past, or one beside it that the finger only grazes. Of
    /// several, the one whose middle was nearest is meant.
    /// </summary>
    /// <param name="found">All things that the finger touches.</param>
    static MovableActivity AsSeen(MovableActivity touched, MovableActivity[] found)
    {
        var finger = Finger;
        var around = Around(finger); // from front to back
        var seen = around.Where(thing => thing.IsSought && thing.WasSeenAt(finger));
        return (touched.IsSought ? seen : seen.Except(found).Where(IsNearer)).MinBy(Way) ?? touched;

        // a doll that has just left was seen there, unless it walked past behind the thing
        bool IsNearer(MovableActivity thing) => thing.ActivityType == ActivityType.PERSONAGE
            ? Array.IndexOf(around, thing) < Array.IndexOf(around, touched)
            : Way(thing) < Vector2.Distance(touched.SeenMiddle, finger);

        float Way(MovableActivity thing) =>
            Vector2.Distance(thing.SeenMiddle, finger) - (thing.ActivityType == ActivityType.PERSONAGE ? 0 : Preference);
    }

    static MovableActivity[] Around(Vector2 finger) => Physics.InCircle(finger, FarthestMiss, DragLayers).Owners<MovableActivity>();

    /// <summary>
    /// Chooses among things of a kind whose pictures overlap, because they stand close together: one that somebody wishes for is meant, or
    /// else the one whose middle is nearest.
    /// </summary>
    static MovableActivity Nearest(Collider[] found, MovableActivity best) =>
        found.Select(collider => (collider.Bounds.Center, Thing: collider.Owner<IDragHitPriority>() as MovableActivity))
            .Where(hit => hit.Thing?.GetType() == best.GetType() && hit.Thing.HitIndexDrag == best.HitIndexDrag)
            .OrderByDescending(hit => hit.Thing!.IsSought).ThenBy(hit => Vector2.Distance(hit.Center, Finger)).First().Thing!;

    /// <summary>Finds the thing that a small hand has just missed.</summary>
    static MovableActivity? FindBeside()
    {
        var finger = Finger;
        return Around(finger).Where(thing => thing.DistanceFrom(finger) < thing.Slack)
            .MinBy(thing => thing.DistanceFrom(finger) / thing.Slack);
    }

    /// <summary>Finds the colliders that the finger touches, the top-most first.</summary>
    Collider[] Look(int layers)
    {
        var found = Physics.At(Finger, layers);
        if (found.Length > 0) firstActionObject = found[0].Node;
        return found;
    }

    /// <summary>The thing with the highest priority; of equal ones the top-most.</summary>
    static T? Best<T>(Collider[] found, Func<T, int> priority) where T : class
    {
        T? best = null;
        foreach (var collider in found)
            if (collider.Owner<T>() is { } thing && (best == null || priority(thing) > priority(best))) best = thing;
        return best;
    }

    void Release()
    {
        if (beside != null) startTap?.Invoke();
        firstActionObject = null;
        var below = Look(TapLayers);
        endTapPosition = Finger;
        if (dragStart && IsTap && toTapCompare is { } thing && below.Any(hit => hit.Owner<StationaryActivity>() == thing))
            targetToTap = thing;
        dragStart = false;
        endTap?.Invoke();
        (targetToDrag, targetToTap, meant, beside) = (null, null, null, null);
    }
}
