using Game.Reception.Salon;

namespace Game.Reception.Hub.Cabinets;

/// <summary>Which rooms of a floor are open. They open from the hall outwards, one after the other, and stay open for good.</summary>
public sealed class CabinetsActivationController : Component
{
    /// <summary>From the last room's door to the end of the world.</summary>
    public const float BeyondLastDoor = 16.45f;

    /// <summary>From the hall outwards.</summary>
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

    /// <summary>Its room is the next one on its side.</summary>
    public bool IsCanOpenBall(MasterBallController ball) =>
        NextOf(ball.IsLeftSideCabinet ? leftBlockers : rightBlockers)?.cabinetType == ball.GetCabinetType();

    /// <summary>It is paid: the room is the player's, whatever happens while the ball opens.</summary>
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

    /// <summary>Where the way to the right ends: at the first closed room.</summary>
    public float GetFirsRightBlockerPosition() => FirstClosed(rightBlockers) ?? GetLastRightBlockerPosition();
    public float GetFirsLeftBlockerPosition() => FirstClosed(leftBlockers) ?? GetLastLeftBlockerPosition();

    /// <summary>The end of the world.</summary>
    public float GetLastRightBlockerPosition() => rightBlockers[^1].Node.WorldPosition.X + BeyondLastDoor;
    public float GetLastLeftBlockerPosition() => leftBlockers[^1].Node.WorldPosition.X - BeyondLastDoor;

    float? FirstClosed(IReadOnlyList<RoomBlockerController> side) => NextOf(side)?.Node.WorldPosition.X;

    RoomBlockerController? NextOf(IReadOnlyList<RoomBlockerController> side) =>
        side.FirstOrDefault(room => !IsCabinetActive(room.cabinetType));
}
