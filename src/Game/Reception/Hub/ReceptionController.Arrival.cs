using Game.Reception.Dolls;

namespace Game.Reception.Hub;

/// <summary>The part of a floor that lets the served doll come: by elevator, from a cabinet, or from the menu.</summary>
public partial class ReceptionController
{
    protected const float SteppingOut = 1;
    const float InTheCabin = 2.3f, Rim = 1.5f;

    /// <summary>How far to the side of the first doll her friends keep at first, so that none hides her.</summary>
    const float Aside = 1.5f;

    Routine? arrival;
    PersonageController? arriving;

    /// <summary>
    /// The place of the first doll after a visit to the menu, with nothing in front of it. If the floor opens with another view, she stands
    /// in the middle of that.
    /// </summary>
    public Vector2 FirstPlace { get; init; } = new(0, 18);

    protected TestDollList Roster => ScriptsController.Instance!.dollListController;

    protected override void OnStart()
    {
        elevatorController?.ActivateElevator(1);
        foreach (var game in GameRecords.All.Where(game => game.Floor == SceneLoader.GetCurrentScene() && game.Wish != WishTakerType.NONE))
            if (FindEntry(game.Cabinet) == null)
                OvraDebug.Game.Error($"{game.SceneClass.Name} belongs to this floor, which has no place for it.");
        arrival = Run(Arrive(MainGameController.Instance?.currentLocation ?? CabinetType.NONE));
    }

    IEnumerator Arrive(CabinetType from)
    {
        if (MainGameController.Instance?.IsTutorialFinidhed() == false) yield break; // the lessons bring the dolls that they need
        if (FloorsTransferDataProvider.IsCabinetElevatorEnterLogic(from) && elevatorController != null)
            yield return ProcessCharacterBackFromElevator();
        else if (FloorsTransferDataProvider.IsCabinetPositionEnterLogic(from)) ProcessCharacterBackFromPosition(from);
        else CharacterFirstTimeEnter();
    }

    protected virtual void CharacterFirstTimeEnter()
    {
        Roster.ServeSomebodyOfTheHall();
        if (BringServed() is not { } doll) return;
        doll.ActivateSimpleMode();
        Gather(doll);
    }

    /// <summary>Brings the served doll and her friends onto the floor. Returns null if nobody is served.</summary>
    protected PersonageController? BringServed()
    {
        Roster.LoadDollsForReception();
        Roster.ActivateDoll(MainGameController.Instance!.currentDollSkin);
        var doll = Served();
        doll?.Initialize();
        return doll;
    }

    /// <summary>Puts the served doll into the view, and the others around it.</summary>
    void Gather(PersonageController doll)
    {
        var view = GetScreen.FindCamera().View;
        var isSeen = MathF.Abs(FirstPlace.X - view.Center.X) < view.Width / 4;
        doll.MovementController.ComeInView(isSeen ? FirstPlace : FirstPlace with { X = view.Center.X });
        foreach (var friend in GetAllDolls().Where(friend => friend != doll)) Join(friend, doll.Node.WorldPosition.X);
    }

    /// <summary>
    /// Puts a doll near the first one that would be out of sight, so that a floor never opens on an empty hall, that the view's edge would
    /// cut, or that would stand right before or behind her.
    /// </summary>
    void Join(PersonageController friend, float first)
    {
        var view = GetScreen.FindCamera().View;
        var place = friend.Node.WorldPosition;
        var isWhole = view.Contains(place) && MathF.Abs(place.X - view.Center.X) <= view.Width / 2 - Rim;
        if (isWhole && MathF.Abs(place.X - first) >= Aside) return;
        Vector2 Near()
        {
            var x = Chance.Range(view.Min.X + Rim, view.Max.X - Rim - 2 * Aside);
            return Hall.OnFloor(new(x > first - Aside ? x + 2 * Aside : x, Chance.Range(yPersMIN, yPersMAX)));
        }
        friend.MovementController.SetOnPosition(ScriptsController.Instance!.freePlaces?.Find(Near, friend.Node) ?? Near());
    }

    /// <summary>The served doll. From now on, another one may be served.</summary>
    protected PersonageController? Served()
    {
        MainGameController.Instance!.setDollDataLocked = false;
        return GetCurrentDoll();
    }

    protected virtual IEnumerator ProcessCharacterBackFromElevator()
    {
        if (BringFromElevator() is { } doll)
        {
            doll.ActivityComponent.OnMoveStart += StopDollIncomeCoroutine;
            arriving = doll;
            PutInCabin(doll);
            yield return StayInCabin();
            doll.BreakCurrentTaker();
            yield return Wait.Seconds(SteppingOut);
            if (!doll.IsOnTaker) doll.MovementController.MakeRoom();
        }
        EndIncome();
    }

    /// <summary>Brings the served doll, and the others of the hall with it.</summary>
    protected virtual PersonageController? BringFromElevator()
    {
        Roster.LoadDollsForReception();
        Roster.LoadCurrentDollForReception(hide: true);
        return Served();
    }

    /// <summary>Waits until the cabin has arrived. If the player sends the doll on at once, it doesn't get out here.</summary>
    protected IEnumerator StayInCabin()
    {
        yield return Wait.Seconds(InTheCabin);
        yield return Wait.Until(() => !elevatorController!.IsRiding);
    }

    protected void PutInCabin(PersonageController doll)
    {
        doll.IsOnStartOnScene = true;
        doll.Node.WorldPosition = elevatorController!.elevatorTaker.Node.WorldPosition;
        doll.KillAllMovements();
        elevatorController.elevatorTaker.SetActivity(doll.ActivityComponent);
    }

    /// <summary>Ends the arrival, because the player has taken the doll out of the elevator before it could step out.</summary>
    void StopDollIncomeCoroutine()
    {
        arrival?.Stop();
        EndIncome();
    }

    void EndIncome()
    {
        MainGameController.Instance!.isFromElevator = false;
        if (arriving is not { } doll) return;
        arriving = null;
        doll.ActivityComponent.OnMoveStart -= StopDollIncomeCoroutine;
        if (!doll.IsOnTaker) doll.ShowLifeTimer(true);
        doll.IsOnStartOnScene = false;
    }

    /// <summary>Puts the doll before the cabinet from which it comes, where it says goodbye.</summary>
    protected virtual void ProcessCharacterBackFromPosition(CabinetType from)
    {
        Roster.LoadDollsForReception();
        Roster.LoadCurrentDollForReception(hide: false);
        if (Served() is not { } doll) return;
        doll.ShowLifeTimer(true);
        ReturnFrom(from, doll);
    }

    /// <summary>
    /// Lets the doll say goodbye to the cabinet. After photos and furniture the view is where it was, and everybody comes there.
    /// </summary>
    protected void ReturnFrom(CabinetType cabinet, PersonageController doll)
    {
        if (FindCabinetPose(cabinet) == null) Gather(doll);
        doll.OnBackSalonAction(cabinet);
    }

    protected override void OnEnable() => World.Quitting += PayForWishes;

    /// <summary>Pays for the wishes that are still being met, and saves the dolls of the hall for the next floor.</summary>
    protected override void OnDisable()
    {
        World.Quitting -= PayForWishes;
        PayForWishes();
        SaveManager.AddSkinsForReception([.. dollsPositionInReception.Select(doll => doll.SkinIndex)]);
    }

    void PayForWishes()
    {
        foreach (var doll in dolls.Where(doll => doll.WishesController.WishCompleted))
        {
            doll.WishesController.WishCompleted = false;
            ResourceSystem.GetResource(ResourceType.Diamonds).Count += PersonageController.WishReward;
        }
    }
}
