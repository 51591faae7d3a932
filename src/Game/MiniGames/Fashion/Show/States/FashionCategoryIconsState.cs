using Game.MiniGames.Fashion.Show.Panels;

namespace Game.MiniGames.Fashion.Show.States;

/// <summary>The closed curtain with the icons of the six themes, of which only the chosen one stays.</summary>
sealed class FashionCategoryIconsState() : FashionShowState(FashionState.CategoryIcons, WholeStage)
{
    readonly List<CategoryIcon> icons = [];

    public IReadOnlyList<CategoryIcon> categoryIcons => icons;

    protected override void OnPlaced()
    {
        if (icons.Count > 0) return;
        FashionShowScene.Art.Put(Node, "curtain", order: ShowDepth.Sky);
        foreach (var category in Enum.GetValues<FashionCategory>())
        {
            var (column, row) = ((int)category % 3, (int)category / 3);
            icons.Add(CategoryIcon.AddTo(Node, category, new((column - 1) * 4.5f, 2.1f - row * 4.2f)));
        }
    }
}
