using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Ingredients;

namespace Game.MiniGames.Kitchen.Coffee.Panels;

/// <summary>
/// The panel of ingredients, which can be pulled out or tapped. The needed one shines; others can be pulled out, too, but the cup doesn't
/// take them.
/// </summary>
sealed class CoffeeGeneralIngredientsPanel : Component
{
    readonly Dictionary<GeneralIngredientType, DragNDropButton> buttons = [];
    ScrollView list = null!;
    DragNDropPanelHandler handler = null!;

    public event Action<GeneralIngredientType>? OnTapped;

    public required PanelMover PanelMover { get; init; }

    public DragNDropButton this[GeneralIngredientType type] => buttons[type];

    public static CoffeeGeneralIngredientsPanel AddTo(Node canvas, DragNDrop2DInputSystem input,
        IReadOnlyList<GeneralCoffeeIngredient> ingredients)
    {
        var view = new SidePanel(canvas, ingredients.Count, "ingredient");
        var panel = view.Panel.Add(new CoffeeGeneralIngredientsPanel { PanelMover = view.Mover });
        panel.list = view.Panel.GetBelow<ScrollView>()!;
        foreach (var (number, ingredient) in ingredients.Index())
        {
            var type = ingredient.IngredientType;
            var picture = MakingCoffeeScene.Art[IngredientKit.All[type].Picture];
            var button = view.AddDragButton(new((int)type, picture), number, ingredients.Count, () => ingredient.Node);
            button.OnTapped += _ => panel.OnTapped?.Invoke(type);
            panel.buttons[type] = button;
        }
        panel.handler = view.Panel.Add(new DragNDropPanelHandler(input, canvas.Scene!.Root));
        return panel;
    }

    /// <summary>Takes an ingredient out of its button without a drag.</summary>
    public void TakeOut(GeneralIngredientType type) => handler.TakeOut(buttons[type]);

    /// <summary>Sets whether the panel scrolls and things can be pulled out.</summary>
    public void SetFunctionalState(bool isFunctional)
    {
        list.Enabled = isFunctional;
        foreach (var button in buttons.Values) button.IsActive = isFunctional;
    }

    public void ShowCurrentNeededIngredient(GeneralIngredientType needed)
    {
        foreach (var (type, button) in buttons) button.Node.GetBelow<ISelectable>()!.SetSelected(type == needed);
        list.ScrollTo(buttons[needed].Node);
    }
}
