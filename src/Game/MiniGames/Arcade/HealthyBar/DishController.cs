/*
 * Runs the making of one dish, from the first ingredient to serving. Init builds the product, one
 * tool for each ingredient group, and registers the slots with MoveController. That controller
 * then asks for ingredients through TypeToShow, and each request either shows the next piece of
 * the present tool or brings in another one. When it reports the end, the button appears, and
 * pressing it hands the dish to IsFinished.
 */
using Common.Kit.FreshBar;
using static Game.MiniGames.Arcade.HealthyBar.HealthyBarScene;
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>
/// Lets the child put a salad or a sandwich together, piece by piece. The ingredients come on plates; honey comes in its pot, which is
/// tapped.
/// </summary>
sealed class DishController : Component
{
    static readonly Vector2 showPosition = new(-4.3f, -3.6f), hidenPosition = new(-18, -3.6f), bowl = new(3.5f, -2),
        board = new(3.6f, -3.7f);

    readonly ApplyButton finish;
    readonly MoveController moving;
    readonly List<KitchenItem> items = [];
    KitchenItem? kitchen;
    /// <summary>
    /// The index of the present tool's piece in turn: ChangeTool sets it to 0, and each further
    /// request for the same type adds one, so three leaves get 0, 1 and 2.
    /// </summary>
    int scaleItem = -1;

    public DishController(Node canvas, MoveController moving)
    {
        (finish, this.moving) = (ApplyButton.AddAlone(canvas, "Serve"), moving);
        moving.TypeToShow += KitchenItemsMoving;
        moving.IsFinished += ShowButton;
    }

    /// <summary>Called with the dish when it is served.</summary>
    public event Action<Node>? IsFinished;

    public Product CurentProduct { get; private set; } = null!;

    public void Init(DishVariant dish)
    {
        CurentProduct = Node.Add("Product", dish.Kind == DishType.Sandwich ? board : bowl).Add(new Product { Dish = dish });
        foreach (var (group, slots) in CurentProduct.ItemsInDishes)
        {
            items.Add(AddTool(group, slots));
            foreach (var slot in slots) moving.Add(slot);
        }
        Run(async () =>
        {
            // The slots are all registered before this wait ends and moving starts.
            await Delay.Seconds(1);
            moving.Init();
        });
    }

    KitchenItem AddTool(ItemsInDish group, Slot[] slots)
    {
        if (group.ItemType == ItemType.Honey)
        {
            var pot = HonneyPot.AddTo(Node, hidenPosition, () => slots[0].Node.WorldPosition);
            pot.Finish += moving.HonneySlot;
            return pot;
        }
        // Tells the layers of a sandwich from the pieces of a salad by their picture:
        // "layer-cheese" gets -0.1, "cut-cheese" 0.85.
        var plate = KitchenItem.AddPlate(Node, hidenPosition, group.ItemType, group.Places.Length, moving,
            above: group.Picture.StartsWith("layer") && group.Piece == null ? -0.1f : 0.85f);
        plate.SetItemsSettings(group);
        return plate;
    }

    void KitchenItemsMoving(ItemType type)
    {
        if (kitchen?.Itemtype == type && kitchen.Next != null) kitchen.Scale(++scaleItem);
        else Run(() => ChangeTool(type));
    }

    async Task ChangeTool(ItemType type)
    {
        // The first tool has none to replace, so it comes without this wait.
        if (kitchen != null)
        {
            await Delay.Seconds(0.5f);
            await kitchen.MoveTo(hidenPosition, 0.8f);
        }
        // A type can occur twice, as bread does below and on top of a sandwich. The plate whose
        // Next is null is passed over, so the second request finds the top slice. The honey pot is
        // taken without that test.
        kitchen = items.First(tool => tool.Itemtype == type && (tool is HonneyPot || tool.Next != null));
        moving.ItemPosition = kitchen;
        kitchen.Scale(scaleItem = 0);
        await kitchen.MoveTo(showPosition, 1.5f);
        // Set up only after the tool has arrived, and the hint follows that.
        kitchen.Init();
        moving.StartTutorial();
    }

    void ShowButton() => Run(async () =>
    {
        kitchen?.MoveTo(hidenPosition, 2).Forget();
        // The last piece may be placed before the product is ready, so the button waits for that.
        await Delay.Until(() => CurentProduct.IsReady);
        finish.OnClicked += Finish;
        finish.Show();
        DefaultHintService.Of(Node).StartButtonHint(finish.Node);
    });

    void Finish()
    {
        // Unsubscribes first, so that a second tap can't serve the dish again.
        finish.OnClicked -= Finish;
        finish.Hide();
        DefaultHintService.Of(Node).CancelHint();
        var dish = CurentProduct.Node;
        Praise(dish, tray: CurentProduct.Dish.Kind == DishType.Sandwich ? 0 : 1);
        // The shrinking and the move are only started, so listeners of IsFinished get the dish
        // while it is still under way.
        dish.ScaleTo(0.5f, 0.5f);
        dish.MoveTo(FinalPosition + new Vector2(0, CurentProduct.Dish.Kind == DishType.Sandwich ? 0.4f : 2), 0.5f);
        IsFinished?.Invoke(dish);
    }
}
