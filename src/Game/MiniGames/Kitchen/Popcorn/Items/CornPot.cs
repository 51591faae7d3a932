namespace Game.MiniGames.Kitchen.Popcorn.Items;

/// <summary>The glass pot. Raw corn rises in it with every spoonful, pops, and leaves the pot by thirds. Its node is at its foot.</summary>
sealed class CornPot : Component, IGrabObjectsObject, IPourObjectsObject
{
    const int Arcs = 3;

    /// <summary>
    /// The heights of the heaps: that of raw corn is measured at its foot, that of popcorn at the middle of its round top.
    /// </summary>
    const float RawEmpty = -1.7f, RawFull = 0.14f, PoppedHidden = -0.6f, PoppedFull = 2.14f, PoppedEmpty = -2.5f;

    static readonly StageArt art = CookingPopCornScene.Art;

    readonly List<Corn> corns = [];
    Node originalCornsContainer = null!, popCornsContainer = null!;
    Sprite oil = null!;
    Particles steam = null!;
    int currentAddCount, currentGrabCount, popped;

    public required RetractableGameObject Retractable { get; init; }

    /// <summary>The place of the closed lid.</summary>
    public Node LidContainer { get; private set; } = null!;

    public IReadOnlyList<Corn> Corns => corns;
    public IReadOnlyList<Node> GrabObjects => [.. corns.Select(corn => corn.Node)];
    public DragZoneObject TargetToGrab { get; private set; } = null!;
    public DragZoneObject TargetToPour { get; private set; } = null!;

    public static CornPot AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("CornPot", at);
        node.Add(new SortingGroup { SortingOrder = PopcornDepth.Near });
        return node.Add(new CornPot { Retractable = node.WaitOutside(new(14, 0), 0.7f) });
    }

    protected override void OnCreate()
    {
        art.Put(Node, "pot-shadow");
        art.Put(Node, "pot-back", order: PopcornDepth.Back);
        var inside = Node.Add("Inside");
        var walls = Node.Add("Walls", new(0, RawFull + 3.5f)).Add(Mask.Rectangle(new(5.08f, 7), 0.8f));
        inside.Add(new SortingGroup { SortingOrder = PopcornDepth.Heap, Mask = walls });
        popCornsContainer = inside.Add("Popcorn", new(0, PoppedHidden));
        art.Put(popCornsContainer, "popcorn-heap", order: 1);
        originalCornsContainer = inside.Add("Corn", new(0, RawEmpty));
        art.Put(originalCornsContainer, "corn-heap", order: 2);
        popCornsContainer.Active = false;
        for (var i = 0; i < CornSpoon.Spoonfuls * (CornSpoon.Slots + 2); i++)
        {
            var corn = Corn.AddKernel(originalCornsContainer, new(Chance.Range(-2.2f, 2.2f), Chance.Range(1.1f, 1.6f))).Add<Corn>();
            corn.OnPop += Rise;
            corns.Add(corn);
        }
        oil = art.Put(Node, "pot-oil", new(0, 0.12f), PopcornDepth.Grains + 1);
        oil.Tint = Color.Clear;
        art.Put(Node, "pot-front", order: PopcornDepth.VesselFront).Node.Add(new LargeThing());
        LidContainer = Node.Add("LidContainer", art.Point("pot-back", "lid"));
        steam = Node.Add("Steam", new(0, 4.3f)).Add(new Particles(Effects.Steam with { Area = new(3, 0.2f) }, PopcornDepth.VesselFront + 2)
        {
            StartsByItself = false,
        });
        TargetToGrab = DragZoneObject.AddTo(Node, new(0, 4.3f), 1.1f, PopcornDepth.VesselFront + 3);
        TargetToPour = DragZoneObject.AddTo(Node, new(0, 4.8f), 1.1f, PopcornDepth.VesselFront + 3);
    }

    public void Pour(float duration)
    {
        currentAddCount++;
        var height = RawEmpty + (RawFull - RawEmpty) / CornSpoon.Spoonfuls * currentAddCount;
        originalCornsContainer.MoveYTo(height, duration).With(Ease.Linear);
    }

    /// <summary>Lets oil gather at the bottom.</summary>
    public void AddOil(float seconds) => oil.FadeTo(0.6f, seconds);

    /// <summary>Fills in all corn and the oil at once, for a game that is started at a later step.</summary>
    public void FillAtOnce() => (originalCornsContainer.Y, oil.Tint) = (RawFull, Color.White.WithAlpha(0.6f));

    /// <summary>Moves a popped kernel onto the popcorn, which rises as the raw corn becomes less.</summary>
    void Rise(Corn corn)
    {
        const float seconds = 0.35f;
        var share = ++popped / (float)corns.Count;
        popCornsContainer.Active = true;
        corn.Node.SetParent(popCornsContainer);
        corn.JumpTo(PlaceOnHeap(popped));
        popCornsContainer.MoveYTo(float.Lerp(PoppedHidden, PoppedFull, share), seconds);
        originalCornsContainer.MoveYTo(float.Lerp(RawFull, RawEmpty, share * share), seconds);
        if (popped == 1) oil.FadeTo(0, 2);
    }

    /// <summary>
    /// Returns a kernel's place in one of three arcs below the round top of the heap. Neighbours in an arc come one after the other.
    /// </summary>
    Vector2 PlaceOnHeap(int number)
    {
        const float halfWidth = 2.1f, height = 2;
        var inArc = corns.Count / Arcs;
        var x = halfWidth * (2 * (number * 7 % inArc + 0.5f) / inArc - 1);
        return new(x, height * MathF.Sqrt(1 - x * x / 5.4f) - number / inArc * 0.6f);
    }

    public List<Node> Grab(int grabCount, float duration)
    {
        originalCornsContainer.Active = false;
        currentGrabCount++;
        var height = PoppedFull - (PoppedFull - PoppedEmpty) / CornSpoon.Spoonfuls * currentGrabCount;
        popCornsContainer.MoveYTo(height, duration).With(Ease.Linear);
        return [.. corns.TakeRandom(grabCount).Select(corn => corn.Node)];
    }

    public void PlaySteamParticle() => steam.Play();

    public void StopSteamParticle() => steam.Stop();
}
