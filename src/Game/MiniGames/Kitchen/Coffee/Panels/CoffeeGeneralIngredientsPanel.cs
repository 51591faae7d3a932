using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Ingredients;

namespace Game.MiniGames.Kitchen.Coffee.Panels;

/// <summary>
/// The panel out of which ingredients are pulled. The one that is needed shines; any other can be pulled out, too, for nothing.
/// </summary>
sealed class CoffeeGeneralIngredientsPanel : Component
{
    static readonly Vector2 nudge = new(-26, 0);

    readonly Dictionary<GeneralIngredientType, DragNDropButton> buttons = [];
    ScrollView list = null!;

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
            button.OnTapped += tapped => tapped.Icon!.Node.PunchPosition(nudge, 0.5f, 4, 0.5f);
            panel.buttons[type] = button;
        }
        view.Panel.Add(new DragNDropPanelHandler(input, canvas.Scene!.Root));
        return panel;
    }

    /// <summary>True: it scrolls, and things can be pulled out.</summary>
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
