using Game.MiniGames.Kitchen.Coffee.Data;

namespace Game.MiniGames.Kitchen.Coffee.Order;

/// <summary>A glass cup. Its node is at its foot.</summary>
sealed class CoffeeCup(CoffeeCupData data) : Component
{
    static readonly StageArt art = MakingCoffeeScene.Art;

    Sprite shadow = null!;
    float bottom, top;

    public CoffeeCupData Data => data;

    /// <summary>The place where a dragged ingredient has arrived.</summary>
    public DragZoneObject IngredientsTarget { get; private set; } = null!;

    public SortingGroup Group { get; private set; } = null!;

    /// <summary>The cup's content; null while it is empty.</summary>
    public CoffeeReceiptCupPreset? CoffeeReceiptCupPreset { get; private set; }

    /// <summary>Whether the cup belongs to an order, and so stays with its guest.</summary>
    public bool IsOccuped => CoffeeReceiptCupPreset != null;

    /// <summary>The width of the cup's opening, in units.</summary>
    public float Width => art.Number(data.Picture + "-back", "wide") / 100;

    /// <summary>The middle of the cup's rim, from its foot.</summary>
    public Vector2 Rim => art.Point(data.Picture + "-back", "rim");

    protected override void OnPlaced()
    {
        if (shadow != null) return;
        Group = Node.Get<SortingGroup>() ?? Node.Add(new SortingGroup { SortingOrder = CoffeeDepth.Cup });
        shadow = art.Put(Node, data.Picture + "-shadow", order: CoffeeDepth.Back);
        art.Put(Node, data.Picture + "-back", order: CoffeeDepth.Back + 1);
        art.Put(Node, data.Picture + "-front", order: CoffeeDepth.Glass);
        var room = art.Points(data.Picture + "-back", "inside");
        (bottom, top) = (room.Min(point => point.Y), room.Max(point => point.Y));
        IngredientsTarget = DragZoneObject.AddTo(Node, Rim, radius: 0.8f, order: CoffeeDepth.Ring);
    }

    /// <summary>Returns the height of a liquid's surface above the foot.</summary>
    /// <param name="level">The level as a share of the room inside.</param>
    public float HeightAt(float level) => bottom + (top - bottom) * level;

    /// <summary>Lets the cup land on the counter.</summary>
    public void Change()
    {
        shadow.Node.Active = false;
        new Appear().Apply(Node).OnDone(() => shadow.Node.Active = true);
        AudioController.PlaySound("coffee-cup");
    }

    public CoffeeReceiptCupPreset InitReceiptInside(CoffeeReceiptData receipt) =>
        CoffeeReceiptCupPreset = Node.Add("Coffee").Add(new CoffeeReceiptCupPreset(receipt, this));

    /// <summary>Called when the cup is taken off the counter. It stops steaming, because the mist would hide the guest's face.</summary>
    public void Lift()
    {
        shadow.Node.Active = false;
        CoffeeReceiptCupPreset?.StopSteam();
    }
}
