namespace Game.MiniGames.Seasons.Candy;

/// <summary>Lets the child choose a candy, and offers the parts for which the candy asks.</summary>
sealed class CandyGame : StartGameManager
{
    PullPanel? stock;

    public required EventKitchen Kitchen { get; init; }
    public required CreateItem Item { get; init; }

    /// <summary>The seconds before the win panel, in which the candy moves to the middle.</summary>
    protected override float Celebration => 3.2f;

    protected override void OnEnable()
    {
        base.OnEnable();
        Item.RandomItem.NeedType += Activate;
        Item.RandomItem.Finish += Finish;
        Item.Finised += ShowOff;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Item.RandomItem.NeedType -= Activate;
        Item.RandomItem.Finish -= Finish;
        Item.Finised -= ShowOff;
    }

    protected override void SelectedCard(int id)
    {
        Item.SetSprite(id);
        base.SelectedCard(id);
    }

    /// <summary>Offers parts of this shape, until one of them is on the candy.</summary>
    void Activate(Type type) => Run(async () =>
    {
        var (panel, place) = (Offer(type), Item.RandomItem.Point!);
        await Delay.Until(() => panel.Mover.IsShown);
        var hints = DefaultHintService.Of(Node);
        hints.StartPullHint(panel, place);
        var part = await panel.Bring([place], whenLetGo: true, RandomItem.Offset);
        hints.CancelHint();
        place.Node.Destroy();
        var from = part.Node.WorldPosition;
        part.Node.Destroy();
        Item.RandomItem.Create(part.Id, from);
    });

    /// <summary>Changes the parts in the panel, which itself stays where it is.</summary>
    PullPanel Offer(Type type)
    {
        var art = WinterCandyScene.Art;
        ChoiceItem[] kinds = [.. Enumerable.Range(0, ContentItem.Kinds)
            .Select(kind => new ChoiceItem(kind, art[ContentItem.PictureOf(type, kind)]))];
        var next = PullPanel.AddTo(Kitchen.Canvas, kinds, make: kind => Part(ContentItem.PictureOf(type, kind)), name: type.ToString());
        if (stock != null)
        {
            next.Mover.Put(stock.Mover.IsShown);
            stock.Node.Destroy();
        }
        foreach (var button in next.Buttons.Values) button.Node.ScaleTo(1, 0.35f).From(Vector2.Zero).With(Ease.OutBack);
        Kitchen.Panels.InstrumentPanel = next.Mover;
        return stock = next;
    }

    static Node Part(string picture)
    {
        var part = new Node(picture) { Scale = new(0.85f) };
        part.Add(new Sprite(WinterCandyScene.Art[picture], 100));
        return part;
    }

    /// <summary>
    /// Shows the finished candy. The area is wider than the candy, because the win panel would hide the end of the sleigh on a narrow
    /// screen.
    /// </summary>
    void ShowOff() => Kitchen.ShowOff(Box.Around(new(0, 0.1f), new(14.4f, 8.8f)), new(0, 3));
}
