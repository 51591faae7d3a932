using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Ingredients;

namespace Game.MiniGames.Kitchen.Coffee.Panels;

/// <summary>The panels of all steps, and the button that confirms a topping.</summary>
sealed class MakingCoffeePanelsController : Component
{
    readonly Dictionary<CoffeeCustomizeComponentType, SelectableItemsPanel> toppings = [];

    public required SelectCoffeeCupPanel SelectCoffeeCupPanel { get; init; }
    public required CoffeeGeneralIngredientsPanel CoffeeGeneralIngredientsPanel { get; init; }
    public required ApplyButton ApplyButton { get; init; }

    /// <summary>The topping panel that is open; null if none is.</summary>
    public SelectableItemsPanel? CurrentCoffeeCustomizePanel { get; private set; }

    public static MakingCoffeePanelsController AddTo(Node canvas, DragNDrop2DInputSystem input, DragZoneObject cupPlace,
        IReadOnlyList<GeneralCoffeeIngredient> ingredients)
    {
        var apply = ApplyButton.AddTo(canvas);
        var controller = canvas.Add(new MakingCoffeePanelsController
        {
            SelectCoffeeCupPanel = SelectCoffeeCupPanel.AddTo(canvas, input, cupPlace),
            CoffeeGeneralIngredientsPanel = CoffeeGeneralIngredientsPanel.AddTo(canvas, input, ingredients),
            ApplyButton = apply,
        });
        foreach (var kind in CoffeeCustomizeComponentData.All.GroupBy(topping => topping.IngredientType))
            controller.toppings[kind.Key] = SelectableItemsPanel.AddTo(canvas,
                [.. kind.Select(topping => new ChoiceItem(topping.Id, MakingCoffeeScene.Art[topping.Button]))],
                    $"Topping{kind.Key}", apply);
        return controller;
    }

    /// <summary>
    /// Offers the toppings of a step, until the child has confirmed one. The button that confirms comes with the first choice.
    /// </summary>
    /// <param name="put">Puts each choice onto the coffee.</param>
    public async Task ShowCustomizePanel(CoffeeCustomizeComponentByType step, Action<CoffeeCustomizeComponentData> put)
    {
        var panel = CurrentCoffeeCustomizePanel = toppings[step.IngredientType];
        var isConfirmed = false;
        void Choose(int id)
        {
            put(step.IngredientsData.First(topping => topping.Id == id));
            ApplyButton.Show();
        }
        void Confirm() => isConfirmed = true;
        ApplyButton.Hide();
        panel.OnSelected += Choose;
        ApplyButton.OnClicked += Confirm;
        panel.Mover.ShowPanel();
        panel.Open(preselects: false);
        await Delay.Until(() => isConfirmed);
        ApplyButton.OnClicked -= Confirm;
        panel.OnSelected -= Choose;
        panel.Hide();
    }

    /// <summary>Hides all open panels, as at the end of the game.</summary>
    public void HideAll()
    {
        if (SelectCoffeeCupPanel.PanelMover.IsShown) SelectCoffeeCupPanel.Hide();
        if (CoffeeGeneralIngredientsPanel.PanelMover.IsShown) CoffeeGeneralIngredientsPanel.PanelMover.HidePanel();
        HideCustomizePanels();
    }

    public void HideCustomizePanels()
    {
        ApplyButton.Hide();
        CurrentCoffeeCustomizePanel?.Hide();
        CurrentCoffeeCustomizePanel = null;
    }
}
