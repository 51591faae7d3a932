namespace Game.Reception.Hub.Cabinets;

/// <summary>Closes a room until its master has come. Nothing behind it can be tapped, taken or used.</summary>
public sealed class RoomBlockerController : Component, IDragHitPriority, ITapIndexPrioryty.IPointerClickHandler, IDropHitPriority
{
    public int HitIndexDrag => HitChecker.Blocker;
    public int HitIndexTap => HitChecker.Blocker;
    public int HitIndexDrop => HitChecker.Blocker;

    public required CabinetType cabinetType { get; init; }

    /// <summary>The room's turn to be opened on its side, 0 for the first.</summary>
    public required int order { get; init; }

    /// <summary>The sign of the room that can be opened next, such as a spotlight.</summary>
    public Node? NextMark { get; init; }

    /// <summary>The nodes that are shown only when the room is open.</summary>
    public IReadOnlyList<Node> hiddenObjects { get; init; } = [];

    public Node GetPosition() => Node;
    public int GetOrder() => order;
    public CabinetType GetCabinetType() => cabinetType;

    public void ShowHiddenObjects(bool show)
    {
        foreach (var hidden in hiddenObjects) hidden.Active = show;
    }

    public void Activate() => Node.Active = true;
    public void Deactivate() => Node.Active = false;

    /// <summary>Shows that this room is the next one that can be opened.</summary>
    public void SetBluredBlocker() => NextMark?.Active = true;
}
