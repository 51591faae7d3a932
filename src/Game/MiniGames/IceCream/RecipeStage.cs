namespace Game.MiniGames.IceCream;

/// <summary>The places where a recipe puts its things.</summary>
/// <param name="Node">The parent of everything that stands on the table.</param>
/// <param name="Canvas">The canvas for panels.</param>
sealed record RecipeStage(Node Node, Node Canvas, ActionCamera Camera, MiniGameController Game)
{
    /// <summary>The height of the table's far edge in the drawing, and how much of a guest the table hides.</summary>
    const float TableEdge = 664, BehindTable = 2.35f;

    static readonly ActionCameraPreset whole = ActionCameraPreset.OnStage(0, 0, 1920, 1080);

    ApplyButton Apply => field ??= ApplyButton.AddTo(Canvas);

    /// <summary>Shows the whole stage at first. The recipe's steps move the view from then on.</summary>
    public DefaultCameraService Show(ActionCameraPreset usual) => Node.Add(new DefaultCameraService(Camera, whole, usual));

    /// <summary>Adds a panel of numbered choices, with the pictures "button-WHAT-0", "button-WHAT-1" and so on.</summary>
    public SelectableItemsPanel Offer(StageArt art, string what, int count) =>
        SelectableItemsPanel.AddTo(Canvas, [.. Enumerable.Range(0, count).Select(id => new ChoiceItem(id, art[$"button-{what}-{id}"]))],
            what, Apply);

    /// <summary>Adds a freezer. It is on the table only while something is to be frozen.</summary>
    public Fridge AddFridge()
    {
        var fridge = Fridge.AddTo(Node, StageArt.At(1590, 900));
        fridge.Node.Active = false;
        return fridge;
    }

    /// <summary>Adds the child's doll, who looks on from behind the table.</summary>
    public void AddGuest(float x)
    {
        const float size = 0.6f, head = 6;
        var edge = StageArt.At(0, TableEdge).Y;
        var place = Node.Add("Guest", new(x, edge));
        place.Add(new SortingGroup
        {
            SortingOrder = IceCreamDepth.Guest, Mask = place.Add("Above the table", new(0, head / 2)).Add(Mask.Rectangle(new(head, head))),
        });
        var guest = Onlooker.AddTo(place, new(0, -BehindTable), size);
        guest.Node.Add(new BoxCollider(2.6f, 3.8f) { Offset = new(0, 5.8f), IsTrigger = true }); // what is seen of her above the table
        place.Add(new Spectator { Half = 1 });
    }

    /// <summary>Shows the steps at the left edge, each with an icon that all kitchens share or with a picture's full name.</summary>
    public void ShowSteps(params (Enum Step, string Picture)[] steps) =>
        DefaultUIService.AddTo(Canvas, [.. steps.Select(step => (step.Step, KitchenEffects.Art[step.Picture]))]);
}
