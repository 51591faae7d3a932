namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>One ball machine. The next ball brings the cards in its glass dome.</summary>
sealed class Banner : Component
{
    public sealed record Settings
    {
        public required int Price { get; init; }
        public required int ShufflePrice { get; init; }

        /// <summary>The number of cards that show only an outline.</summary>
        public required int HiddenItems { get; init; }

        public required ResourceViewAnimation Counter { get; init; }
    }

    /// <summary>The distance between the middles of two machines, and half the width of one, in pixels of the layout.</summary>
    public const float Step = 868, HalfWidth = 390;

    /// <summary>A machine's size, with which two of them and the sign between them fit on any screen, and three on a wide one.</summary>
    const float Size = 0.86f;

    /// <summary>The distances from a machine's foot to its parts, in the machine's own pixels.</summary>
    const float Foot = -508, PictureMiddle = 490, CardsHeight = 664, CardStep = 224, CardScale = 1.86f, ShuffleSeconds = 1;

    static readonly Vector2 chute = new(-214, 232);

    readonly List<ItemView> items = [];
    AlphaGroup touches = null!;
    Node cards = null!;
    SidekickItemsContainer container = null!;

    public event Action<bool>? OnInteractableChanged;
    public event Action<Banner>? OnPurchaseSucceeded, OnShufflePurchaseSucceeded;
    public event Action? OnItemsLoaded;

    public required Rarity Rarity { get; init; }
    public required int HiddenItems { get; init; }

    public ItemsViewFlipper Flipper { get; private init; } = null!;

    public IReadOnlyList<ItemView> ItemViews => items;

    /// <summary>The place where balls come out.</summary>
    public Node Chute { get; private init; } = null!;

    /// <summary>Whether its buttons take touches.</summary>
    public bool IsInteractable
    {
        get => touches.BlocksTouches;
        set
        {
            touches.BlocksTouches = value;
            OnInteractableChanged?.Invoke(value);
        }
    }

    public static Banner AddTo(Node row, Rarity rarity, int place, Settings settings)
    {
        var node = row.AddFrame(rarity + "Machine", new(place * Step, Foot)).Node;
        node.Scale = new(Size);
        Put(node, "machine-" + rarity.ToString().ToLowerInvariant(), PictureMiddle);
        var cards = node.AddFrame("Cards", new(0, CardsHeight)).Node;
        Put(node, "glass", 686);
        var flipper = node.Add<ItemsViewFlipper>();
        var banner = node.Add(new Banner
        {
            Rarity = rarity, HiddenItems = settings.HiddenItems, touches = node.Add<AlphaGroup>(), cards = cards, Flipper = flipper,
            Chute = node.AddFrame("Chute", chute).Node, container = new($"Sidekick{rarity}Banner", SlotsOf(rarity)),
        });
        BuyButtonHandler.AddTo(node, banner, settings);
        ShuffleButton.AddTo(node, banner, settings);
        return banner;
    }

    static void Put(Node node, string picture, float height) =>
        node.AddImage(SidekickScene.Art[picture], new(0, height)).TakesTouches = false;

    /// <summary>Returns the rarities of a machine's cards. The better machines also hold simpler ones.</summary>
    static Rarity[] SlotsOf(Rarity rarity) => rarity switch
    {
        Rarity.Common => [Rarity.Common, Rarity.Common, Rarity.Common],
        Rarity.Uncommon => [Rarity.Uncommon, Rarity.Common, Rarity.Uncommon],
        _ => [Rarity.Rare, Rarity.Uncommon, Rarity.Rare],
    };

    protected override void OnCreate() => container.Load();

    protected override void OnStart() => MakeCards(isFace: false);

    /// <summary>Called when a ball was paid. The player gets all cards in the dome.</summary>
    public void Button_OnPurchaseSucceeded()
    {
        foreach (var id in container.ItemIDs) SidekickSystem.SetUnlocked(id);
        IsInteractable = false;
        OnPurchaseSucceeded?.Invoke(this);
    }

    /// <summary>Called when a shuffle was paid. A second later, other cards lie in the dome.</summary>
    public void Button_OnShufflePurchaseSucceeded()
    {
        IsInteractable = false;
        Flipper.Enabled = false;
        Flipper.FlipToBack();
        GenerateNewItems();
        OnShufflePurchaseSucceeded?.Invoke(this);
        Run(async () =>
        {
            await Delay.Seconds(ShuffleSeconds);
            IsInteractable = true;
            foreach (var item in items) item.Node.Destroy();
            MakeCards(isFace: false);
            Flipper.FlipToFace();
            Flipper.Enabled = true;
        });
    }

    public void GenerateNewItems() => container.GetNewRandomItems();

    /// <summary>Shows the next cards after a purchase.</summary>
    public void LoadItems()
    {
        IsInteractable = true;
        MakeCards(isFace: true);
        OnItemsLoaded?.Invoke();
    }

    /// <summary>Creates the cards. The last ones aren't destroyed, because another object may have taken them over.</summary>
    void MakeCards(bool isFace)
    {
        items.Clear();
        for (var slot = 0; slot < container.ItemIDs.Count; slot++)
        {
            var card = ItemView.Make(cards, container.ItemIDs[slot], new((slot - 1) * CardStep, 0), CardScale);
            if (isFace) card.SetFace();
            else card.SetBack();
            card.SetHidden(slot < HiddenItems);
            card.Node.ScaleTo(CardScale, 0.3f).From(new(CardScale * 0.7f)).With(Ease.OutBack);
            items.Add(card);
        }
    }
}
