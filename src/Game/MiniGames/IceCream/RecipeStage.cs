using Game.Kit.Cameras;
using Game.Kit.Kitchen;
using Game.Kit.Panels;
using Game.Kit.Recipes;

namespace Game.MiniGames.IceCream;

/// <summary>Where a recipe puts its things.</summary>
/// <param name="Node">Everything that stands on the table hangs here.</param>
/// <param name="Canvas">For panels.</param>
sealed record RecipeStage(Node Node, Node Canvas, ActionCamera Camera)
{
    ApplyButton Apply => field ??= ApplyButton.AddTo(Canvas);

    /// <summary>A panel of numbered things, with the pictures "button-WHAT-0", "button-WHAT-1" and so on.</summary>
    public SelectableItemsPanel Offer(StageArt art, string what, int count) =>
        SelectableItemsPanel.AddTo(Canvas, [.. Enumerable.Range(0, count).Select(id => new ChoiceItem(id, art[$"button-{what}-{id}"]))],
            what, Apply);

    /// <summary>It comes onto the table when something is to be frozen, and leaves again.</summary>
    /// <param name="foot">Where it stands meanwhile.</param>
    public Fridge AddFridge(Vector2 foot)
    {
        var fridge = Fridge.AddTo(Node, foot);
        fridge.Node.Active = false;
        return fridge;
    }

    /// <summary>The steps at the left edge.</summary>
    public void ShowSteps(params (Enum Step, string Picture)[] steps) => DefaultUIService.AddTo(Canvas, steps);
}
