using Common.Kit.Lessons;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Dolls;
using Game.Reception.Halls;
using Game.Reception.Lessons;

namespace Game.Reception.Hub;

public enum ElevatorTutorialStep : byte
{
    MoveCameraToElevator = 0, TeleportDollUnderElevator = 1, DragDollToElevator = 2, SelectSecondFloor = 3, ShowElevatorUIPanel = 4,
    SelectThirdFloor = 5, Finish = 6,
}

/// <summary>
/// Teaches the elevator once, after the fitting room: a hand shows how a doll gets in and where the second floor is, and on that floor the
/// button that calls the elevator from everywhere.
/// </summary>
public sealed partial class TutorialForElevator : Component
{
    public const string TutorialKey = "TutorialElevatorFinish", ElevatorFingerCompleteKey = "elevatorFingerCompleteKey",
        ElevatorUnlockedKey = "isElevatorUnlocked";

    const int SecondFloor = 1;
    const float BeforeStart = 1, BeforeHand = 0.5f, LookAround = 7, Glide = 0.8f, Stray = 3;

    /// <summary>The seconds after which a doll that is busy is fetched for the lesson, unless a game is about to begin.</summary>
    const float LongBusy = 12;

    /// <summary>The seconds without a touch after which a child that has begun to play on the second floor may be shown the button.</summary>
    const float BetweenGames = 10;

    FingerTutorial? hand;

    /// <summary>The doll that was asked to stand still; another one may take its place.</summary>
    PersonageController? waiting;

    Node? mark;
    bool hasBegun;

    /// <summary>The lesson, while it waits for its turn and while it is going on; null at other times.</summary>
    public static TutorialForElevator? Instance { get; private set; }

    public static bool IsFinished => Preferences.HasKey(TutorialKey);

    /// <summary>True while only the lesson moves the view and chooses the floor.</summary>
    public static bool IsTeaching => Instance is { hasBegun: true } && !IsFinished;

    /// <summary>True if the player knows how to get to other floors.</summary>
    public static bool IsLearned =>
        FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance) ? IsFinished : MainGameController.Instance?.IsTutorialFinidhed() != false;

    /// <summary>True if the elevator is open to the player: to one who has learned it, and on every floor but the first.</summary>
    public static bool MayRide => !IsOn(Scenes.ReceptionFloor_1) || IsLearned;

    /// <summary>True for a floor that may be chosen. During the lesson that is only the second one.</summary>
    public static bool MayChoose(int floor) => MayRide || IsTeaching && floor == SecondFloor;

    public ElevatorTutorialStep CurrentStep { get; private set; }

    static ScriptsController Floor => ScriptsController.Instance!;
    static ElevatorController Elevator => Floor.floorController.elevatorController!;

    protected override void OnStart()
    {
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance) || IsFinished || Instance != null) return;
        Instance = this;
        Run(Teach());
    }

    /// <summary>
    /// Waits until the lesson before this one is over, and the doll's farewell from the cabinet where she was. If the child has seated her
    /// meanwhile, she may enjoy it for a while, but not for as long as she would stay there.
    /// </summary>
    IEnumerator AwaitTurn()
    {
        for (float quiet = 0, busy = 0; quiet < BeforeStart || !TutorialForFittingRoom.IsFinished
            || busy is > 0 and < LongBusy || LessonStage.IsGoingToPlay;)
        {
            if (LessonHand.IsCovered && TutorialForFittingRoom.IsFinished) yield return ShowWayOut();
            yield return null;
            quiet = Pointer.IsDown || LessonHand.IsCovered ? 0 : quiet + Time.Delta;
            busy = Pupil() is { } pupil && IsBusy(pupil) ? busy + Time.Delta : 0;
        }
    }

    IEnumerator Teach()
    {
        yield return AwaitTurn();
        hasBegun = true;
        Preferences.SetInt(ElevatorUnlockedKey, 1);
        yield return ShowElevator();
        while (!IsFinished)
        {
            yield return ShowNext();
            yield return Wait.Seconds(BeforeHand);
        }
    }

    static bool IsOn(Scenes floor) => World.Scene?.Name == floor.ToString();

    IEnumerator ShowElevator()
    {
        Enter(ElevatorTutorialStep.MoveCameraToElevator);
        var place = Elevator.Node.WorldPosition;
        MakeRoom();
        LookThere();
        yield return Wait.Seconds(Glide);
        Tell("STEP 1");
        AudioController.PlaySound("sfx_unlock_the_elevator");
        Particles.Show(Effects.Stars with { Burst = 30, Area = new(1.4f, 2) }, place + new Vector2(0, 2), order: FloorDepth.Cloud);
        Enter(ElevatorTutorialStep.TeleportDollUnderElevator);
        if (Pupil() is { IsOnDraging: false, IsOnElevator: false } doll) Halt(doll, WaitingPlace);
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>
    /// Shows how to bring a doll into the cabin, and then the button of the second floor. If the doll was taken out, the first step comes
    /// again.
    /// </summary>
    IEnumerator ShowNext()
    {
        var inside = Elevator.Passenger != null;
        if (LessonHand.IsCovered)
        {
            yield return ShowWayOut();
            yield break;
        }
        if (Pupil() is not { } doll)
        {
            yield return CallPupil();
            yield break;
        }
        if (IsOutOfSight)
        {
            LookThere();
            yield return Wait.Seconds(Glide);
        }
        if (inside)
        {
            Enter(ElevatorTutorialStep.SelectSecondFloor);
            doll.MovementController.IsCanMove = true;
            Elevator.ShowUIPanel(true);
            yield return Wait.Seconds(BeforeHand);
            hand = Tap(Elevator.FloorsButtonsPanel.ElevatorFloorButtons[SecondFloor].Node, TutorialAnimations.Tap_Down_Right_Rotation);
        }
        else
        {
            Enter(ElevatorTutorialStep.DragDollToElevator);
            if (HasStrayed(doll)) yield return BringBack(doll);
            KeepStill(doll);
            mark = Hops.AddArrow(Elevator.elevatorTaker.Node, 1.6f, FloorDepth.Shade);
            hand = FingerTutorial.Repeat(
                HandGesture.DragNDrop(1.2f, new FingerPlace(doll.Node, new(0, 1.3f)), new FingerPlace(Elevator.Node, new(0, 1.6f))));
        }
        yield return Wait.Until(() => IsFinished || !doll.Node.IsLive || Elevator.Passenger != null != inside || HasStrayed(doll)
            || IsOutOfSight || LessonHand.IsCovered);
        doll.MovementController.IsCanMove = true; // another doll may have been put into the cabin
        Rest();
        if (!inside && Elevator.Passenger != null) Tell("Completed = SetStepCompleted_DollInElevator = 3");
    }

    static FingerTutorial Tap(Node button, TutorialAnimations from) => FingerTutorial.Repeat(new Pointing(from, button).Gesture);

    /// <summary>Ends the first half of the lesson, because the elevator goes up, and takes the lesson along.</summary>
    public void SetStopFinger_SecondFloorSelected()
    {
        OvraDebug.Game.Log("<color=cyan>SAVE ELEVATOR TUTORIAL </color>");
        Preferences.SetInt(TutorialKey, 1);
        Preferences.Save();
        Rest();
        Tell("Completed = Set_STOPFINGER_SecondFloorSelected = 33");
        Node.SetParent(World.Persistent);
        Run(GoOnUpstairs());
    }

    IEnumerator GoOnUpstairs()
    {
        yield return Wait.Until(() => !IsOn(Scenes.ReceptionFloor_1) && World.Scene is not EmptyScene);
        if (IsOn(Scenes.ReceptionFloor_2)) yield return ShowButton();
        Node.Destroy();
    }

    /// <summary>
    /// Shows the button that calls the elevator from everywhere. A child that would rather play is reminded of it only in pauses.
    /// </summary>
    IEnumerator ShowButton()
    {
        Enter(ElevatorTutorialStep.ShowElevatorUIPanel);
        Tell("Completed = SetStepCompleted_SecondFloorSelected = 4");
        var (panel, pause) = (Elevator.FloorsButtonsPanel, LookAround);
        bool IsOver() => !IsOn(Scenes.ReceptionFloor_2) || panel.IsShown;
        for (var quiet = 0f; !IsOver(); quiet += Time.Delta)
        {
            if (Pointer.IsDown)
            {
                (quiet, pause) = (0, BetweenGames);
                Rest();
            }
            else if (hand == null && quiet >= pause && World.Scene!.Root.Find(ElevatorBuilding.OpenerName) is { } button)
                hand = Tap(button, TutorialAnimations.Tap_Up);
            yield return null;
        }
        Rest();
        if (!IsOn(Scenes.ReceptionFloor_2)) yield break;
        Enter(ElevatorTutorialStep.Finish);
        Preferences.SetInt(ElevatorFingerCompleteKey, 1);
        Tell("Completed = SetStepCompleted_ElevatorUIPanelTapped = 5");
    }

    void Enter(ElevatorTutorialStep step)
    {
        if (CurrentStep != step) Tell(step == ElevatorTutorialStep.ShowElevatorUIPanel ? "STEP 5 = Floor_2" : $"STEP {(int)step + 1}");
        CurrentStep = step;
        if (step == ElevatorTutorialStep.ShowElevatorUIPanel)
            World.Scene!.Root.GetBelow<ElevatorUIButtonTutorial>()?.CheckIfShouldBeVisible();
    }

    static void Tell(string what) => OvraDebug.Game.Log($"<color=cyan>TUTORIAL_Elevator = {what} </color>");

    void Rest()
    {
        hand?.Stop();
        hand = null;
        if (mark is { IsAlive: true }) mark.Destroy();
        mark = null;
    }

    protected override void OnDestroy()
    {
        Rest();
        if (Instance == this) Instance = null;
    }
}
