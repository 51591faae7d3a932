using Game.Reception.Activities.Items;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;

namespace Game.Reception.Activities;

/// <summary>The doll as a place for things that it is given. Things that it can't use are declined.</summary>
public sealed class PersonageTaker : ActivityTaker
{
    /// <summary>The lowest priority, for things that a doll gets only if nothing else is there.</summary>
    const int Last = -9;

    Node? hand;
    Activity? staticActivity;
    Routine? answer;
    bool wasMoved;

    /// <summary>The node for things that the doll carries while it does something else.</summary>
    public Node? backgroundItemActivityPosition { get; init; }

    PersonageController Doll => field ??= Node.Require<PersonageController>();

    public PersonageTaker() => (TakerType, HitIndexDrop, activitiesNotReplacable, IsForAvatarUsed) = (TakerType.PERSONAGE, 1, [], false);

    protected override void OnCreate() => hand = InActivityPosition;

    protected override void OnEnable() => StationaryActivity.tapOn += StaticActivity_tapOn;

    protected override void OnDisable() => StationaryActivity.tapOn -= StaticActivity_tapOn;

    /// <summary>Keeps what the doll holds or eats in its hand.</summary>
    protected override void OnLateUpdate()
    {
        if (Doll.IsPlayActivity) hand!.WorldPosition = Doll.SkinsController.Doll.BoneToWorld("hand_far");
    }

    /// <summary>Lets the doll enjoy a fixed thing that it wished for, from where it is, when the thing is switched on.</summary>
    void StaticActivity_tapOn(Activity item)
    {
        if (Doll.IsOnElevator || item is StationaryActivity { isActive: false } || !Doll.WishesController.IsItWishedActivity(item)) return;
        Doll.BreakCurrentDialog();
        ResetActivity(null);
        Doll.WishesController.WishCompleted = true;
        staticActivity = item;
        Action(item);
    }

    public override bool IsCanBeStanded(Activity target) => target.ActivityType != ActivityType.PERSONAGE;

    public override Vector2? HeartFor(Activity guest) => Doll.ActivityComponent.Outline.Center;

    /// <summary>
    /// Gives things that dolls can't use the lowest priority: they are meant for the bath in which the doll sits, or for whatever else is
    /// there.
    /// </summary>
    public override int DropIndexFor(Activity target) => ItemKinds.Find(target.ActivityType)?.Use == null ? Last : HitIndexDrop;

    public WishController Wishes => Doll.WishesController;

    /// <summary>True on a sports machine, where nobody eats.</summary>
    public bool IsExercising => Doll.GetCurrentTaker()?.TakerType is TakerType.TREADMILL or TakerType.BIKE or TakerType.STEP;

    public override bool IsCanUsed(Activity target)
    {
        if (Doll.IsOnElevator || IsExercising) return false;
        if (ItemKinds.Find(target.ActivityType)?.Use is not { } use) return false;
        if (use.IsRefusedAt?.Invoke(Doll.Node.WorldPosition) == true) return false;
        if (Doll.WishesController.IsItWishedActivity(target)) Doll.WishesController.WishCompleted = true;
        return true;
    }

    protected override void SetActivityPosition(ActivityType type) =>
        InActivityPosition = ItemKinds.Find(type)?.Use is { IsCarried: true } ? backgroundItemActivityPosition : hand;

    public override void SetActivity(Activity target)
    {
        Doll.BreakCurrentDialog();
        answer?.Stop();
        base.SetActivity(target);
    }

    public override void Action(Activity target) => Doll.PlayReactionsOnActivity(target);

    protected override void Left(Activity target) => Doll.BreakReactionsOnActivity(target);

    /// <summary>Takes everything from the doll.</summary>
    public override void ResetActivity(Activity? target)
    {
        BreakAction(null);
        if (staticActivity is not { } item) return;
        staticActivity = null;
        Left(item);
    }

    /// <summary>Lets the doll decline a thing: it shakes its head, or shows that it wants something else, and goes on.</summary>
    public override void MoveFromTaker() => Answer(Doll.WishesController.IsHasNoWish ? Doll.SayNoNo : Doll.SayWantIt);

    /// <summary>Lets the doll laugh about what was done to it, such as being dried with a towel.</summary>
    public void Thank() => Answer(Doll.SayThanks);

    void Answer(Func<Action?, IEnumerator> say)
    {
        if (Doll.IsOnTaker || Doll.IsOnDialog || Doll.IsPlayActivity || Doll.MovementController.IsGoingOnSwimsuitPosition) return;
        wasMoved |= Doll.MovementController.IsMoving;
        Doll.KillAllMovements();
        Doll.StandIdle();
        answer = Run(say(AfterMoveFromTaker));
    }

    void AfterMoveFromTaker()
    {
        answer = null;
        Doll.MovementController.CorrectPosition();
        Doll.StandIdle();
        if (!Doll.IsHasBackgroundActivity) Doll.ActivateMoving(wasMoved ? 0 : Chance.Range(2, 5));
        wasMoved = false;
    }

    public void KillAllMovements()
    {
        answer?.Stop();
        answer = null;
    }
}
