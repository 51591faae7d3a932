/*
 * Lays out one card for each recipe on a dimmed panel and moves that panel between hidden and
 * shown. AddTo builds the panel and cards, fills the service's fields and leaves the cards hidden.
 * ShowAllButtons then activates the node, brings the cards in and only at the end enables them,
 * while HideAllButtons goes the opposite way and deactivates the node last.
 */
namespace Game.MiniGames.IceCream;

/// <summary>
/// The cards from which a recipe is chosen. They pop in one after the other, and ignore touches until the last one is there.
/// </summary>
sealed class RecipeUIService : Component
{
    const int InRow = 3;

    static readonly Vector2 step = new(430, 440);

    /// <summary>
    /// Both fields are null until AddTo fills them, right after the component is added, so code
    /// that runs during the adding can't use them.
    /// </summary>
    FadeImage fade = null!;
    ShowHideButtonsController cards = null!;

    public required SelectableDataButton<IceCreamRecipe>[] RecipeButtons { get; init; }

    public static RecipeUIService AddTo(Node canvas, IReadOnlyList<IceCreamRecipe> recipes)
    {
        var panel = canvas.AddFilling("Recipes").Node;
        panel.SiblingIndex = 0;
        panel.Add<MakesNothing>();
        var dim = panel.AddCurtain(Color.Hex("#5A2A78").WithAlpha(0));
        dim.TakesTouches = false;
        var buttons = recipes.Select((recipe, i) => AddCard(panel, recipe, PlaceOf(i, recipes.Count))).ToArray();
        var service = panel.Add(new RecipeUIService { RecipeButtons = buttons });
        service.fade = panel.Add(new FadeImage { Image = dim });
        service.cards = new(buttons.Select(button => button.Node).ToArray());
        service.HideAllButtonsImmediate();
        return service;
    }

    /// <summary>The place of a card: three cards above, the others below them, both rows centred.</summary>
    static Vector2 PlaceOf(int number, int count)
    {
        var row = number / InRow;
        var rows = (count + InRow - 1) / InRow;
        var inThis = Math.Min(InRow, count - row * InRow);
        return new((number % InRow - (inThis - 1) / 2f) * step.X, ((rows - 1) / 2f - row) * step.Y);
    }

    static SelectableDataButton<IceCreamRecipe> AddCard(Node panel, IceCreamRecipe recipe, Vector2 place)
    {
        var card = panel.AddButton(Parlour.Art["card-" + recipe.Name], position: place, name: recipe.Name).Node;
        card.Add<SelectedHighlight>();
        return card.Add(new SelectableDataButton<IceCreamRecipe> { Data = recipe });
    }

    public async Task ShowAllButtons()
    {
        Node.Active = true;
        fade.Fade();
        // A false result ends the method here, with the cards still disabled and no hint started.
        if (!await cards.ShowAllButtons()) return;
        foreach (var button in RecipeButtons) button.Enable();
        DefaultHintService.Of(Node).StartTapHint(Chance.Pick(RecipeButtons).Node);
    }

    public async Task HideAllButtons()
    {
        // Disabling comes first, so that no card can be chosen while the cards animate away.
        foreach (var button in RecipeButtons) button.Disable();
        DefaultHintService.Of(Node).CancelHint();
        await cards.HideAllButtons();
        fade.UnfadeImmediate();
        Node.Active = false;
    }

    public void HideAllButtonsImmediate()
    {
        fade.UnfadeImmediate();
        cards.HideAllButtonsImmediate();
    }
}
