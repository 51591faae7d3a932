namespace Game.MiniGames.Kitchen.Popcorn.Items;

/// <summary>A vessel from which the spoon takes corn or popcorn.</summary>
interface IGrabObjectsObject
{
    DragZoneObject TargetToGrab { get; }
    Node Node { get; }
    IReadOnlyList<Node> GrabObjects { get; }

    /// <summary>Takes out random grains, while the heap sinks.</summary>
    List<Node> Grab(int grabCount, float duration);
}

/// <summary>A vessel into which the spoon is emptied. What falls in is drawn between its back and its front.</summary>
interface IPourObjectsObject
{
    DragZoneObject TargetToPour { get; }
    Node Node { get; }

    void Pour(float duration);
}
