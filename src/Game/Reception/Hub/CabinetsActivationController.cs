namespace Game.Reception.Hub;

/// <summary>Which rooms of a floor are open. They open from the hall outwards, one after the other, and stay open for good.</summary>
public sealed class CabinetsActivationController : Component
{
    /// <summary>From the last room's door to the end of the world.</summary>
    public const float BeyondLastDoor = 16.45f;

    /// <summary>From the hall outwards.</summary>
    public required IReadOnlyList<RoomBlockerController> leftBlockers { get; init; }
    public required IReadOnlyList<RoomBlockerController> rightBlockers { get; init; }

    List<CabinetType> activeCabinetsList = [];

    public bool IsCabinetActive(CabinetType cabinet) => activeCabinetsList.Contains(cabinet);

    public IReadOnlyList<CabinetType> GetActiveCabinets() => activeCabinetsList;

    protected override CreateOrder Order => CreateOrder.Early;

    protected override void OnCreate() => activeCabinetsList = [.. SaveManager.GetActiveCabinets().Select(cabinet => (CabinetType)cabinet)];

    /// <summary>Where the way to the right ends: at the first closed room.</summary>
    public float GetFirsRightBlockerPosition() => FirstClosed(rightBlockers) ?? GetLastRightBlockerPosition();
    public float GetFirsLeftBlockerPosition() => FirstClosed(leftBlockers) ?? GetLastLeftBlockerPosition();

    /// <summary>The end of the world.</summary>
    public float GetLastRightBlockerPosition() => rightBlockers[^1].Node.WorldPosition.X + BeyondLastDoor;
    public float GetLastLeftBlockerPosition() => leftBlockers[^1].Node.WorldPosition.X - BeyondLastDoor;

    float? FirstClosed(IReadOnlyList<RoomBlockerController> side) =>
        side.FirstOrDefault(room => !IsCabinetActive(room.cabinetType))?.Node.WorldPosition.X;
}
