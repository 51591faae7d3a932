using Game.Reception.Activities;
using Game.Reception.Dolls;

namespace Game.Reception.Hub;

/// <summary>
/// The elevator of a floor. A doll in the cabin and a chosen floor make a ride: the doors close, the number wanders, and the other floor
/// comes. There the doors open again and let the doll out.
/// </summary>
public sealed class ElevatorController : Component
{
    const float Departure = 0.8f, LeavingSeconds = 4, ArrivingSeconds = 2, BeforeDoors = 0.5f;

    /// <summary>Half the width of the cabin, with some of the wall beside it.</summary>
    const float HalfCabin = 1.5f;

    /// <summary>
    /// The distance above or below the floor at which the cabin is last seen, and first seen again, and the seconds of its arrival and
    /// departure.
    /// </summary>
    const float Travel = 0.4f, Settling = 0.9f, Starting = 0.4f;

    Routine? ride;
    float cabinHeight;

    public required ReceptionController Floor { get; init; }

    /// <summary>The cabin as a place for dolls.</summary>
    public ActivityTaker elevatorTaker { get; set; } = null!;

    public required ElevatorDoors Doors { get; init; }
    public required ElevatorIndicatorPanel IndicatorPanel { get; init; }
    public required ElevatorFloorsButtonsPanel FloorsButtonsPanel { get; init; }

    /// <summary>The cabin's inside, and how it looks lit and dark.</summary>
    public required Sprite Box { get; init; }
    public required (Picture Lit, Picture Dark) BoxVariants { get; init; }

    /// <summary>The touch areas that open the panel of floors. The first one is the cabin.</summary>
    public required IReadOnlyList<ElevatorTapController> TapControllers { get; init; }

    /// <summary>The lock that holds the doors of some elevators until the key is found; null for others.</summary>
    public ElevatorLock? Lock { get; set; }

    /// <summary>The mark on the floor before the doors, which shows that a doll may be put here.</summary>
    public required Node ShadowHint { get; init; }

    /// <summary>The glitter at the open doors while a doll is carried about.</summary>
    public required Particles DragParticles { get; init; }

    /// <summary>The doll that stands in the cabin.</summary>
    public PersonageController? Passenger { get; private set; }

    /// <summary>True while the cabin is on its way and no floor can be chosen.</summary>
    public bool IsRiding => ride != null;

    /// <summary>
    /// True while the served doll waits in the cabin, where the player has put it, for a floor to be chosen, and while it rides: others that
    /// are touched meanwhile don't take its place. A doll that has just arrived gives way to them.
    /// </summary>
    public bool KeepsServed => Passenger is { } doll && doll.GetSkinIndex() == MainGameController.Instance?.currentDollSkin
        && (IsRiding || FloorsButtonsPanel.IsShown && !doll.IsOnStartOnScene);

    protected override void OnEnable()
    {
        Disable_ShadowHint();
        FloorsButtonsPanel.OnSelectedFloorIndex += MoveToFloor;
        foreach (var target in TapControllers) target.OnElevatorTap += Tap;
        TapControllers[0].OnOtherTap += TapElsewhere;
        TestShowButton.OnShowPanel += TapElsewhere;
        PersonageController.onDragStart += Invite;
        PersonageController.onDragEnd += StopInviting;
        ElevatorKeyController.OnUnlockElevator += Enable_ShadowHint;
    }

    protected override void OnDisable()
    {
        FloorsButtonsPanel.OnSelectedFloorIndex -= MoveToFloor;
        foreach (var target in TapControllers) target.OnElevatorTap -= Tap;
        TapControllers[0].OnOtherTap -= TapElsewhere;
        TestShowButton.OnShowPanel -= TapElsewhere;
        PersonageController.onDragStart -= Invite;
        PersonageController.onDragEnd -= StopInviting;
        ElevatorKeyController.OnUnlockElevator -= Enable_ShadowHint;
    }

    void Tap() => ShowUIPanel(true);

    /// <summary>Closes the panel, unless somebody waits in the cabin.</summary>
    void TapElsewhere()
    {
        if (Passenger == null) ShowUIPanel(false);
    }

    void Invite(PersonageController doll) => ShowDragFeedback(
        FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance) && (TutorialForElevator.MayRide || TutorialForElevator.IsTeaching));

    void StopInviting(PersonageController doll) => ShowDragFeedback(false);

    /// <summary>
    /// Sets up the cabin when the floor begins: it stands here, or comes after so many seconds with the doll that rides in it.
    /// </summary>
    public void ActivateElevator(float delay)
    {
        TurnLight(Passenger != null);
        // the ride was left for the menu
        if (MainGameController.Instance is not { isFromElevator: true }) ElevatorFloorsDataService.ResetMoveDirection();
        if (ElevatorFloorsDataService.LastMoveDirection == ElevatorMoveDirection.None)
        {
            Doors.Set(open: true);
            IndicatorPanel.SetIndicatorToFloorIndex(Math.Max(0, ElevatorFloorsDataService.GetCurrentFloorIndex()));
            ShadowHint.Active = MainGameController.Instance?.IsTutorialFinidhed() == true;
            return;
        }
        Doors.Set(open: false);
        SetCabin(Sign(ElevatorFloorsDataService.LastMoveDirection) * -Travel);
        IndicatorPanel.SetIndicatorToFloorIndex(ElevatorFloorsDataService.PreviousFloorIndex);
        Run(Arrive(delay));
    }

    IEnumerator Arrive(float delay)
    {
        yield return Wait.RealSeconds(delay);
        IndicatorPanel.MoveIndicatorToFloorIndex(ElevatorFloorsDataService.GetCurrentFloorIndex(), ArrivingSeconds);
        ElevatorFloorsDataService.ResetMoveDirection();
        yield return Wait.Seconds(BeforeDoors);
        MoveCabin(0, Settling).With(Ease.OutBack);
        AudioController.PlaySound("bell");
        if (!IsRiding) CloseDoor(false); // otherwise the cabin goes on at once
    }

    static int Sign(ElevatorMoveDirection direction) => direction == ElevatorMoveDirection.Up ? 1 : -1;

    /// <summary>Sets the height of the cabin and of the doll in it.</summary>
    void SetCabin(float height)
    {
        var by = height - cabinHeight;
        cabinHeight = height;
        Box.Node.Y += by;
        // the doll's node stays, because its place says what the doll is drawn in front of
        if (Passenger is { } doll) doll.MovementController.SkeletalBody.Position = new(0, MathF.Max(0, height));
    }

    Tween MoveCabin(float height, float seconds) => Tween.Value(cabinHeight, height, seconds, SetCabin).BoundTo(Node);

    /// <summary>
    /// Rides to the floor that the player has chosen. Somebody must ride: into an empty cabin, the served doll gets in.
    /// </summary>
    public void MoveToFloor(int index)
    {
        if (IsRiding || index == ElevatorFloorsDataService.GetCurrentFloorIndex()) return;
        PutDollIn();
        if (Passenger == null) return;
        ride = Run(Ride(index));
        ServiceFade.Announce();
    }

    IEnumerator Ride(int index)
    {
        var view = ScriptsController.Instance!.cameraFollow;
        var (place, seen) = (Node.WorldPosition, Camera.Main!.View);
        if (MathF.Abs(place.X - seen.Center.X) > seen.Width / 2 - HalfCabin)
            view.StartMove(place.X, place.Y, useTween: true, useClamp: true);
        yield return Wait.RealSeconds(Departure);
        if (Passenger is not { } doll) // the doll was taken out in the last moment
        {
            ride = null;
            ServiceFade.Announce(comes: false);
            CloseDoor(false);
            yield break;
        }
        if (TutorialForElevator.IsTeaching) TutorialForElevator.Instance?.SetStopFinger_SecondFloorSelected();
        AudioController.PlaySound("elevator-ride");
        doll.EnableMainCollider(false);
        ShowUIPanel(false);
        CloseDoor(true);
        SetWay(index);
        MoveCabin(Sign(ElevatorFloorsDataService.LastMoveDirection) * Travel, Starting).With(Ease.InSine);
        IndicatorPanel.MoveIndicatorToFloorIndex(index, LeavingSeconds);
        Floor.GoToNextFloor(index, doll.SkinsController);
    }

    static void SetWay(int index)
    {
        ElevatorFloorsDataService.SetMoveDirection(ElevatorFloorsDataService.GetMoveDirectionTargetFloorIndex(index));
        ElevatorFloorsDataService.SetPreviousFloorIndex(ElevatorFloorsDataService.GetCurrentFloorIndex());
    }

    /// <summary>Takes the first doll of the hall to another floor, while the cabin stands still.</summary>
    public void RequestFloorChange(int index)
    {
        ShowUIPanel(false);
        if (Floor.GetAllDolls().FirstOrDefault() is not { } doll) return;
        SetWay(index);
        Floor.GoToNextFloor(index, doll.SkinsController);
    }

    /// <summary>
    /// Puts the served doll into an empty cabin, or any other if that one isn't here. Who stands there already rides, and is the served one
    /// from now on.
    /// </summary>
    void PutDollIn()
    {
        var here = Floor.GetAllDolls();
        if (here.Count == 0) return;
        var served = FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance)
            ? here.Find(doll => doll.GetSkinIndex() == MainGameController.Instance?.currentDollSkin) : null;
        var doll = Passenger ?? served ?? Chance.Pick(here);
        MainGameController.Instance?.SetCurrentDollData(doll.GetSkinIndex(), doll.SkinsController.SwimsuitSkin);
        if (doll == Passenger) return;
        doll.StopEnjoying();
        doll.BreakCurrentDialog();
        doll.ForceBreakCurrentTaker();
        doll.KillAllMovements();
        elevatorTaker.SetActivity(doll.ActivityComponent);
    }

    public void CharacterInElevator(PersonageController doll)
    {
        Passenger = doll;
        doll.Shadow.Show(false); // the shadow would lie on the floor before the doors
        TurnLight(true);
        Disable_ShadowHint();
    }

    public void CharacterOutElevator()
    {
        Passenger?.Shadow.Show(true);
        if (cabinHeight != 0) Passenger?.MovementController.SkeletalBody.Position = default;
        Passenger = null;
        TurnLight(false);
        Enable_ShadowHint();
    }

    public void ShowUIPanel(bool show)
    {
        if (show && !IsRiding) FloorsButtonsPanel.Show();
        else FloorsButtonsPanel.Hide();
    }

    /// <summary>
    /// Opens or closes the panel, for the button on the screen. In an empty hall the panel stays closed, because nobody could ride.
    /// </summary>
    public void TogglePanel()
    {
        if (Lock is { IsOpen: false } closed)
        {
            closed.Rattle();
            return;
        }
        if (!FloorsButtonsPanel.IsShown && !Floor.IsPresentActiveDoll()) return;
        ScriptsController.Instance!.dollListController.Panel.Hide();
        ShowUIPanel(!FloorsButtonsPanel.IsShown);
    }

    /// <param name="close">True to close the doors, false to open them.</param>
    public void CloseDoor(bool close) => Doors.Open(!close);

    public void TurnLight(bool on) => Box.Picture = on ? BoxVariants.Lit : BoxVariants.Dark;

    public void Enable_ShadowHint() => ShadowHint.Active = true;

    public void Disable_ShadowHint() => ShadowHint.Active = false;

    public void ShowDragFeedback(bool show)
    {
        if (show && Doors.IsOpen) DragParticles.Play();
        else DragParticles.Stop();
    }
}
