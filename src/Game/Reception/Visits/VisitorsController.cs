/*
 * Runs a loop that ends where it begins: SendVisitorToReception settles the next visitor and
 * starts a delay, Arrive walks it to the desk, and Leave takes it out and calls
 * SendVisitorToReception again. In between, a press on the visitor's sign opens the task panel,
 * and confirming there begins the task. The thanks start from Initialize, which finds in TaskInfo
 * that the task is done. These steps share currentVisitor, and the saved reception state tells the
 * next start whether to put a visitor at the desk or to begin the loop anew.
 */
using Game.Reception.Hub;
using Game.Reception.Indicators;
using Game.Reception.Visits.Tasks;

namespace Game.Reception.Visits;

/// <summary>
/// Leads the visits: one visitor at a time comes in, waits at the desk with a wish, gets a present when it has come true, and leaves. Then
/// the next one is on the way.
/// </summary>
public sealed class VisitorsController : Component
{
    const string Explanation = "narrator-25";
    /// <summary>
    /// JumpSeconds must stay below the one second of moment, because ThankAndLeave waits only that
    /// long after the jump has started. With 0.5 the gift arrives half a second before the joy.
    /// </summary>
    const float DoorSeconds = 0.6f, JumpSeconds = 0.5f, JoySeconds = 1.5f;

    /// <summary>The seconds until the next visitor comes, for visitors who don't wait for ever.</summary>
    const float Soonest = 15, Latest = 40;

    static readonly object leaveTime = Wait.Seconds(60), moment = Wait.Seconds(1);

    /// <summary>The way from the visitor's hand to the middle of the gift.</summary>
    static readonly Vector2 inHand = new(0.2f, 0.2f);

    Visitor? currentVisitor;
    /// <summary>
    /// Made in Initialize once visitors may come, so the steps that save the state must run after
    /// that.
    /// </summary>
    ReceptionStateManager receptionStateManager = null!;
    /// <summary>
    /// The countdown that ends in CurrentVisitorLeave. It is started only for visitors who don't
    /// wait for ever.
    /// </summary>
    Routine? leaveRoutine;

    public required VisitorSpawnCondition visitorSpawnCondition { get; init; }
    public required VisitorsFabric visitorsFabric { get; init; }
    public required PathContainer pathContainer { get; init; }
    public required TaskController taskController { get; init; }
    public required Door door { get; init; }
    public required DelayedCallComponent delayedCallComponent { get; init; }
    public required TaskPanel taskPanel { get; init; }
    public required VisitorIndication visitorIndication { get; init; }
    public required Box box { get; init; }

    /// <summary>
    /// Where this is on, the visitor has a saved look of its own, rings a bell and leaves after a
    /// while; otherwise it comes from a template and no countdown runs. VisitorsFabric reads the
    /// same switch, and both must agree.
    /// </summary>
    static bool IsRemoteVariant => FBRemoteConfig.IsOn(ConfigKey.AB_Client);

    /// <summary>The present visitor; null while nobody is in the house.</summary>
    public Visitor? CurrentVisitor => currentVisitor;

    protected override void OnEnable()
    {
        delayedCallComponent.OnCall += DelayedCallComponent_OnCall;
        taskPanel.OnTaskConfirm += TaskPanel_OnTaskConfirm;
        taskPanel.OnShufflePress += TaskPanel_OnShufflePress;
        taskPanel.OnHide += TaskPanel_OnHide;
        visitorIndication.OnPressedIfTargetVisible += VisitorIndication_OnPressedIfTargetVisible;
    }

    /// <summary>
    /// Mirrors OnEnable: a handler added there but not removed here would run twice once the
    /// component had been switched off and on.
    /// </summary>
    protected override void OnDisable()
    {
        delayedCallComponent.OnCall -= DelayedCallComponent_OnCall;
        taskPanel.OnTaskConfirm -= TaskPanel_OnTaskConfirm;
        taskPanel.OnShufflePress -= TaskPanel_OnShufflePress;
        taskPanel.OnHide -= TaskPanel_OnHide;
        visitorIndication.OnPressedIfTargetVisible -= VisitorIndication_OnPressedIfTargetVisible;
    }

    protected override void OnStart() => Initialize();

    void Initialize()
    {
        if (!visitorSpawnCondition.IsCanSpawn) return;
        // Replaces the 10 to 25 seconds set in VisitsBuilding, and must do so before the delay is
        // started below.
        if (IsRemoteVariant) (delayedCallComponent.MinDelay, delayedCallComponent.MaxDelay) = (Soonest, Latest);
        receptionStateManager = new();
        if (receptionStateManager.ReceptionState == ReceptionState.None) SendVisitorToReception();
        else
        {
            currentVisitor = visitorsFabric.GetLastVisitor();
            SetForceVisitorToReception();
        }
        // Comes last because the thanks need currentVisitor, which is set just above if the saved
        // state isn't None.
        if (TaskInfo.IsTaskWasComplete() && TaskInfo.TaskInProgress) ThankForTask();
    }

    void ThankForTask()
    {
        TaskInfo.TaskInProgress = false;
        // Read before a new task is drawn, since the gift belongs to the task that was done.
        var needsBox = taskController.Task.NeedBox;
        taskController.SetNewRandomTask();
        if (currentVisitor == null) return;
        SendCurrentVisitorAway(needsBox);
        if (needsBox) box.PlayAnimation();
    }

    /// <summary>Settles who comes next, and lets that visitor come after a while.</summary>
    public void SendVisitorToReception()
    {
        delayedCallComponent.StartDelayedCall();
        // Saved at the start of the delay, not on arrival: after a restart in the meantime,
        // Initialize finds a state other than None and puts the visitor at the desk without a
        // wait.
        receptionStateManager.SaveReceptionState(ReceptionState.ReceptionWait);
        visitorsFabric.GenerateNewVisitorID();
    }

    /// <summary>Puts the visitor at the desk as if there had been no break.</summary>
    public void SetForceVisitorToReception()
    {
        var visitor = currentVisitor!;
        visitor.Node.WorldPosition = pathContainer.Path.Last();
        MakeRoom(visitor);
        visitor.CharacterFlipComponent.FlipTo(RotationDirection.Right);
        visitor.SkeletalStateController.ActivateState(AvatarState.Idle);
        // A visitor whose task is done is about to be thanked, so it gets neither the bell nor a
        // countdown.
        if (!TaskInfo.IsTaskWasComplete()) Announce();
        visitorIndication.Show();
    }

    /// <summary>Moves the dolls aside whom the visitor would hide, or who would hide the visitor.</summary>
    static void MakeRoom(Visitor visitor)
    {
        const float beside = 1.5f;
        if (ScriptsController.Instance is not { freePlaces: { } places } scripts) return;
        foreach (var doll in scripts.floorController.GetAllDolls())
        {
            var place = doll.Node.WorldPosition;
            // Only the distance to the side counts. With the visitor at X = 4, a doll at 5.2 is
            // 1.2 away and moves if it is on no taker and its place isn't free; one at 5.5 is
            // exactly 1.5 away and stays.
            if (MathF.Abs(place.X - visitor.Node.WorldPosition.X) < beside && !doll.IsOnTaker && !places.IsFree(place, doll.Node))
                doll.MovementController.ComeInView(place);
        }
    }

    /// <summary>Rings the bell for visitors who don't wait for ever. Now and then the narrator says what it means.</summary>
    void Announce()
    {
        if (!IsRemoteVariant) return;
        AudioController.PlayUnlessPlaying("bell");
        if (AudioController.MayRepeat(Explanation, after: 600)) AudioController.PlayVoice(Explanation);
        StartLeaveRoutine();
    }

    void StartLeaveRoutine()
    {
        // Without this, an older countdown would go on beside the new one and lead the visitor out
        // a second time.
        leaveRoutine?.Stop();
        leaveRoutine = Run(CurrentVisitorLeave());
    }

    void DelayedCallComponent_OnCall() => Run(Arrive());

    IEnumerator Arrive()
    {
        var visitor = currentVisitor = visitorsFabric.GetLastVisitor();
        visitor.SkeletalStateController.ActivateState(AvatarState.Idle);
        visitor.CharacterFlipComponent.FlipTo(RotationDirection.Right);
        door.Open();
        yield return Wait.Seconds(DoorSeconds);
        yield return Walk(visitor, pathContainer.Path);
        door.Close();
        // Bell, countdown and sign wait for the end of the walk, so the minute isn't used up on
        // the way.
        Announce();
        visitorIndication.Show();
    }

    static IEnumerator Walk(Visitor visitor, IEnumerable<Vector2> path)
    {
        visitor.SkeletalStateController.ActivateState(AvatarState.Walk);
        visitor.SkinController.Doll.KeepStep(visitor.MovementComponent.Speed);
        visitor.MovementComponent.MoveTo(path);
        // MoveTo only starts the walk. Waiting here lets the callers close the door once the
        // visitor has passed.
        yield return Wait.While(() => visitor.MovementComponent.IsMove);
        visitor.SkeletalStateController.ActivateState(AvatarState.Idle);
    }

    /// <summary>Sends the visitor away after a minute in which nobody has looked after it.</summary>
    IEnumerator CurrentVisitorLeave()
    {
        yield return leaveTime;
        TaskInfo.TaskInProgress = false; // nobody waits for the task any more
        visitorIndication.Hide();
        // Saved before the walk out, so that a restart during it settles a new visitor instead of
        // putting this one back at the desk.
        receptionStateManager.SaveReceptionState(ReceptionState.None);
        yield return moment;
        yield return Leave(currentVisitor!);
    }

    public void SendCurrentVisitorAway(bool needsBox)
    {
        leaveRoutine?.Stop();
        visitorIndication.Hide();
        receptionStateManager.SaveReceptionState(ReceptionState.None);
        Run(ThankAndLeave(currentVisitor!, needsBox));
    }

    /// <summary>
    /// Before Leave begins, this takes 1 + 1.5 = 2.5 seconds without a gift and 1 + 1 + 1.5 = 3.5
    /// with one.
    /// </summary>
    IEnumerator ThankAndLeave(Visitor visitor, bool needsBox)
    {
        yield return moment;
        if (needsBox)
        {
            box.JumpTo(visitor.BonesContainer.HandRtAttach + inHand, JumpSeconds);
            visitor.SkeletalStateController.ActivateState(AvatarState.GetItem);
            yield return moment;
        }
        visitor.WishCloud.Show(Reaction.Emoji1);
        visitor.SkeletalStateController.ActivateState(AvatarState.Joy);
        yield return Wait.Seconds(JoySeconds);
        yield return Leave(visitor);
    }

    IEnumerator Leave(Visitor visitor)
    {
        visitor.WishCloud.Hide();
        visitor.SkeletalStateController.ActivateState(AvatarState.Idle);
        door.Open();
        yield return moment;
        // The way in, taken backwards, ends at the spawn point, where the visitor can be removed
        // behind the closed door.
        yield return Walk(visitor, pathContainer.Path.Reverse());
        door.Close();
        yield return moment;
        visitorsFabric.DestroyLastVisitor();
        currentVisitor = null;
        box.Node.Active = false;
        // Must follow the removal of the old visitor, because the delay started here ends in a new
        // currentVisitor.
        SendVisitorToReception();
    }

    void TaskPanel_OnTaskConfirm()
    {
        // Drops a press that comes while a scene is already loading, or the task would be begun
        // again.
        if (SceneLoaderBase.IsLoadingLevel()) return;
        if (MainGameController.Instance is { } game)
        {
            game.ResetVariables();
            if (IsRemoteVariant)
            {
                game.setDollDataLocked = false;
                // Hands on the number under which the visitor's look is saved, before the task
                // begins, so that the game has the visitor as its current doll.
                game.SetCurrentDollData(visitorsFabric.GetDollVisitorID(), "");
            }
        }
        taskController.Task.BeginTask();
    }

    void TaskPanel_OnShufflePress()
    {
        taskController.SetNewRandomTask();
        taskPanel.SetContent(taskController.Task.ID);
    }

    void TaskPanel_OnHide()
    {
        if (IsRemoteVariant) StartLeaveRoutine();
    }

    void VisitorIndication_OnPressedIfTargetVisible()
    {
        // The countdown rests while the panel is open; TaskPanel_OnHide starts it again with the
        // full 60 seconds.
        leaveRoutine?.Stop();
        taskPanel.SetContent(taskController.Task.ID);
        // There is a visitor here because the sign is shown after currentVisitor is set and hidden
        // before the visitor leaves.
        taskPanel.Show(currentVisitor!.SkinController.GetSkinVariant());
    }
}
