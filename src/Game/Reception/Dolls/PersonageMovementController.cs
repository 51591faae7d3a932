using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>
/// Lets a doll wander about its floor: far targets, pauses in which it looks about, and a step aside for whoever is in the way. Also
/// walks to a given point, on the way around others or straight.
/// </summary>
public sealed partial class PersonageMovementController : Component, ICollisionEnter, ICollisionExit
{
    const float FarTarget = 15, Arrival = 0.1f, PointArrival = 0.5f, Curiosity = 4, Return = 4, ZoneRim = 0.5f;

    /// <summary>The distance to both sides that the chosen doll may walk, so that it stays in view.</summary>
    const float HomeReach = 6;

    /// <summary>The number of other dolls that must stay in view before a doll strolls elsewhere.</summary>
    const int Company = 2;

    /// <summary>The share of the view at each side where the others turn round: seats beyond it don't tempt them.</summary>
    const float ViewRim = 0.25f;

    /// <summary>The narrowest part of the floor in which a doll strolls to and fro, and the seconds before it turns round again.</summary>
    const float Narrowest = 6, Steady = 1;

    /// <summary>The seconds that a small child needs from seeing a doll to touching it.</summary>
    const float Reaction = 0.6f;

    /// <summary>Raised when the doll has come to the point to which it was sent.</summary>
    public event Action? OnReachedPoint;

    /// <summary>Raised when the doll has turned; true for a turn to the right.</summary>
    public event Action<bool>? OnRotatedRight;

    Vector2 pointToMove, desiredVelocity, trail;
    float pause, home;
    double setOut;
    bool isMovingToPoint, isNeedToStop, isTired;
    Tween? pointMoveTween;
    Body rb = null!;

    /// <summary>The node that holds everything that turns with the doll.</summary>
    public required Node SkeletalBody { get; init; }

    public PersonageController Doll => field ??= Node.Require<PersonageController>();

    public float Speed { get; private set; } = 1;

    /// <summary>The area where feet may be.</summary>
    public Box Bounds { get; private set; }

    public bool IsMoving { get; private set; }

    /// <summary>True while the doll is on its way to a point to which it was sent.</summary>
    public bool IsSent => isMovingToPoint;

    /// <summary>The way that the doll has walked while a small child reaches out for it.</summary>
    public Vector2 LatestWay => 2 * (Node.WorldPosition - trail);

    /// <summary>False for a doll that may not walk at all.</summary>
    public bool IsCanMove { get; set; }

    /// <summary>True once the doll has the measures of its floor; cleared when it leaves.</summary>
    public bool Initialized { get; set; }

    public bool IsGoingOnSwimsuitPosition { get; private set; }

    /// <summary>The direction in which the doll looks: 1 to the right, -1 to the left.</summary>
    public int Direction { get; private set; } = 1;

    protected override void OnCreate()
    {
        rb = Node.Require<Body>();
        PhysicsExtensions.IgnoreAllCollision2DExcept(true, FloorLayers.Feet, FloorLayers.Feet);
    }

    protected override void OnEnable()
    {
        ReceptionController.changeMaxXPosition += ChangeMaxXposition;
        ReceptionController.changeMinXPosition += ChangeMinXposition;
        Doll.ActivityComponent.onEndDrag += SettleHere;
    }

    protected override void OnDisable()
    {
        ReceptionController.changeMaxXPosition -= ChangeMaxXposition;
        ReceptionController.changeMinXPosition -= ChangeMinXposition;
        Doll.ActivityComponent.onEndDrag -= SettleHere;
        obstacles.Clear();
    }

    void SettleHere(Activity doll) => SettleHere();

    /// <summary>Lets the doll stay near this place while it is the chosen one.</summary>
    public void SettleHere() => home = Node.WorldPosition.X;

    /// <summary>Takes over the measures of the floor, and draws the doll's own pace.</summary>
    public void Initialize()
    {
        if (Initialized) return;
        Initialized = true;
        Speed = Chance.Range(0.9f, 1.5f);
        if (ScriptsController.Instance?.floorController is { } floor)
            Bounds = new(new(floor.GetMinPersXPosition(), floor.yPersMIN), new(floor.GetMaxPersXPosition(), floor.yPersMAX));
        Rotate(false);
    }

    public void SetSpeed(float speed) => Speed = speed;

    void ChangeMaxXposition(float x) => Bounds = Bounds with { Max = Bounds.Max with { X = x } };

    void ChangeMinXposition(float x) => Bounds = Bounds with { Min = Bounds.Min with { X = x } };

    /// <summary>Lets the doll set out for a place that is far from here.</summary>
    public void StartRandomMoving()
    {
        if (!Initialized || !IsCanMove) return;
        (IsMoving, isMovingToPoint, pause) = (true, false, 0);
        var next = NextPlace();
        if (WaitsBefore(next))
        {
            Stand();
            return;
        }
        SetOut(next);
        Doll.AnimationController.Pace = Speed;
    }

    static FreePlaces? Places => ScriptsController.Instance?.freePlaces;

    Vector2 FarPlace() => Clamp(new(FarX(Stroll), Chance.Range(Bounds.Min.Y, Bounds.Max.Y)));

    /// <summary>
    /// The area in which the doll may walk. One that wishes for something stays in the part of the floor where that is to be had. The
    /// chosen doll stays where the player has brought it, so that it is found there again.
    /// </summary>
    Box Area
    {
        get
        {
            var area = TutorialForElevator.LeaveRoom(Bounds, Doll);
            if (!Doll.WishesController.IsHasNoWish && Doll.CabinetPositionChecker.Zone is { } zone)
                area = Narrow(area, zone.posxMin + ZoneRim, zone.posxMax - ZoneRim, narrowest: 0);
            return Doll.GetSkinIndex() == MainGameController.Instance?.currentDollSkin
                ? Narrow(area, home - HomeReach, home + HomeReach) : area;
        }
    }

    /// <summary>
    /// The area in which the doll strolls. It is the view, so that the player has company, unless enough other dolls stay there.
    /// </summary>
    Box Stroll
    {
        get
        {
            if (Camera.Main is not { View: var view } || ScriptsController.Instance is not { } floor) return Area;
            var others = floor.floorController.GetAllDolls().Count(other => other != Doll && other.MovementController.StaysIn(view));
            return others < Company ? Narrow(Area, view.Min.X + ViewRim * view.Width, view.Max.X - ViewRim * view.Width) : Area;
        }
    }

    /// <summary>True if the player still has company when the doll rests at this place for long.</summary>
    public bool MayRestAt(Vector2 place) => Stroll is var area && place.X >= area.Min.X && place.X <= area.Max.X;

    bool StaysIn(Box view) => view.Contains(Node.WorldPosition) && (!IsMoving || view.Contains(pointToMove));

    static Box Narrow(Box area, float from, float to, float narrowest = Narrowest)
    {
        var (left, right) = (MathF.Max(area.Min.X, from), MathF.Min(area.Max.X, to));
        if (left >= right) return area;
        return new(area.Min with { X = MathF.Max(area.Min.X, MathF.Min(left, right - narrowest)) },
            area.Max with { X = MathF.Min(area.Max.X, MathF.Max(right, left + narrowest)) });
    }

    float FarX(Box area)
    {
        var far = MathF.Min(area.Width / 2, FarTarget);
        var left = MathF.Max(0, Node.WorldPosition.X - far - area.Min.X);
        var right = MathF.Max(0, area.Max.X - Node.WorldPosition.X - far);
        if (left + right <= 0) return Node.WorldPosition.X - area.Min.X > area.Max.X - Node.WorldPosition.X ? area.Min.X : area.Max.X;
        var drawn = Chance.Range(0, left + right);
        return drawn < left ? area.Min.X + drawn : area.Max.X - (drawn - left);
    }

    void SetOut(Vector2 point)
    {
        (pointToMove, setOut) = (point, Time.Now);
        Head();
        Rotate(point);
    }

    void Head()
    {
        var way = pointToMove - Node.WorldPosition;
        desiredVelocity = way.LengthSquared() < 1e-8f ? default : Vector2.Normalize(way) * Speed;
    }

    public void StopRandomMoving()
    {
        (IsMoving, isMovingToPoint, isNeedToStop, pause, desiredVelocity) = (false, false, false, 0, default);
        (rb.Velocity, rb.AngularVelocity) = (default, 0);
    }

    public void StopPointMoving()
    {
        pointMoveTween?.Kill();
        StopRandomMoving();
    }

    protected override void OnUpdate()
    {
        trail = Vector2.Lerp(Node.WorldPosition, trail, MathF.Exp(-2 * Time.Delta / Reaction));
        if (!Initialized || !IsCanMove || !IsMoving) return;
        var place = Node.WorldPosition;
        if (Clamp(place) is var allowed && allowed != place)
            Node.WorldPosition = Vector2.Lerp(place, allowed, MathF.Min(1, Return * Time.Delta / Vector2.Distance(place, allowed)));
        if (pause > 0)
        {
            pause -= Time.Delta;
            if (pause <= 0) WalkOn();
            return;
        }
        if (isMovingToPoint) return;
        // the area also changes when the others have left the player alone
        var hasArrived = Vector2.Distance(place, pointToMove) < Arrival || (pointToMove.X - place.X) * Direction <= 0;
        if (WalksIntoSight()) return;
        if (HasJustSetOut)
        {
            if (hasArrived) Stand();
        }
        else if (!Stroll.Contains(pointToMove) || IsTooFar(pointToMove)) WalkOn();
        else if (hasArrived || IsForestalled) LookAbout();
    }

    /// <summary>True for a doll that would tremble if it turned round again already.</summary>
    bool HasJustSetOut => Time.Now - setOut < Steady;

    void WalkOn()
    {
        Doll.AnimationController.SetWalkAnimation();
        StartRandomMoving();
    }

    /// <summary>The doll has arrived: it stands for a while, or walks on, but only once, so that it doesn't pace to and fro.</summary>
    void LookAbout()
    {
        if (IsInTheWay || (!isTired && Chance.Coin))
        {
            isTired = true;
            WalkOn();
            return;
        }
        Stand();
    }

    void Stand()
    {
        (desiredVelocity, pause, isTired) = (default, Chance.Range(2f, 5f), false);
        Doll.StandIdle();
        if (HasJustSetOut) return;
        var near = Physics.InCircle(Node.WorldPosition + new Vector2(0, 1), Curiosity).Select(collider => collider.Node)
            .Where(node => node != Node && (node.Get<Activity>() ?? (object?)node.Get<ActivityTaker>()) != null);
        if (near.MinBy(node => Vector2.Distance(node.WorldPosition, Node.WorldPosition)) is { } thing) Rotate(thing.WorldPosition);
    }

    /// <summary>True if the doll would keep others from a game or the elevator, or if furniture or somebody else hides it.</summary>
    bool IsInTheWay => ScriptsController.Instance?.positionsExceptionController?.IsInExceptionPosition(Node) == true
        || Places?.IsFree(Node.WorldPosition, Node) == false;

    protected override void OnPhysicsStep()
    {
        if (!Initialized || !IsCanMove) return;
        if (IsMoving && pause <= 0)
        {
            if (obstacles.Count > 0)
            {
                if (IsStuck()) TurnRound();
                else StepAside();
            }
            else
            {
                Head();
                if (!isMovingToPoint) KeepClear();
            }
            if (!isMovingToPoint) WalkAlongFurniture();
        }
        rb.Velocity = desiredVelocity;
        if (isMovingToPoint && Vector2.Distance(Node.WorldPosition, pointToMove) < PointArrival) ReachPoint();
    }

    void ReachPoint()
    {
        isMovingToPoint = false;
        OnReachedPoint?.Invoke();
        if (!isNeedToStop || IsInTheWay)
        {
            WalkOn();
            return;
        }
        Doll.KillAllMovements();
        Doll.AnimationController.FunAnimationThenIdle(Feeling.Wave, PersonagePosition.STAY);
        Doll.ActivateMoving(Chance.Range(5, 8));
    }
}
