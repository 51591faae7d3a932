/*
 * Keeps the lists from which GameController fills its panels. OnCreate puts in the permanent looks
 * and creates two loaders for each feast, one for decorations and one for accessories. A loader's
 * assets are callbacks that attach an Offer to a spawned node; when the loader reports its nodes,
 * the offers are read back and inserted into the lists. Only new accessories raise an event, since
 * decorations are read when their panel opens.
 */
namespace Game.MiniGames.Fashion.Accessories;

/// <summary>The contents of the workshop's two panels: the things that are always there, and those that feasts add.</summary>
sealed class ScrollsController : Component
{
    readonly List<ChoiceItem> accessoryButtons = [];
    /// <summary>
    /// A copy, so that inserting a feast's stones leaves the shared array DecorationData.All
    /// unchanged.
    /// </summary>
    readonly List<DecorationData> decorButtons = [.. DecorationData.All];
    EventContentItemsLoader[] _eventDecorItemsLoaders = [], _eventAccessoryButtonsLoaders = [];

    /// <summary>A feast has brought more accessories.</summary>
    public event Action? OnAccessoriesAdded;

    public required AccessoryKind Kind { get; init; }

    public IReadOnlyList<ChoiceItem> AccessoryButtons => accessoryButtons;

    /// <summary>The stones that suit an accessory.</summary>
    public IReadOnlyList<DecorationData> DecorButtonsFor(Accessory accessory) =>
        [.. decorButtons.Where(accessory.DecorationsData.Contains)];

    protected override void OnCreate()
    {
        // Two shapes in three looks give the ids 0 to 5, the same numbers by which
        // Accessory.Contains finds the shape.
        var looks = Enumerable.Range(0, AccessoryKind.Shapes * AccessoryKind.Looks);
        accessoryButtons.AddRange(looks.Select(look => new ChoiceItem(look, Workshop.Art[Kind.Picture(look)])));
        _eventDecorItemsLoaders = [.. EventAccessories.All.Select(feast => AddLoader(feast.Event,
            feast.Decorations.Select(decoration => Asset(decoration.UniqueID, decoration.Icon, decoration))))];
        // A feast without a shape of this kind still gets a loader, but with no assets.
        _eventAccessoryButtonsLoaders = [.. EventAccessories.All.Select(feast => AddLoader(feast.Event,
            feast.Shapes.Where(shape => shape.Type == Kind.Type).SelectMany(ButtonsOf)
                .Select(item => Asset(item.UniqueID, item.Picture, item))))];
        foreach (var loader in _eventDecorItemsLoaders) loader.OnSpawned += AddDecorations;
        foreach (var loader in _eventAccessoryButtonsLoaders) loader.OnSpawned += AddAccessories;
    }

    protected override void OnDestroy()
    {
        foreach (var loader in _eventDecorItemsLoaders) loader.OnSpawned -= AddDecorations;
        foreach (var loader in _eventAccessoryButtonsLoaders) loader.OnSpawned -= AddAccessories;
    }

    EventContentItemsLoader AddLoader(Event feast, IEnumerable<(string, Action<Node>)> assets) =>
        Node.Add(new EventContentItemsLoader { Event = feast, Parent = Node, Assets = [.. assets] });

    /// <summary>
    /// Pairs an id with a callback that runs later, on the spawned node. T has to match the type
    /// that the handler requires: DecorationData for stones, ChoiceItem for accessories.
    /// </summary>
    static (string, Action<Node>) Asset<T>(string id, string picture, T offer) => (id, node =>
    {
        Picture.Load(picture);
        node.Add(new Offer<T>(offer));
    }
    );

    /// <summary>
    /// Ids continue from the shape's first look: the Easter bag starts at 6, so its buttons are 6,
    /// 7 and 8, and the first has the unique id accessory-Bags-6. A price above 0 locks each look
    /// separately.
    /// </summary>
    static IEnumerable<ChoiceItem> ButtonsOf(EventShape shape) => shape.Pictures.Select((picture, i) =>
        new ChoiceItem(shape.FirstLook + i, Workshop.Art[picture])
        {
            Lock = shape.Price > 0 ? LockType.Paid : LockType.Free, Price = shape.Price, UniqueID = shape.UniqueIDOf(shape.FirstLook + i),
        });

    /// <summary>Adds a feast's decorations at the front, where a child sees them at once.</summary>
    void AddDecorations(IReadOnlyList<Node> spawned) =>
        decorButtons.InsertRange(0, spawned.Select(node => node.Require<Offer<DecorationData>>().Value));

    /// <summary>Adds a feast's accessories right behind the first one.</summary>
    void AddAccessories(IReadOnlyList<Node> spawned)
    {
        // Position 1 exists because OnCreate has already added the permanent looks. Each insertion
        // pushes the earlier ones back, so 6, 7, 8 end up as 0, 8, 7, 6, 1.
        foreach (var node in spawned) accessoryButtons.Insert(1, node.Require<Offer<ChoiceItem>>().Value);
        // An empty delivery raises no event, which spares the open panel a needless rebuild.
        if (spawned.Count > 0) OnAccessoriesAdded?.Invoke();
    }

    /// <summary>
    /// Carries a plain value on a node, so that it can be fetched by type once the node has been
    /// spawned.
    /// </summary>
    sealed class Offer<T>(T value) : Component
    {
        public T Value => value;
    }
}
