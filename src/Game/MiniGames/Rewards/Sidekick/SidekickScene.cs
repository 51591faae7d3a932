/*
 * Builds the ball machine corner as layers, with the room at the back, then the machines, the
 * buttons and the panel for the cards. The row of machines is made first, because the awning's
 * sign, the controller and the preview animation all work on it or its banners. One diamond
 * counter is handed to all machines, so balls and shuffles are paid from the same display.
 */
namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// The corner with the three ball machines. A ball costs diamonds, or was a present; it brings three cards, and each card opens a thing in
/// one of the games for good.
/// </summary>
public sealed class SidekickScene : Scene
{
    internal static readonly StageArt Art = new("minigames/rewards/sidekick");

    const int MachinesOrder = 2, ButtonsOrder = 5, RevealOrder = 20;

    /// <summary>The machines' prices, which count where the price list has none.</summary>
    static readonly (Rarity Rarity, int Price, int ShufflePrice, int Hidden)[] machines =
        [(Rarity.Common, 30, 5, 1), (Rarity.Uncommon, 60, 10, 1), (Rarity.Rare, 90, 15, 2)];

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE7EC") });
        Root.Add(new RandomMusicPlayer("ball-machines"));
        var room = Root.AddCanvas("Room").Node.AddFrame("Background", size: new(2400, 1440)).Node;
        room.Add(new BackgroundSetter
        {
            _image = room.Add(new Image { TakesTouches = false }),
            _spriteAssetReference = ("sidekick", "sidekick/room")
        });

        var row = Root.AddCanvas("Machines", MachinesOrder).Node;
        var buttons = Root.AddCanvas("Buttons", ButtonsOrder).Node;
        var counter = buttons.AddCounter();
        HomeButton.AddTo(buttons).Clicked += AnalyticsSender.LogCloseButton;

        var scroll = ScrollSnapping.AddTo(row);
        var prices = new PriceListGetter();
        prices.Awake();
        // The index of a machine is also its key in the price list: balls come first, then
        // shuffles in the same order. The rare machine has index 2, so its ball price is entry 2
        // and its shuffle price entry 3 + 2 = 5. Reordering the table would mix up the prices.
        Banner[] banners = [.. machines.Select((machine, i) => Banner.AddTo(scroll.Content, machine.Rarity, i, new()
        {
            Price = PriceOr(prices.GetPrice((BallPriceType)i), machine.Price),
            ShufflePrice = PriceOr(prices.GetPrice((BallPriceType)(machines.Length + i)), machine.ShufflePrice),
            HiddenItems = machine.Hidden, Counter = counter,
        }))];
        scroll.Banners = banners;
        AddAwning(row, scroll);

        var panel = ItemsPanel.AddTo(Root, RevealOrder);
        var controller = Root.Add(new BannersController { Banners = banners });
        Root.Add(new BannerItemsPreviewMediator { Controller = controller, Panel = panel });
        Root.Add(new InputsLocker { Controller = controller, Receivers = [row.Add<AlphaGroup>(), buttons.Add<AlphaGroup>()] });
        Root.Add(new BannersPreviewAnimation { Scroll = scroll });
    }

    /// <summary>
    /// Zero and negative prices count as missing: 0 with a usual price of 15 gives 15.
    /// </summary>
    static int PriceOr(int price, int usual) => price > 0 ? price : usual;

    static void AddAwning(Node canvas, ScrollSnapping scroll)
    {
        var tag = canvas.AddFrame("Tag", new(508, -96), at: At.Top).Node;
        tag.AddImage(Art["tag"], new(0, -115)).TakesTouches = false;
        tag.Add(new TagAnimation { Scroll = scroll });
        var awning = canvas.AddImage(Art["awning"], new(0, -115), at: At.Top);
        awning.GoOnAtBothSides();
        // Both are put at index 0, and the later one ends up furthest back. The awning must
        // therefore go first, or the sign's cords would show in front of it.
        awning.Node.SiblingIndex = 0; // behind the machines
        tag.SiblingIndex = 0; // its cords end behind the awning
    }
}
