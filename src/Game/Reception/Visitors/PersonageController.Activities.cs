/*
 * Runs what a doll does with its surroundings. Once a second a ray ahead may start a talk with
 * another doll or send this one to a place, which it leaves after one to two minutes to stroll and
 * look again. The PlayReactions and BreakReactions pairs pass on what was taken or let go to the
 * listeners, the wishes and the state objects. When the busy time is over, IndicatorFinish pays,
 * takes the thing away and decides whether the doll stays, walks on or asks for its wish again.
 */
using Game.Characters.Voices;
using Game.Economy;
using Game.Economy.Counters;
using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Visitors;

/// <summary>Looking about, using things and places, and being paid for a wish that was met.</summary>
public sealed partial class PersonageController
{
    /// <summary>How far a doll sees, and how far from others it begins to talk, in units.</summary>
    const float Sight = 3, TalkingDistance = 2, SameHeight = 0.3f;

    const int Reward = 5;

    /// <summary>
    /// After a break this holds the break state, not null. It is null before the first use, or when
    /// there is no state for the type; the same goes for takerState.
    /// </summary>
    IActivityState? activityState;
    ITakerState? takerState;
    Routine? delayBreakActivityCoroutine;

    /// <summary>Looks ahead once a second: for somebody to talk to, or a free place.</summary>
    public void StartCheckActivities(bool start)
    {
        // Stopping first keeps two loops from running side by side; with false, this is all that
        // happens.
        Stop(ref activityCheckingCoroutine);
        if (start && Node.IsLive) activityCheckingCoroutine = Run(ActivityChecking());
    }

    IEnumerator ActivityChecking()
    {
        while (true)
        {
            // The wait comes before the look, so a doll that has just begun to stroll does nothing
            // for a second.
            yield return Wait.Seconds(1);
            ActivitiesRayCheck();
        }
    }

    /// <summary>
    /// Takes the first hit that qualifies and then returns, so one check starts one talk or one
    /// walk at the most.
    /// </summary>
    void ActivitiesRayCheck()
    {
        var (place, direction) = (Node.WorldPosition, MovementController.Direction);
        foreach (var hit in Physics.Ray(place + new Vector2(0, EyeHeight), new(direction, 0), Sight))
        {
            if (hit.Collider.Node.Get<ActivityTaker>() is not { } taker || taker == TakerComponent) continue;
            // Mirrors X so that positive means ahead on either side: looking left (-1) from X 5, a
            // taker at X 3 gives (3 - 5) * -1 = 2.
            var way = (taker.Node.WorldPosition - place) * new Vector2(direction, 1);
            if (taker.TakerType == TakerType.PERSONAGE)
            {
                // The other doll must be more than 2 units ahead, at nearly the same height and
                // free. One that is 1.5 units away is passed over, and the next hit is tried.
                if (way.X <= TalkingDistance || MathF.Abs(way.Y) >= SameHeight || taker.Node.Get<PersonageController>() is not { IsFreeToTalk: true } other) continue;
                Meet(other);
                return;
            }
            // A place has to lie ahead and above the doll's own position; one at exactly the same
            // height is passed over.
            if (way.X <= 0 || way.Y <= 0 || !IsInviting(taker)) continue;
            GoTo(taker);
            return;
        }
    }

    /// <summary>At half the height of a doll, where seats and other dolls are.</summary>
    const float EyeHeight = 1;

    /// <summary>It is strolling about: nobody and nothing has its attention.</summary>
    public bool IsFreeToTalk => !GoOnTakerFromRaycast && !IsPlayActivity && !IsOnDialog && !IsOnTaker && !IsOnDraging && MovementController is { IsCanMove: true, IsGoingOnSwimsuitPosition: false };

    /// <summary>
    /// The cabinet rules a place out only when it is known to be inactive: without a controller the
    /// answer is null, which is not false, so the place still counts.
    /// </summary>
    bool IsInviting(ActivityTaker taker) =>
        taker.IsForAvatarUsed && taker.IsCanBeStanded(ActivityComponent) && taker.IsCanUsed(ActivityComponent) && !PersonageRaycastWishProvider.IsRaycastException(taker)
        && ScriptsController.Instance?.floorController?.IsCabinetActive(taker.CabinetType) != false;

    /// <summary>
    /// Only this doll is marked as the one who began, but both enter the dialogue state before they
    /// are connected, so neither counts as free any more when the talk starts.
    /// </summary>
    void Meet(PersonageController other)
    {
        IsHeDialogStarted = true;
        OnStartDialog();
        other.OnStartDialog();
        CommunicationController.ConectPersonage(other);
        CommunicationController.StartDialogWithPersonage();
    }

    /// <summary>The doll walks to a place by itself, and stays there for a while.</summary>
    public void GoTo(ActivityTaker place)
    {
        // Makes IsFreeToTalk false while the doll is on its way. The flag falls again when a place
        // or a thing has been taken.
        GoOnTakerFromRaycast = true;
        KillAllMovements();
        useActivityCoroutine = Run(UseActivity(place));
    }

    IEnumerator UseActivity(ActivityTaker place)
    {
        place.SetActivity(ActivityComponent);
        // The stay is counted from SetActivity. GoOn then runs within the same coroutine, so
        // stopping useActivityCoroutine also stops the leaving.
        yield return Wait.Seconds(Chance.Range(60, 120));
        yield return GoOn();
    }

    /// <summary>Leaves what it had and walks away.</summary>
    IEnumerator GoOn()
    {
        EnableMainCollider(true);
        // The thing is given back before the doll leaves its place, and both happen before it
        // strolls. Looking about starts last, about five seconds later.
        if (IsPlayActivity) BreakCurrentActivity();
        BreakCurrentTaker();
        yield return Wait.Seconds(3);
        Stroll();
        yield return Wait.Seconds(2);
        useActivityCoroutine = null;
        StartCheckActivities(true);
    }

    /// <summary>A place has taken the doll.</summary>
    public void PlayReactionsOnTaker(ActivityTaker taker)
    {
        takerTaken?.Invoke(taker);
        WishesController.UsedTakerObject = taker;
        KillAllMovements();
        // Floors and elevators neither raise the priority nor make the doll wonder about a place
        // it did not wish for.
        if (taker.TakerType is not (TakerType.FLOOR or TakerType.ELEVATOR))
        {
            PriorityController.UpPriorityIndex();
            if (!WishesController.IsItWishedTaker(taker)) ExclamationPlayer.Play(ExclamationType.THOUGHTFUL);
        }
        takerState = PersonageTakersStateController.GetCurrentActionState(taker.TakerType, this);
        takerState?.Play(taker);
        GoOnTakerFromRaycast = false;
    }

    public void BreakReactionsOnTaker(ActivityTaker taker)
    {
        takerFree?.Invoke(taker);
        WishesController.UsedTakerObject = null;
        // The old state has to stop before the field is overwritten, as nothing else here refers
        // to it. The break state then takes its place and plays.
        takerState?.StopPlay();
        takerState = PersonageTakersStateController.GetCurrentBreakActionState(taker.TakerType, this);
        takerState?.Play(taker);
    }

    /// <summary>The doll was given a thing.</summary>
    public void PlayReactionsOnActivity(Activity activity)
    {
        activityTaken?.Invoke(activity);
        WishesController.UsedActivityObject = activity;
        IsPlayActivity = true;
        KillAllMovements();
        // A delayed break left over from an earlier thing would otherwise take the new one away.
        StopDelayBreakActivityCoroutine();
        if (WishesController.IsItWishedActivity(activity))
        {
            ExclamationPlayer.PlayActivitySuccessSound();
            WishesController.StartRestartWish(false);
        }
        else ExclamationPlayer.Play(ExclamationType.THOUGHTFUL);
        // Holds for wished and unwished things alike. IndicatorFinish starts the reset again if a
        // wish is still open.
        WishesController.StopResetWish();
        activityState = PersonageActivitiesSatesController.GetCurrentActionState(activity.ActivityType, this);
        activityState?.Play(activity);
        GoOnTakerFromRaycast = false;
        PriorityController.UpPriorityIndex();
    }

    public void BreakReactionsOnActivity(Activity activity)
    {
        activityFree?.Invoke(activity);
        WishesController.UsedActivityObject = null;
        activityState?.StopPlay();
        activityState = PersonageActivitiesSatesController.GetCurrentBreakActionState(activity.ActivityType, this);
        activityState?.Play(activity);
        AnimationController.SetIdleAnimation(CurrentPosition, IsHasBackgroundActivity, false);
    }

    /// <summary>For uses that meet the wish themselves.</summary>
    public void ProcessWishedActivity(float wishCompleteTime)
    {
        ExclamationPlayer.PlayActivitySuccessSound();
        WishesController.HideWishCloud();
        StartFillCompleteIndicator(wishCompleteTime);
        // The collider stays off while the doll is busy; IndicatorFinish or GoOn turns it on
        // again.
        EnableMainCollider(false);
    }

    /// <summary>Shows for how long the doll is busy. At the end it is paid for, and the doll goes on.</summary>
    public void StartFillCompleteIndicator(float time)
    {
        CompleteIndicator.Show(true);
        CompleteIndicator.SetFillTime(time);
        CompleteIndicator.StartFill();
    }

    public void OnCompleteIndicatorFinished(bool start)
    {
        Stop(ref onCompleteIndicatorCoroutine);
        if (start && Node.IsLive) onCompleteIndicatorCoroutine = Run(IndicatorFinish());
    }

    /// <summary>
    /// Pays and frees the doll, then takes one of three ways: it stays on a place that keeps dolls,
    /// it walks off with a new wish started, or it shows its open wish and walks after saying it.
    /// </summary>
    IEnumerator IndicatorFinish()
    {
        AddLifeTimer(0.1f);
        FillTimerSlider();
        // Can be called after every use, since AddResources pays only when a wish was completed.
        AddResources(Reward);
        EnableMainCollider(true);
        BreakCurrentActivity();
        if (IsOnTaker && GetCurrentTaker() is { KeepsDolls: true } place)
        {
            // Giving the thing back does not end the stay here, so the place's own state is played
            // again instead of leaving.
            takerState?.Play(place);
            WishesController.StartRestartWish(true);
            yield break;
        }
        if (IsOnTaker)
        {
            BreakCurrentTaker();
            yield return Wait.Seconds(2);
            StandIdle();
        }
        onCompleteIndicatorCoroutine = null;
        if (WishesController.IsHasNoWish)
        {
            WishesController.StartRestartWish(true);
            ActivateMoving(Chance.Range(2, 5));
            yield break;
        }
        WishesController.ShowWishCloud();
        Stop(ref sayWantItCoroutine);
        // Walking is handed over as a callback, so that SayWantIt decides when it begins.
        sayWantItCoroutine = Run(SayWantIt(() => ActivateMoving(0)));
        WishesController.StartResetWish();
    }

    /// <summary>Pays for a wish that was met, once.</summary>
    public void AddResources(int count)
    {
        if (!WishesController.WishCompleted) return;
        // Cleared before paying, so a second call for the same wish adds nothing.
        WishesController.WishCompleted = false;
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += count;
        ResourceViewInteractive.Accrue(count, ResourceType.Diamonds, Node.WorldPosition);
    }

    /// <summary>The doll gives back whatever it holds.</summary>
    public void BreakCurrentActivity()
    {
        TakerComponent.ResetActivity(null);
        IsPlayActivity = false;
    }

    public void DelayBreakCurrentActivity(float delay)
    {
        // Only the latest delay counts: a new call drops the one still waiting.
        StopDelayBreakActivityCoroutine();
        delayBreakActivityCoroutine = Run(DelayBreakActivity());

        IEnumerator DelayBreakActivity()
        {
            yield return Wait.Seconds(delay);
            // The run is over but for the break itself, so the field no longer points to it when
            // BreakCurrentActivity calls other code.
            delayBreakActivityCoroutine = null;
            BreakCurrentActivity();
        }
    }

    public void StopDelayBreakActivityCoroutine() => Stop(ref delayBreakActivityCoroutine);

    /// <summary>The doll gets up. A dragged one is off its place already.</summary>
    public void BreakCurrentTaker()
    {
        if (!IsOnDraging) ActivityComponent.ResetTaker();
    }

    /// <summary>The doll is off its place at once.</summary>
    public void ForceBreakCurrentTaker() => ActivityComponent.ForceRecetTaker();

    public ActivityTaker? GetCurrentTaker() => ActivityComponent.currentTaker;
}
