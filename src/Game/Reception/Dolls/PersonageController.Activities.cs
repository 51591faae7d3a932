using Common.Kit.Lessons;
using Game.Reception.Activities;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;

namespace Game.Reception.Dolls;

/// <summary>The part of a doll that uses things and places, and is paid for a wish that was met.</summary>
public sealed partial class PersonageController
{
    /// <summary>Diamonds for each wish that is met, wherever that happens.</summary>
    public const int WishReward = 5;

    IActivityState? activityState;
    ITakerState? takerState;
    Routine? delayBreakActivityCoroutine;

    /// <summary>The place on which the doll began to enjoy its wish.</summary>
    ActivityTaker? enjoying;

    /// <summary>True for a doll that can't be taken now, but <see cref="Come">comes</see> when the player pulls at it.</summary>
    public bool MayCome => IsOnTaker && takerState?.MayCome == true;

    public void Come() => takerState?.Come();

    /// <summary>Called when a place has taken the doll.</summary>
    public void PlayReactionsOnTaker(ActivityTaker taker)
    {
        takerTaken?.Invoke(taker);
        WishesController.UsedTakerObject = taker;
        KillAllMovements();
        if (taker.TakerType is not (TakerType.FLOOR or TakerType.ELEVATOR))
        {
            PriorityController.UpPriorityIndex();
            if (!GoOnTakerFromRaycast && !WishesController.IsItWishedTaker(taker) && PlaceKinds.Find(taker.TakerType) is not { Delights: true })
                Wonder();
        }
        takerState = PersonageTakersStateController.GetCurrentActionState(taker.TakerType, this);
        takerState?.Play(taker);
    }

    /// <summary>The doll says "hmm" to something that the player has given it without a wish.</summary>
    void Wonder()
    {
        if (AudioController.MayRepeat("hmm", after: 10)) ExclamationPlayer.Play(ExclamationType.THOUGHTFUL, speed: VoiceSpeed);
    }

    public void BreakReactionsOnTaker(ActivityTaker taker)
    {
        takerFree?.Invoke(taker);
        WishesController.UsedTakerObject = null;
        takerState?.StopPlay();
        takerState = PersonageTakersStateController.GetCurrentBreakActionState(taker.TakerType, this);
        takerState?.Play(taker);
    }

    /// <summary>Called when the doll was given a thing.</summary>
    public void PlayReactionsOnActivity(Activity activity)
    {
        activityTaken?.Invoke(activity);
        WishesController.UsedActivityObject = activity;
        KillAllMovements();
        StopDelayBreakActivityCoroutine();
        if (WishesController.IsItWishedActivity(activity))
        {
            ExclamationPlayer.PlayActivitySuccessSound(VoiceSpeed);
            WishesController.StartRestartWish(false);
        }
        else Wonder();
        WishesController.StopResetWish();
        activityState = PersonageActivitiesSatesController.GetCurrentActionState(activity.ActivityType, this);
        Doing = activityState is CarryItemState ? Occupation.CarriesThing : Occupation.UsesThing;
        activityState?.Play(activity);
        PriorityController.UpPriorityIndex();
    }

    public void BreakReactionsOnActivity(Activity activity)
    {
        Doing = Occupation.Nothing;
        activityFree?.Invoke(activity);
        WishesController.UsedActivityObject = null;
        activityState?.StopPlay();
        activityState = PersonageActivitiesSatesController.GetCurrentBreakActionState(activity.ActivityType, this);
        activityState?.Play(activity);
        AnimationController.SetIdleAnimation(CurrentPosition, false, false);
        GoOnWithTaker();
    }

    /// <summary>Lets a doll on a place go on with what it does there.</summary>
    public void GoOnWithTaker()
    {
        if (GetCurrentTaker() != null) takerState?.Resume();
    }

    /// <summary>Begins to enjoy a thing whose use meets the wish by itself.</summary>
    public void ProcessWishedActivity(float wishCompleteTime)
    {
        ExclamationPlayer.PlayActivitySuccessSound(VoiceSpeed);
        WishesController.HideWishCloud();
        StartFillCompleteIndicator(wishCompleteTime);
    }

    /// <summary>Shows for how long the doll is busy. At the end it is paid for, and the doll goes on.</summary>
    public void StartFillCompleteIndicator(float time)
    {
        TutorialAction.NextState(TutorialSteps.SwipeToWishPosition);
        enjoying = GetCurrentTaker();
        CompleteIndicator.Show(true);
        CompleteIndicator.SetFillTime(time);
        CompleteIndicator.StartFill();
    }

    /// <summary>True while the doll is busy with something that it likes. Only a pull takes it away from that, no tap.</summary>
    public bool IsEnjoying => Doing == Occupation.UsesThing || CompleteIndicator.Node.Active;

    /// <summary>
    /// Ends what the doll enjoys, because the player lifts it. A wish that was met is paid all the same, and another one shows again.
    /// </summary>
    public void StopEnjoying()
    {
        if (!IsEnjoying) return;
        CompleteIndicator.StopFill();
        AddResources(WishReward);
        BreakCurrentActivity();
        WishAgain();
    }

    public void OnCompleteIndicatorFinished(bool start)
    {
        Stop(ref onCompleteIndicatorCoroutine);
        if (start && Node.IsLive) onCompleteIndicatorCoroutine = Run(IndicatorFinish());
    }

    IEnumerator IndicatorFinish()
    {
        AddLifeTimer(0.1f);
        FillTimerSlider();
        var isPaid = WishesController.WishCompleted;
        AddResources(WishReward);
        if (IsOnTaker && GetCurrentTaker() != enjoying) yield break; // the doll has moved on since, perhaps into the elevator
        EnableMainCollider(true);
        BreakCurrentActivity();
        var hasWish = WishAgain();
        if (IsOnDraging) yield break; // the place where the doll is dropped decides what comes next
        if (GetCurrentTaker() is { KeepsDolls: true } place)
        {
            takerState?.Play(place);
            yield break;
        }
        if (IsOnTaker)
        {
            BreakCurrentTaker();
            yield return Wait.Seconds(2);
            StandIdle();
        }
        onCompleteIndicatorCoroutine = null;
        if (hasWish)
        {
            Stop(ref sayWantItCoroutine);
            sayWantItCoroutine = Run(SayWantIt(() => ActivateMoving(0)));
            yield break;
        }
        if (isPaid) AnimationController.FunAnimationThenIdle(Feeling.Cheer, PersonagePosition.STAY);
        ActivateMoving(Chance.Range(2, 5));
    }

    /// <summary>Shows the wish that has waited meanwhile. Without one, the doll is ready for the next after a pause.</summary>
    /// <returns>Whether the doll has a wish.</returns>
    bool WishAgain()
    {
        if (WishesController.IsHasNoWish)
        {
            WishesController.StartRestartWish(true);
            return false;
        }
        WishesController.ShowWishCloud();
        WishesController.StartResetWish();
        return true;
    }

    /// <summary>Pays for a wish that was met, once.</summary>
    public void AddResources(int count)
    {
        if (!WishesController.WishCompleted) return;
        WishesController.WishCompleted = false;
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += count;
        ResourceViewInteractive.Accrue(count, ResourceType.Diamonds, Node.WorldPosition);
        Particles.Show(Effects.Hearts, Node.WorldPosition + new Vector2(0, 2.4f), order: FloorDepth.Cloud);
    }

    /// <summary>Takes back whatever the doll holds.</summary>
    public void BreakCurrentActivity() => TakerComponent.ResetActivity(null);

    public void DelayBreakCurrentActivity(float delay)
    {
        StopDelayBreakActivityCoroutine();
        delayBreakActivityCoroutine = Run(DelayBreakActivity());

        IEnumerator DelayBreakActivity()
        {
            yield return Wait.Seconds(delay);
            delayBreakActivityCoroutine = null;
            BreakCurrentActivity();
        }
    }

    public void StopDelayBreakActivityCoroutine() => Stop(ref delayBreakActivityCoroutine);

    /// <summary>Lets the doll get up from its place.</summary>
    public void BreakCurrentTaker() => ActivityComponent.ResetTaker();

    /// <summary>Takes the doll off its place at once.</summary>
    public void ForceBreakCurrentTaker() => ActivityComponent.ForceRecetTaker();

    public ActivityTaker? GetCurrentTaker() => ActivityComponent.currentTaker;
}
