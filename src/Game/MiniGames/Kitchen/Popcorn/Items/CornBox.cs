/*
 * Builds the vessel that the spoon scoops raw kernels from. AddTo parks it 14 units to the left
 * until its Retractable is shown, and OnCreate layers back, heap, kernels and front so that the
 * corn lies inside. Each Grab sinks the heap one step and hands over kernels, which then leave the
 * box's own list.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Items;

/// <summary>The box of raw corn, which is empty after three scoops.</summary>
sealed class CornBox : Component, IGrabObjectsObject
{
    const int GetCornCount = 3;
    const float Full = 1.85f, Empty = 1, Size = 0.8f;

    static readonly StageArt art = CookingPopCornScene.Art;

    readonly List<Node> corns = [];
    Node cornContainer = null!;
    int currentGrabCount;

    public required RetractableGameObject Retractable { get; init; }
    public DragZoneObject TargetToGrab { get; private set; } = null!;
    public IReadOnlyList<Node> GrabObjects => corns;

    public static CornBox AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("CornBox", at);
        node.Add(new SortingGroup { SortingOrder = PopcornDepth.Things });
        return node.Add(new CornBox { Retractable = node.WaitOutside(new(-14, 0), 0.6f) });
    }

    protected override void OnCreate()
    {
        art.Put(Node, "box-shadow");
        art.Put(Node, "box-back", order: PopcornDepth.Back);
        cornContainer = Node.Add("Heap", new(0, Full));
        art.Put(cornContainer, "corn-heap", order: PopcornDepth.Heap).Node.Scale = new(Size);
        const int count = GetCornCount * CornSpoon.Slots;
        // Spreads 3 * 8 = 24 kernels evenly from x = -1.85 to 1.85; dividing by count - 1 puts the
        // last one exactly on the right end.
        for (var i = 0; i < count; i++)
            corns.Add(Corn.AddKernel(cornContainer, new(-1.85f + 3.7f * i / (count - 1), Chance.Range(1.1f, 1.35f))));
        art.Put(Node, "box-front", order: PopcornDepth.VesselFront);
        TargetToGrab = DragZoneObject.AddTo(Node, new(0, 3.1f), 1, PopcornDepth.VesselFront + 1);
    }

    public List<Node> Grab(int grabCount, float duration)
    {
        currentGrabCount++;
        // The height follows from the number of grabs: 1.85 sinks to about 1.57, 1.28 and then 1.
        // GetCornCount must therefore match the spoonfuls that the mission takes.
        cornContainer.MoveYTo(Full - (Full - Empty) / GetCornCount * currentGrabCount, duration).With(Ease.Linear);
        return corns.TakeRandom(grabCount);
    }
}
