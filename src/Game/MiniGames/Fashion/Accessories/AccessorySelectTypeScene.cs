/*
 * Builds the ring of cards from a bank with one tile for each kind, and leaves taps and pulsing to
 * AccessoryChoice. CardList asks Fill to draw a card from the bank's current content, so later
 * changes go through the bank: feast loaders hand it new backs, and the Easter offer sets a new
 * item.
 */
namespace Game.MiniGames.Fashion.Accessories;

/// <summary>Offers nine kinds of accessories on a ring of cards. The chosen one is made in the workshop.</summary>
[GameRecord(CabinetType.CREATE_ACCESSORY, WishTakerType.CREATE_ACCESSORY,
    Floor = Scenes.ReceptionFloor_1, Parts = [Scenes.AccessoryCreation],
    Icon = "ring", Visits = "CREATE_ACCESSORY_Floor_1")]
[SceneName(nameof(Scenes.AccessorySelectType))]
public sealed class AccessorySelectTypeScene : Scene
{
    /// <summary>
    /// Nine kinds share five backs: the card of kind 5 takes tile-0 again, and that of kind 8 takes
    /// tile-3.
    /// </summary>
    const int Backs = 5;

    static readonly Vector2 cardSize = new(520, 620);

    protected override void Build()
    {
        ActionCamera.AddTo(Root, Workshop.Edges, Workshop.Whole);
        Workshop.AddTo(Root);
        Root.Add(new RandomMusicPlayer("accessories"));

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var bank = Root.Add(new AccessoriesListBank(AccessoryKind.All.Select((kind, i) =>
            new AccessoryTileData(Workshop.Art["tile-" + i % Backs], Workshop.Art[kind.Picture(0)], kind.Type))));
        // The count is the bank's length at this moment; AccessoryChoice updates it when the bank
        // reports a change.
        var cards = CardList.AddTo(canvas, bank.GetListLength(), (card, i) => Fill(card, bank.GetListContent(i)), cardSize, new(0, -50));
        cards.Node.Add(new AccessoryChoice { Bank = bank, Cards = cards });
        DefaultHintService.Of(Root).StartTapHint(cards.Node.Find("CardsApply")!);
        Root.Add<EventFader>();
        // Each feast gets its own loader, and its backs reach the bank once that loader reports
        // them as loaded.
        foreach (var feast in EventAccessories.All)
            Root.Add(new EventSpriteItemsLoader { Event = feast.Event, Assets = feast.Backs }).OnLoaded += bank.UpdateBacks;
        Root.Add(new EventNewAccessory
        {
            Event = Event.Easter, accessoryListBank = bank, AccessoryType = AccessoryType.Eggs,
            Picture = "ui/counters/egg"
        });
    }

    /// <summary>
    /// Can run again for the same card: the picture node is looked up by name and created only if
    /// missing, so pictures don't pile up.
    /// </summary>
    static void Fill(Image card, AccessoryTileData tile)
    {
        card.Picture = Picture.Load(tile.SpriteBack);
        var accessory = card.Node.Find("Accessory")?.Require<Image>() ?? AddAccessory(card.Node);
        accessory.Picture = Picture.Load(tile.AccessorySprite);
    }

    static Image AddAccessory(Node card)
    {
        var accessory = card.AddFilling("Accessory", rim: 18).Node.Add(new Image { KeepsShape = true });
        // Leaves touches to the card beneath, which the picture would otherwise cover.
        accessory.TakesTouches = false;
        return accessory;
    }
}
