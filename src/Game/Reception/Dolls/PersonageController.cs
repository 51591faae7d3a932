using Game.Reception.Activities;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Dolls;

/// <summary>
/// A doll that lives on a floor: what it is doing now, and everything that belongs to it. Other components on the same node do the walking,
/// the talking and the wishing; other classes use them through this one.
/// </summary>
public sealed partial class PersonageController : Component, ISavedDoll
{
    /// <summary>Raised when a doll got off a place, or onto one.</summary>
    public static event Action<ActivityTaker>? takerFree, takerTaken;

    /// <summary>Raised when a doll gave a thing back, or got one.</summary>
    public static event Action<Activity>? activityFree, activityTaken;

    public static event Action<PersonageController>? onDragStart, onDragEnd;

    /// <summary>Raised when a doll has left the floor.</summary>
    public static event Action<Node>? onHide;

    /// <summary>Raised to ask the doll that started the present conversation to end it.</summary>
    public event Action? dialogBreak;

    public required DollsSkinController SkinsController { get; init; }
    public required PersonageAnimationController AnimationController { get; init; }
    public required DollPropsController PropsController { get; init; }

    /// <summary>
    /// The sorting group of the body and everything that turns with it, so that nothing behind the doll is drawn between them.
    /// </summary>
    public required SortingGroup Body { get; init; }

    public required CharacterShine Shine { get; init; }
    public required AwatarShadowController Shadow { get; init; }
    public required Collider ObstaclesDetectionCollider { get; init; }
    public required WishController WishesController { get; init; }
    public required CloudController ControllerCloud { get; init; }
    public required AvatarCompleteIndicatorEffect CompleteIndicator { get; init; }
    public required LifeTimeController LifeTime { get; init; }

    /// <summary>The pitch of the doll's voice, which it keeps, from low to high.</summary>
    public float VoiceSpeed => 0.88f + Math.Abs(GetSkinIndex()) * 0.618f % 1 * 0.27f;

    public PersonageActivity ActivityComponent => field ??= Node.Require<PersonageActivity>();
    public PersonageTaker TakerComponent => field ??= Node.Require<PersonageTaker>();
    public PersonageMovementController MovementController => field ??= Node.Require<PersonageMovementController>();
    public PersonageCommunicationController CommunicationController => field ??= Node.Require<PersonageCommunicationController>();
    public PriorityAvatarController PriorityController => field ??= Node.Require<PriorityAvatarController>();
    public PersonageSwimsuitsSettings SwimsuitSettings => field ??= Node.Require<PersonageSwimsuitsSettings>();
    public PersonageParticleController ParticleController => field ??= Node.Require<PersonageParticleController>();
    public CabinetsPositionChecker CabinetPositionChecker => field ??= Node.Require<CabinetsPositionChecker>();
    DragDirectionDetector DragDirection => field ??= Node.Require<DragDirectionDetector>();

    public MovableActivity MovableActivity => ActivityComponent;
    public DollsSkinController DollsSkinController => SkinsController;

    /// <summary>The component on which the routines of a used thing run. They end with the use.</summary>
    public Component ActivitiesCoroutineRunner => PropsController;

    /// <summary>Whether the doll stands or sits, on which depends how it idles, drinks and reads.</summary>
    public PersonagePosition CurrentPosition { get; set; }

    /// <summary>True for a doll that has just been placed and that the player has not touched yet.</summary>
    public bool IsOnStartOnScene { get; set; }

    /// <summary>False until the first lesson is over; dolls wait for the player until then.</summary>
    static bool IsTutorialFinished => MainGameController.Instance is not { } game || game.IsTutorialFinidhed();

    public int GetSkinIndex() => SkinsController.SkinIndex;

    protected override void OnCreate() => Shadow.Show(true);

    protected override void OnEnable()
    {
        onDragStart += GiveWay;
        MovableActivity.startDrag += WaitFor;
        MovableActivity.endDrag += StopWaiting;
        DragDirection.toLeftDrag += SwingLeft;
        DragDirection.toRightDrag += SwingRight;
        DragDirection.stay += Hang;
        CabinetPositionChecker.cabinetChanged += WishesController.StartWish;
    }

    protected override void OnDisable()
    {
        onDragStart -= GiveWay;
        MovableActivity.startDrag -= WaitFor;
        MovableActivity.endDrag -= StopWaiting;
        DragDirection.toLeftDrag -= SwingLeft;
        DragDirection.toRightDrag -= SwingRight;
        DragDirection.stay -= Hang;
        CabinetPositionChecker.cabinetChanged -= WishesController.StartWish;
        awaited = null; // a doll that has gone home comes back as if new
        PriorityController.SavePriorityIndex(this);
        LifeTime.SaveTime(this);
    }

    void SwingLeft() => Swing(PersonageDragDirection.LEFT);

    void SwingRight() => Swing(PersonageDragDirection.RIGHT);

    void Hang() => Swing(PersonageDragDirection.STAY);

    void Swing(PersonageDragDirection to) => AnimationController.SetDragAnimation(to, MovementController.Direction);

    /// <summary>
    /// Shows the shine of the doll that the player has chosen, because it takes the elevator and goes where the player taps. Other dolls
    /// have none.
    /// </summary>
    public void ShowShine(bool show) => Shine.Show(show && MainGameController.Instance?.currentDollSkin == GetSkinIndex());

    void GiveWay(PersonageController served)
    {
        if (served != this) Shine.Show(false);
    }

    /// <summary>Turns the main collider on or off. Without it, the doll can neither be picked up nor be seen by others.</summary>
    public void EnableMainCollider(bool enable) => ActivityComponent.EnableCollider(enable);

    public void EnableObstaclesDetectionCollider(bool enable) => ObstaclesDetectionCollider.Enabled = enable;

    public void StartDragDirectionChecking(bool start) => DragDirection.startCheck = start;

    /// <summary>True if the doll is in the camera's view.</summary>
    public bool IsVisible() => Camera.Main is { } camera && SkinsController.Doll.WorldBounds.Overlaps(camera.View);

    /// <summary>Cuts the doll off by the mask of its place, such as the elevator's.</summary>
    public void HideForMask()
    {
        if (GetCurrentTaker()?.Node.GetBelow<Mask>() is { } mask) (Body.Mask, Body.MaskMode) = (mask, MaskMode.Outside);
    }

    public void ShowFromMask() => Body.Mask = null;

    public void PostEventOnDrag(bool start) => (start ? onDragStart : onDragEnd)?.Invoke(this);

    public void PostEventOnHide() => onHide?.Invoke(Node);

    public void StandIdle()
    {
        CurrentPosition = PersonagePosition.STAY;
        AnimationController.SetIdleAnimation(CurrentPosition, IsHasBackgroundActivity, false);
    }

    public int GetPriority() => PriorityController.GetPriorityIndex();
}
