using Game.Reception.Salon;

namespace Game.Reception.Hub.Cabinets;

/// <summary>Knows which rooms of a floor are open. They open from the hall outwards, one after the other, and stay open for good.</summary>
public sealed class CabinetsActivationController : Component
{
    /// <summary>The distance from the last room's door to the end of the world.</summary>
    public const float BeyondLastDoor = 16.45f;

    /// <summary>The blockers of the closed rooms on each side, from the hall outwards.</summary>
    public required IReadOnlyList<RoomBlockerController> leftBlockers { get; init; }
    public required IReadOnlyList<RoomBlockerController> rightBlockers { get; init; }

    public IReadOnlyList<MasterController> allMasters { get; init; } = [];

    List<CabinetType> activeCabinetsList = [];

    public bool IsCabinetActive(CabinetType cabinet) => activeCabinetsList.Contains(cabinet);

    public IReadOnlyList<CabinetType> GetActiveCabinets() => activeCabinetsList;

    protected override CreateOrder Order => CreateOrder.Early;

    protected override void OnCreate()
    {
        activeCabinetsList = [.. SaveManager.GetActiveCabinets().Select(cabinet => (CabinetType)cabinet)];
        foreach (var room in leftBlockers.Concat(rightBlockers))
        {
            var isOpen = IsCabinetActive(room.cabinetType);
            room.ShowHiddenObjects(isOpen);
            if (isOpen) ActivateMaster(room.cabinetType);
            else room.Activate();
        }
    }

    protected override void OnEnable()
    {
        MasterBallController.tapOn += MasterBallController_tapOn;
        MasterBallController.open += MasterBallController_open;
    }

    protected override void OnDisable()
    {
        MasterBallController.tapOn -= MasterBallController_tapOn;
        MasterBallController.open -= MasterBallController_open;
    }

    protected override void OnStart() => MarkNext();

    void MarkNext()
    {
        foreach (var side in (IReadOnlyList<RoomBlockerController>[])[leftBlockers, rightBlockers]) NextOf(side)?.SetBluredBlocker();
    }

    void ActivateMaster(CabinetType cabinet) => allMasters.FirstOrDefault(master => master.GetCabinetType() == cabinet)?.Node.Active = true;

    /// <summary>True if the ball's room is the next one on its side.</summary>
    public bool IsCanOpenBall(MasterBallController ball) =>
        NextOf(ball.IsLeftSideCabinet ? leftBlockers : rightBlockers)?.cabinetType == ball.GetCabinetType();

    /// <summary>Saves the room as soon as its ball is paid, so that it is the player's whatever happens while the ball opens.</summary>
    void MasterBallController_tapOn(MasterBallController ball)
    {
        SaveManager.SetActiveCabinet((int)ball.GetCabinetType());
        ball.OpenBall();
    }

    void MasterBallController_open(MasterBallController ball)
    {
        var cabinet = ball.GetCabinetType();
        if (IsCabinetActive(cabinet)
            || leftBlockers.Concat(rightBlockers).FirstOrDefault(room => room.cabinetType == cabinet) is not { } blocker) return;
        activeCabinetsList.Add(cabinet);
        blocker.ShowHiddenObjects(true);
        blocker.Deactivate();
        ActivateMaster(cabinet);
        MarkNext();
        var scripts = ScriptsController.Instance!;
        scripts.floorController.SetMaxXPersPosition(GetFirsRightBlockerPosition());
        scripts.floorController.SetMinXPersPosition(GetFirsLeftBlockerPosition());
        scripts.personsWishesController?.OnMasterBallController_open(cabinet);
    }

    /// <summary>The x at which the way ends: at the first closed room, or at the end of the world.</summary>
    public float GetFirsRightBlockerPosition() => FirstClosed(rightBlockers) ?? GetLastRightBlockerPosition();
    public float GetFirsLeftBlockerPosition() => FirstClosed(leftBlockers) ?? GetLastLeftBlockerPosition();

    /// <summary>The x of the world's end.</summary>
    public float GetLastRightBlockerPosition() => rightBlockers[^1].Node.WorldPosition.X + BeyondLastDoor;
    public float GetLastLeftBlockerPosition() => leftBlockers[^1].Node.WorldPosition.X - BeyondLastDoor;

    float? FirstClosed(IReadOnlyList<RoomBlockerController> side) => NextOf(side)?.Node.WorldPosition.X;

    RoomBlockerController? NextOf(IReadOnlyList<RoomBlockerController> side) =>
        side.FirstOrDefault(room => !IsCabinetActive(room.cabinetType));
}
