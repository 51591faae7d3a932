using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>The part of a doll that comes to the floor, walks freely or waits, stands still, and leaves.</summary>
public sealed partial class PersonageController
{
    Routine? activityCheckingCoroutine, useActivityCoroutine, onCompleteIndicatorCoroutine, delayActivateMoving, sayWantItCoroutine;

    /// <summary>Prepares a doll that has just been placed on the floor.</summary>
    public void Initialize()
    {
        MovementController.Initialize();
        ActivityComponent.Initialize();
        CabinetPositionChecker.Initialize(3);
        WishesController.IsCanWish = false;
        ForceBreakCurrentTaker();
        PriorityController.Initialize(GetSkinIndex());
        ShowShine(true);
    }

    /// <summary>
    /// Lets the doll live its own life, or wait for its swimsuit: in the pool's hall nobody walks about in everyday clothes.
    /// </summary>
    public void CheckMode()
    {
        if (MustChange) ActivateBlockingMode();
        else ActivateSimpleMode();
    }

    public bool MustChange =>
        ScriptsController.Instance?.floorController?.cabinetType == CabinetType.RECEPTION_FLOOR_III && SwimsuitSettings.IsInOldSwimsuit;

    /// <summary>The doll greets, and lives its own life from now on.</summary>
    public void ActivateSimpleMode()
    {
        WishesController.IsCanWish = true;
        FillInStartLifeTimer();
        ShowLifeTimer(true);
        EnableMainCollider(true);
        EnableObstaclesDetectionCollider(true);
        MovementController.IsCanMove = true;
        MovementController.ResetSwimsuitPosition();
        MovementController.Rotate(true);
        StandIdle();
        Stop(ref delayActivateMoving);
        delayActivateMoving = Run(ActivityComponent.Goal == null ? Greet() : GoToGoal());
    }

    /// <summary>Sends the doll to its goal a frame later, when everybody has heard that it is here, or dressed.</summary>
    IEnumerator GoToGoal()
    {
        yield return null;
        ActivityComponent.TakeGoal();
    }

    /// <summary>
    /// Lets the doll wave after a moment of its own, because several dolls that come together shouldn't wave in step. Only one of them
    /// calls.
    /// </summary>
    IEnumerator Greet()
    {
        yield return Wait.Seconds(Chance.Range(0, 1.2f));
        AnimationController.FunAnimationThenIdle(Feeling.Wave, PersonagePosition.STAY);
        SayHi();
        if (IsTutorialFinished) yield return DelayActivateMoving(Chance.Range(3, 8));
    }

    /// <summary>The doll stops to wave to the player, and walks on after a while.</summary>
    public void Hail()
    {
        KillAllMovements();
        AnimationController.FunAnimationThenIdle(Feeling.Wave, PersonagePosition.STAY);
        SayHi();
        ActivateMoving(Chance.Range(3, 8));
    }

    /// <summary>Says hello, unless the narrator speaks or another doll has just said it: then a wave is enough.</summary>
    void SayHi()
    {
        if (!StreamGroup.VOICE.Container().IsSoundPlayingAny() && AudioController.MayRepeat("hi", after: 4))
            ExclamationPlayer.Play(ExclamationType.HI, speed: VoiceSpeed);
    }

    /// <summary>Keeps the doll where it is. It can't be touched.</summary>
    public void ActivateBlockingMode()
    {
        ShowLifeTimer(false);
        WishesController.IsCanWish = false;
        MovementController.IsCanMove = false;
        EnableMainCollider(false);
        MovementController.StopRandomMoving();
        StandIdle();
        EnableObstaclesDetectionCollider(false);
    }

    /// <summary>Lets the doll walk on after so many seconds, and look ahead soon after that.</summary>
    public void ActivateMoving(float delay)
    {
        if (!MovementController.IsCanMove || !IsTutorialFinished || !Node.IsLive) return;
        Stop(ref delayActivateMoving);
        delayActivateMoving = Run(DelayActivateMoving(delay));
    }

    IEnumerator DelayActivateMoving(float delay)
    {
        yield return Wait.Seconds(delay);
        Stroll();
        yield return Wait.Seconds(2);
        StartCheckActivities(true);
        delayActivateMoving = null;
    }

    void Stroll()
    {
        AnimationController.SetWalkAnimation();
        MovementController.StartRandomMoving();
        EnableObstaclesDetectionCollider(true);
    }

    /// <summary>Stops whatever the doll is doing, so that it stands still. Its patience begins anew.</summary>
    public void KillAllMovements()
    {
        idleTime = 0;
        BreakCoroutines();
        EnableObstaclesDetectionCollider(false);
        Node.KillTweens();
        AnimationController.BreakCoroutines();
        MovementController.StopPointMoving();
        ActivityComponent.KillAllMovements();
        TakerComponent.KillAllMovements();
    }

    /// <summary>Ends everything that the doll does by itself.</summary>
    public void BreakCoroutines()
    {
        Stop(ref activityCheckingCoroutine);
        Stop(ref useActivityCoroutine);
        Stop(ref onCompleteIndicatorCoroutine);
        Stop(ref delayActivateMoving);
        Stop(ref sayWantItCoroutine);
        activityState?.StopPlay();
        takerState?.StopPlay();
    }

    static void Stop(ref Routine? routine)
    {
        routine?.Stop();
        routine = null;
    }

    /// <summary>Clears everything that belongs to the doll's visit, because it leaves the floor.</summary>
    public void ResetActions()
    {
        BreakCurrentActivity();
        ForceBreakCurrentTaker();
        BreakCurrentDialog();
        KillAllMovements();
        CompleteIndicator.StopFill();
        MovementController.IsCanMove = MovementController.Initialized = false;
        WishesController.StartRestartWish(false);
        WishesController.HideWishCloud();
        WishesController.IsCanWish = WishesController.WishCompleted = false;
        (WishesController.UsedTakerObject, WishesController.UsedActivityObject) = (null, null);
        BreakLifeTimer();
        lifeTimerInitialized = false;
        StartDragDirectionChecking(false);
        EnableMainCollider(false);
        ShowShine(true);
        PriorityController.SavePriorityIndex(this);
    }

    /// <summary>Sends the doll to the point of the floor that the player has tapped.</summary>
    public void SetFloorPositionController_indicatorPositionSet(Vector2 position)
    {
        if (!MovementController.IsCanMove) return;
        KillAllMovements();
        AnimationController.SetWalkAnimation();
        EnableMainCollider(true);
        EnableObstaclesDetectionCollider(true);
        MovementController.StartPhysicMoveTo(position, needToStop: false);
    }

    public void OnStartGame()
    {
        WishesController.StartWish();
        Stroll();
        StartCheckActivities(true);
    }

    public IEnumerator SayNoNo(Action? then = null) => Say(Feeling.No, then);

    public IEnumerator SayWantIt(Action? then = null) => Say(Feeling.Want, then);

    public IEnumerator SayThanks(Action? then = null) => Say(Feeling.Laugh, then);

    IEnumerator Say(int feeling, Action? then)
    {
        AnimationController.FunAnimation(feeling, loop: true);
        yield return Wait.Seconds(AnimationController.GetAnimationDuration(AnimationController.Animations.funAnimations[feeling]));
        then?.Invoke();
    }
}
