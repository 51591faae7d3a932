namespace Game.MiniGames.Fashion.Photo;

/// <summary>The price on a card. As a card shows one place after another, purchases are stored by place.</summary>
sealed class BackgroundBox(BackgroundListBank places) : Component
{
    BackgroundTile tile = null!;
    ResourceBilling price = null!;
    Node tag = null!;
    Label text = null!;
    Tween? tween;

    protected override void OnPlaced()
    {
        if (tag != null) return;
        var button = Node.AddButton("ui/buttons/price-tag", position: new(0, -86), name: "Price");
        tag = button.Node;
        tag.AddImage(ResourceItemFactory.PictureOf(ResourceType.Diamonds), new(-52, 4), new(70)).TakesTouches = false;
        text = tag.AddLabel("", new(30, 4), 52);
        price = tag.Add(new ResourceBilling());
        tag.Add(new PriceTag(price));
        tag.Add(new BuyItemAnalytics(AnalyticPurchaseType.game));
        price.OnPurchaseSuccess += IsBuyed;
        price.OnPurchaseFailed += () =>
        {
            AudioController.PlaySound("sfx_button_wrong");
            tag.PunchPosition(new(14, 0), 0.4f, 12);
        };
        button.Clicked += price.Buy;
    }

    public void UpdateDisplayContent(BackgroundTile shown)
    {
        tile = shown;
        tag.Active = !tile.IsFree;
        price.Price = tile.Price;
        text.Text = tile.Price.ToString();
    }

    /// <summary>Answers a tap on the picture of a place that isn't open yet: only its price buys it.</summary>
    public void PointAtPrice()
    {
        if (!tile.IsFree) price.Jump();
    }

    /// <summary>Lets the price on the middle card pulse.</summary>
    protected override void OnUpdate()
    {
        var pulses = tag.Active && places.IsCentred(tile);
        if (pulses && tween is not { IsOver: false })
            tween = tag.ScaleTo(0.86f, 0.3f).From(Vector2.One).With(Ease.InCubic).Loop(mode: LoopMode.BackAndForth);
        if (pulses || tween is not { IsOver: false }) return;
        tween.Kill();
        tag.Scale = Vector2.One;
    }

    void IsBuyed()
    {
        tile.Open();
        tag.Active = false;
        AudioController.PlaySound("sfx_button_buy_for_crystals");
        ResourceViewInteractive.Consume(price.Paid, ResourceType.Diamonds, Camera.Main!.ToWorld(Interface.PlaceOnScreen(Node)));
        places.ByedBack(tile);
    }
}
