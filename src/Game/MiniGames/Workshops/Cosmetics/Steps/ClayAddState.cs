using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets the child choose a clay, which colours the mixture.</summary>
sealed class ClayAddState(CosmeticsStage stage) : SpoonAddState(stage, CosmeticIngredientType.Clay, CosmeticAnalyticsStep.clay_add)
{
    protected override async Task Play()
    {
        var clay = await Show<ClayIngredient>();
        await Choose(Stage.ClayColors, clay.SetMixtureGraphics);
        await AddBySpoon(clay, clay.Color);
    }
}
