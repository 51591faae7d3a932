namespace Game.MiniGames.Seasons.Drinks;

/// <summary>Lets the child choose a drink and a mug, and plays the drink's recipe.</summary>
sealed class DrinkGame : StartGameManager
{
    public required EventKitchen Kitchen { get; init; }
    public required Glass Glass { get; init; }

    /// <summary>The seconds before the win panel, in which the drink moves to the middle.</summary>
    protected override float Celebration => 3;

    protected override void SelectedCard(int id)
    {
        base.SelectedCard(id);
        Run(async () =>
        {
            await Delay.Seconds(CardSelect.Seconds);
            await ChooseGlass((DrinkType)id);
            CompleteCurentState();
            Make((DrinkType)id);
        });
    }

    /// <summary>Lets the child choose a mug. The one on the drink's card comes first, and so is chosen from the start.</summary>
    async Task ChooseGlass(DrinkType drink)
    {
        var art = WinterDrinksScene.Art;
        var onCard = (int)art.Number($"card-{(int)drink}", "mug");
        ChoiceItem[] mugs =
        [
            .. Enumerable.Range(0, Glass.Kinds).OrderBy(mug => mug != onCard).Select(mug => new ChoiceItem(mug, art[$"mug-{mug}-button"])),
        ];
        var panel = SelectableItemsPanel.AddTo(Kitchen.Panels.Variants, mugs, "Mugs");
        var hints = DefaultHintService.Of(Node);
        hints.StartSelectionPanelHint(panel);
        Glass.Node.X = Glass.Mat.X = Drink.Aside;
        await panel.Choose(Glass.Take);
        hints.CancelHint();
    }

    void Make(DrinkType type)
    {
        var drink = Drink.Of(type);
        (drink.Glass, drink.Toppings) = (Glass, new(Kitchen.Canvas, DefaultHintService.Of(Node)));
        drink.Finish += Finish;
        drink.IsPresented += () => Kitchen.ShowOff(Glass.Area, Glass.Opening + new Vector2(0, 1));
        Node.Add(type.ToString()).Add(drink);
        drink.Init();
    }
}
