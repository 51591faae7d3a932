using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Activities.Items;

/// <summary>
/// A thing that the player drags to a place or to a doll. Dropped elsewhere, it flies back to where it was; after its use it is there
/// again.
/// </summary>
public class ItemActivity : MovableActivity
{
    const float HomeSeconds = 0.2f, RubAngle = 16, RubSeconds = 0.12f;

    /// <summary>The scale of a carried thing, which comes nearer to the eye.</summary>
    const float Lifted = 1.2f;

    /// <summary>The distance from a finger on the thing's surface that counts against those from dolls.</summary>
    const float OnSurface = 0.12f;

    static readonly ItemKind none = new();

    Vector2 startPosition, startScale;
    float startRotation;
    int startOrder;
    Picture? restPicture;
    Particles? trace;
    Tween? rubbing;
    PlayingSound? carriedSound;
    bool isWorking;

    /// <summary>Raised when the thing is back where it belongs.</summary>
    public event Action? OnHome;

    public ItemKind Kind => ItemKinds.Find(ActivityType) ?? none;

    /// <summary>
    /// The fixed thing that is switched on while a doll uses this one, such as the television by its remote. A tap switches it, too.
    /// </summary>
    public StationaryActivity? Controls => field ??= FindControls?.Invoke();

    public Func<StationaryActivity?>? FindControls { get; init; }

    /// <summary>The sound when the player takes the thing.</summary>
    public string PickUpSound { get => field ?? Kind.PickUpSound; init; }

    /// <summary>The thing's picture in the player's hand; empty for no change.</summary>
    public string CarriedPicture { get => field ?? Kind.CarriedPicture; set; }

    /// <summary>How this thing is held on a place that keeps it in sight; null for the usual way of its kind.</summary>
    public (Vector2 Position, float Tilt)? Held { get; set; }

    SortingGroup Group => field ??= Node.Get<SortingGroup>() ?? Node.Add(new SortingGroup { SortingOrder = MainSprite?.SortingOrder ?? 0 });

    static ScriptsController Floor => ScriptsController.Instance!;

    /// <summary>True if a doll wishes for the thing. It is then easier to take than what lies beside it.</summary>
    public override bool IsSought => Floor.floorController.GetAllDolls().Exists(doll => doll.WishesController.IsItWishedActivity(this));

    public override float Slack => IsSought ? 3 * base.Slack : base.Slack;

    public override float SlackAside => base.Slack;

    /// <summary>
    /// The surface on which a finger that moves means this thing, too, such as the blackboard for its chalk. A doll before it that the
    /// finger has just missed comes first.
    /// </summary>
    public Func<Vector2, bool>? IsMeantAt { get; set; }

    public override float DistanceFrom(Vector2 finger) =>
        IsTakable && IsMeantAt?.Invoke(finger) == true ? OnSurface : base.DistanceFrom(finger);

    /// <summary>The point by which a finger holds the thing, in its own units; null for its middle. Chalk is held by its tip.</summary>
    public Vector2? HeldBy { get; set; }

    public override bool IsWishedAt(ActivityTaker place) => (place as PersonageTaker)?.Wishes.IsItWishedActivity(this) == true;

    protected override void OnDisable()
    {
        base.OnDisable();
        Trace(false);
    }

    protected override void OnStart()
    {
        startParent = Node.Parent;
        (startPosition, startRotation, startScale, startOrder) = (Node.Position, Node.Rotation, Node.Scale, Group.SortingOrder);
        restPicture = MainSprite?.Picture;
        if (IsOneOfMany) ShowImages(Node, false);
        else MovableActivityShadow.AddBelow(this);
    }

    /// <summary>True for a thing that belongs to a pile or a jar. At rest it is hidden, because it can't be told from the others.</summary>
    public bool IsOneOfMany { get; set; }

    protected override void PickUp()
    {
        AudioController.PlayUnlessPlaying(PickUpSound);
        RaiseStartDrag();
        Floor.cameraMoving.Stop();
        Floor.cameraFollow.MoveCamera(Node);
        currentTaker?.BreakAction(this);
        Node.KillTweens();
        Node.SetParent(Node.Scene!.Root);
        ShowImages(Node, true);
        Group.SortingOrder = FloorDepth.Carried;
        Node.ScaleTo(startScale * Lifted, HomeSeconds).With(Ease.OutBack);
        if (CarriedPicture != "") MainSprite!.Picture = Picture.Load(CarriedPicture);
        if (Kind.CarriedTilt is { } tilt) Node.TurnTo(tilt, HomeSeconds);
        if (Kind.WorksOn == null) Trace(true);
        InvokeStartActivity();
    }

    protected override void Follow()
    {
        var floor = Floor.floorController;
        var hall = floor.Hall.World;
        var finger = HitChecker.Finger;
        var place = new Vector2(Math.Clamp(finger.X, floor.GetMinPersXPosition(), floor.GetMaxPersXPosition()),
            Math.Clamp(finger.Y, hall.Min.Y, hall.Max.Y));
        var held = HeldBy is { } point ? Node.PointToWorld(point) : MainSprite?.WorldBounds.Center ?? Node.WorldPosition;
        Node.WorldPosition += place - held;
        if (Kind.WorksOn is { } works) Work(Physics.At(place).Any(below => below.Node != Node && works(below)));
    }

    void Work(bool works)
    {
        if (works == isWorking) return;
        Trace(isWorking = works);
        if (Kind is not { Rubs: true, CarriedTilt: { } tilt }) return;
        rubbing?.Kill();
        rubbing = works ? Node.TurnTo(tilt + RubAngle, RubSeconds).Loop(mode: LoopMode.BackAndForth) : Node.TurnTo(tilt, RubSeconds);
    }

    protected override void Drop()
    {
        RaiseEndDrag();
        Floor.cameraFollow.StartFix(this);
        Floor.cameraMoving.Play();
        if (CarriedPicture != "") MainSprite!.Picture = restPicture;
        Work(false);
        Trace(false);
        var isSwitch = Controls != null && Floor.hitChecker.IsTap;
        var taker = Kind.IsOnlyForPlayer || isSwitch ? null : HitChecker.CheckTaker(this);
        if ((taker?.IsCanUsed(this) == true ? taker : FindUser()) is { } user) user.SetActivity(this);
        else
        {
            if (taker is PersonageTaker doll && Kind.IsWelcome) doll.Thank(); // it was of use already, as a towel is
            else taker?.MoveFromTaker();
            if (Controls is { } controlled && (isSwitch || Physics.At(HitChecker.Finger).Any(below => below.Node == controlled.Node)))
                controlled.Tap();
            FlyHome();
        }
        InvokeEndActivity();
    }

    /// <summary>
    /// The doll who comes for a thing that was let go where it is used: one that wishes for it, or else the nearest, if possible one that
    /// is free.
    /// </summary>
    PersonageTaker? FindUser() => Kind.Use?.Area?.Contains(HitChecker.Finger) != true ? null
        : Floor.floorController.GetAllDolls().OrderByDescending(doll => IsWishedAt(doll.TakerComponent)).ThenBy(doll => doll.IsOnTaker)
            .ThenBy(doll => Vector2.Distance(doll.Node.WorldPosition, HitChecker.Finger))
            .Select(doll => doll.TakerComponent).FirstOrDefault(doll => doll.IsCanUsed(this));

    /// <summary>Called when a place has taken the thing.</summary>
    public override void Action(ActivityTaker? taker)
    {
        currentTaker = taker;
        isStandedOnTaker = true;
        EnableCollider(Kind.StaysInSight);
        if (taker?.InActivityPosition is { } position)
        {
            Node.KillTweens();
            Node.SetParent(position);
            // A doll that looks to the left holds things the other way round.
            Node.Scale = Vector2.Abs(Node.Scale) * Kind.HeldScale;
            if (Kind.StaysInSight) (Node.Position, Node.Rotation) = Held ?? Kind.Held;
            else Node.Position = Vector2.Zero;
        }
        if (!Kind.StaysInSight) ShowImages(Node, false);
        if (Kind.GivenSound != "") AudioController.PlaySound(Kind.GivenSound);
        if (Controls is { isActive: false }) Controls.Toggle();
    }

    /// <summary>Called when the place gives the thing back.</summary>
    public override void BreakAction(ActivityTaker? taker)
    {
        if (!isStandedOnTaker) return;
        currentTaker = null;
        isStandedOnTaker = false;
        if (Controls is { isActive: true }) Controls.Toggle();
        ComeBack();
    }

    /// <summary>Puts the thing back where it belongs, ready for its next use.</summary>
    protected void ComeBack()
    {
        Node.KillTweens();
        Node.SetParent(startParent, keepPlace: false);
        (Node.Position, Node.Rotation, Node.Scale) = (startPosition, startRotation, startScale * 0.01f);
        Node.ScaleTo(startScale, HomeSeconds).With(Ease.OutBack);
        Rest();
    }

    Tween FlyHome()
    {
        Node.KillTweens();
        Node.SetParent(startParent);
        Node.ScaleTo(startScale, HomeSeconds);
        Node.TurnTo(startRotation, HomeSeconds);
        return Node.MoveLocalTo(startPosition, HomeSeconds).OnDone(Rest);
    }

    /// <summary>Sets the place to which the thing belongs from now on.</summary>
    public void SetHome(Node parent, Vector2 position, int order) => (startParent, startPosition, startOrder) = (parent, position, order);

    /// <summary>Sets the place to which the thing belongs from now on, and lets it glide there.</summary>
    public Tween MoveHome(Node parent, Vector2 position, int order)
    {
        SetHome(parent, position, order);
        return FlyHome();
    }

    /// <summary>True if fingers can take the thing, wherever it rests.</summary>
    public bool IsTakable
    {
        get;
        set => EnableCollider(field = value);
    } = true;

    /// <summary>The colour of the thing in a doll's hand; null for no change.</summary>
    public virtual Color? HeldColor => null;

    void Rest()
    {
        Group.SortingOrder = startOrder;
        EnableCollider(IsTakable);
        ShowImages(Node, !IsOneOfMany);
        OnHome?.Invoke();
    }

    /// <summary>Sets the thing's picture from now on.</summary>
    public void SetPicture(Picture picture) => MainSprite!.Picture = restPicture = picture;

    void Trace(bool on)
    {
        carriedSound?.Stop();
        carriedSound = on && Kind.CarriedSound != "" ? AudioController.PlaySound(Kind.CarriedSound, loop: true) : null;
        if (on && Kind.Trace is { } effect) (trace ??= Node.Add("Trace").Add(new Particles(effect, 1) { StartsByItself = false })).Play();
        else trace?.Stop();
    }
}
