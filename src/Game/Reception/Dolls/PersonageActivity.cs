using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>The doll as something that the player picks up and puts on a place, or on the floor.</summary>
public sealed partial class PersonageActivity : MovableActivity
{
    /// <summary>How high above the floor a doll can be lifted.</summary>
    const float Lift = 15;

    /// <summary>The way, in units, from which on a finger that holds a doll carries it.</summary>
    const float ShortestWay = 0.15f;

    const float FallSpeed = 14, Slip = 9, HopHeight = 0.3f, HopSeconds = 0.6f;

    /// <summary>Raised when the player has put down a doll that must change its clothes first.</summary>
    public static event Action<PersonageController>? dollAdd;

    static readonly Vector2 size = new(1.2f, 3.1f), middle = new(0, 1.55f);

    Vector2 grip, cloudPlace, taken;
    bool isOverRow, isCarried;
    Tween? hop;

    public PersonageController PersonageController => field ??= Node.Require<PersonageController>();

    PersonageController Doll => PersonageController;
    PersonageMovementController Movement => Doll.MovementController;

    /// <summary>Finds the node below which dolls hang that are on no place.</summary>
    public void Initialize() => startParent = Node.Scene?.Root.Find("Persons") ?? startParent ?? Node.Parent;

    /// <summary>The point by which a carried doll hangs, from its feet.</summary>
    Vector2 Hold => Doll.SkinsController.Doll.PointToWorld("hold") - Node.WorldPosition;

    public override bool IsWishedAt(ActivityTaker place) => Doll.WishesController.IsItWishedTaker(place);

    /// <summary>The doll's outline, also while it hangs in the air.</summary>
    public override Box Outline => Doll.IsOnDraging ? Box.Around(Node.WorldPosition + Hold / 2, size) : OutlineAt(Node.WorldPosition);

    public static Box OutlineAt(Vector2 feet) => Box.Around(feet + middle, size);

    public override float Slack => 0.75f;

    public override float SlackAside => 0.25f;

    /// <summary>True if the doll is where the finger is, or was there a moment ago, even if it can't be taken now.</summary>
    public bool IsCloseTo(Vector2 finger) =>
        MathF.Min(Way(finger), MathF.Min(Way(finger + Movement.LatestWay / 2), Way(finger + Movement.LatestWay))) < Slack;

    float Way(Vector2 finger) => Vector2.Distance(finger, Outline.Clamp(finger));

    public override bool IsSought => true;

    public override bool LetsTapsThrough => Doll.IsEnjoying;

    public override Vector2 SeenMiddle => base.SeenMiddle - Movement.LatestWay;

    public override bool WasSeenAt(Vector2 finger) => base.DistanceFrom(finger + Movement.LatestWay) == 0;

    /// <summary>True if the doll's face was where the finger is a moment ago.</summary>
    public bool HasFaceAt(Vector2 finger) => Doll.SkinsController.Face.Contains(finger + Movement.LatestWay);

    /// <summary>
    /// The distance also counts from where the doll has just been, because a child touches where it saw the doll a moment ago.
    /// </summary>
    public override float DistanceFrom(Vector2 finger)
    {
        var way = Movement.LatestWay;
        return MathF.Min(base.DistanceFrom(finger), MathF.Min(base.DistanceFrom(finger + way / 2), base.DistanceFrom(finger + way)));
    }

    Node Cloud => Doll.ControllerCloud.Node;

    static PlaceLight? Light => ScriptsController.Instance?.hitChecker.Light;
    static TestDollList? Roster => ScriptsController.Instance?.dollListController;

    /// <summary>
    /// The place that would take the doll now. A doll that was strolling and is only tapped may just be passing a place where a game
    /// begins, and doesn't go there.
    /// </summary>
    ActivityTaker? PlaceBelow =>
        HitChecker.CheckTaker(this) is { } place && (isCarried || PlaceKinds.Find(place.TakerType) is not { IsEntry: true }) ? place : null;

    protected override void PickUp()
    {
        (isCarried, taken) = (Where != Whereabouts.OnFloor, HitChecker.Finger);
        TakenFrom = currentTaker;
        RaiseStartDrag();
        Doll.StopEnjoying();
        Doll.BreakCurrentTaker();
        Doll.BreakLifeTimer();
        Doll.AddLifeTimer(0.1f);
        Doll.BreakCurrentActivity();
        Doll.BreakCurrentDialog();
        Doll.KillAllMovements();
        ResetParent();
        Where = Whereabouts.InHand;
        Doll.EnableMainCollider(false);
        Doll.StandIdle();
        Doll.IsOnStartOnScene = false;
        Doll.ShowShine(false);
        ShowInFront(true);
        grip = HitChecker.Finger - Node.WorldPosition;
        cloudPlace = Cloud.Position;
        Doll.StartDragDirectionChecking(true);
        Doll.PriorityController.UpPriorityIndex();
        if (Chance.Value < 0.3f && AudioController.MayRepeat("narrator", after: 60)) VoicePlayer.Play(VoiceType.ON_DRAG);
        var floor = ScriptsController.Instance?.floorController;
        floor?.LastTouched = Doll;
        if (floor?.elevatorController is not { KeepsServed: true })
            MainGameController.Instance?.SetCurrentDollData(Doll.GetSkinIndex(), Doll.SkinsController.SwimsuitSkin);
        ScriptsController.Instance?.cameraMoving.Stop();
        ScriptsController.Instance?.cameraFollow.MoveCamera(Node);
        Roster?.DragBack.Process(true);
        InvokeStartActivity();
    }

    /// <summary>Moves the doll with the finger. A doll that was grabbed elsewhere slips until it hangs by its usual point.</summary>
    protected override void Follow()
    {
        var bounds = Movement.Bounds;
        grip = Vector2.Lerp(grip, Hold, 1 - MathF.Exp(-Slip * Time.Delta));
        var place = HitChecker.Finger - grip;
        Node.WorldPosition = Vector2.Clamp(place, bounds.Min, bounds.Max + new Vector2(0, Lift));
        var isOver = Roster?.CarryOverRow(Doll.SkinsController, place) == true;
        if (isOver != isOverRow) Doll.Shadow.Show(!(isOverRow = isOver));
        Cloud.Position = cloudPlace + (isOver ? place - Node.WorldPosition : default);
        isCarried |= Vector2.Distance(HitChecker.Finger, taken) > ShortestWay;
        Light?.Show(isOver ? null : PlaceBelow, this);
    }

    protected override void Drop()
    {
        var (from, place) = (Node.WorldPosition, PlaceBelow);
        Light?.Show(null, this);
        ShowInFront(false);
        Doll.Shadow.Reset();
        Where = Whereabouts.OnFloor;
        Doll.StartDragDirectionChecking(false);
        ScriptsController.Instance?.cameraMoving.Play();
        ScriptsController.Instance?.cameraFollow.StartFix(this);
        RaiseEndDrag();
        RaiseOnEndDrag();
        Roster?.DragBack.Process(false);
        if (isOverRow) Doll.Shadow.Show(true);
        isOverRow = false;
        Cloud.Position = cloudPlace;
        if (Roster?.TryHidePersonInPanel(Doll.SkinsController, HitChecker.Finger - grip) == true)
            Node.Require<VisualAvatarController>().TakeAway();
        if (!Node.IsLive) return;
        Doll.ShowLifeTimer(true);
        Movement.CorrectPosition();
        Doll.StandIdle();
        if (Doll.MustChange) Block(place);
        else Land(place);
        Fall(from);
        InvokeEndActivity();
        OvraDebug.Game.Log("Personage = dragEnd");
    }

    void Block(ActivityTaker? place)
    {
        Goal = place;
        dollAdd?.Invoke(Doll);
        Doll.ActivateBlockingMode();
    }

    /// <summary>
    /// The place on which the player has put a doll that has just come, or that must change its clothes first. Somebody else may be there.
    /// </summary>
    public ActivityTaker? Goal { get; set; }

    /// <summary>Lets the doll take its goal, now that it is ready for it.</summary>
    public void TakeGoal()
    {
        var (from, place) = (Node.WorldPosition, Goal);
        Goal = null;
        if (place?.IsCanBeStanded(this) == true) Land(place);
        else if (place?.CurrentActivity is PersonageActivity guest) Decline(guest);
        else return;
        Fall(from);
    }

    /// <summary>Puts the doll onto a place; without one it walks on.</summary>
    void Land(ActivityTaker? place)
    {
        Doll.EnableMainCollider(true);
        Doll.StartLifeTimer();
        if (place?.IsCanUsed(this) == true)
        {
            IsCanBeSet(place);
            place.SetActivity(this);
            return;
        }
        AudioController.PlaySound("sfx_finish_drag_doll");
        var guest = place == null ? HitChecker.CheckGuest(this) : null;
        Movement.StandInSight();
        if (guest != null) Decline(guest);
        else MoveFromTaker();
    }

    /// <summary>Somebody else is there already: that one hops, and this one stands beside the place and shakes its head.</summary>
    void Decline(PersonageActivity guest)
    {
        guest.Hop();
        ExclamationPlayer.Play(ExclamationType.DISSATISFIED, speed: Doll.VoiceSpeed);
        StandOnFloor();
        Movement.ComeInView(Node.WorldPosition);
        Run(Doll.SayNoNo(AfterMoveFromTaker));
    }

    void Hop()
    {
        if (hop is not { IsOver: false }) hop = Movement.SkeletalBody.JumpTo(default, HopHeight, 2, HopSeconds);
    }

    /// <summary>Lets the doll's body fall from the hand. The doll's node is at its place already.</summary>
    void Fall(Vector2 from)
    {
        var body = Movement.SkeletalBody;
        body.KillTweens();
        body.WorldPosition = from;
        body.MoveLocalTo(default, 0.05f + Vector2.Distance(from, Node.WorldPosition) / FallSpeed).With(Ease.InQuad);
    }

    void ShowInFront(bool carried)
    {
        Doll.Body.Node.Require<SortsByPlace>().Enabled = !carried;
        if (carried) Doll.Body.SortingOrder = FloorDepth.Carried;
    }

    /// <summary>Stores whether the place meets the doll's wish.</summary>
    public bool IsCanBeSet(ActivityTaker taker)
    {
        if (Doll.WishesController.IsItWishedTaker(taker)) Doll.WishesController.WishCompleted = true;
        return true;
    }

    /// <summary>Puts the doll onto the floor. If it still wishes for something it says so first, then it walks on.</summary>
    public void MoveFromTaker()
    {
        StandOnFloor();
        if (Doll.WishesController.IsHasNoWish) AfterMoveFromTaker();
        else Run(Doll.SayWantIt(AfterMoveFromTaker));
    }

    void StandOnFloor()
    {
        ResetParent();
        Doll.EnableObstaclesDetectionCollider(true);
    }

    void AfterMoveFromTaker()
    {
        Movement.CorrectPosition();
        Doll.StandIdle();
        Doll.ActivateMoving(Chance.Range(2, 5));
    }
}
