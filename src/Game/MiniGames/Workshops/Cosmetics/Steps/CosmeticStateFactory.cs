/*
 * Turns the chosen type into the steps that make it. FillStateMachine shows the recipe's icons,
 * then appends one step for each ingredient, one for the thing itself and a FinishState, while the
 * two switches pick the class of each step.
 */
namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Creates the steps of a recipe.</summary>
static class CosmeticStateFactory
{
    /// <summary>Adds the steps that follow the choice: the ingredients in their order, the thing itself, and the end.</summary>
    public static void FillStateMachine(CosmeticTypeData chosen, CosmeticsStage stage)
    {
        stage.UI.FillRecipeIcons(chosen.Recipe);
        // The spread creates all steps before Append runs, so an unknown ingredient throws here
        // and nothing is appended. A recipe of honey and clay gives four steps: HoneyAddState,
        // ClayAddState, the creation step and FinishState.
        stage.Steps.Append([.. chosen.Recipe.Select(ingredient => CreateIngredientState(ingredient, stage)),
            CreateCosmeticsState(chosen.Type, stage), new FinishState(chosen.Type, stage)]);
    }

    /// <summary>
    /// Coconut butter and mineral powder are just spooned in and stirred, so they share
    /// SpoonAddState. A new ingredient needs an arm here, or recipes with it throw.
    /// </summary>
    public static GuidedMission CreateIngredientState(CosmeticIngredientType ingredient, CosmeticsStage stage) => ingredient switch
    {
        CosmeticIngredientType.Honey => new HoneyAddState(stage),
        CosmeticIngredientType.CoconutButter => new SpoonAddState(stage, ingredient, CosmeticAnalyticsStep.coconut_butter_add),
        CosmeticIngredientType.OliveOil => new OliveOilAddState(stage),
        CosmeticIngredientType.Clay => new ClayAddState(stage),
        CosmeticIngredientType.Glitter => new GlitterAddState(stage),
        CosmeticIngredientType.EssentialOil => new EssenceAddState(stage),
        CosmeticIngredientType.MineralPowder => new SpoonAddState(stage, ingredient, CosmeticAnalyticsStep.mineral_powder_add),
        CosmeticIngredientType.Talc => new TalcAddState(stage),
        _ => throw new ArgumentOutOfRangeException(nameof(ingredient), ingredient, null),
    };

    /// <summary>
    /// Eye shadow has its own class because painting follows the filling.
    /// </summary>
    public static GuidedMission CreateCosmeticsState(CosmeticsType cosmetics, CosmeticsStage stage) => cosmetics switch
    {
        CosmeticsType.Blush => new CosmeticCreationState(stage, cosmetics, CosmeticAnalyticsStep.blush_creation),
        CosmeticsType.EyeShadow => new EyeShadowCreationState(stage),
        CosmeticsType.Lipstick => new CosmeticCreationState(stage, cosmetics, CosmeticAnalyticsStep.lipstick_creation),
        CosmeticsType.Cream => new CosmeticCreationState(stage, cosmetics, CosmeticAnalyticsStep.cream_creation),
        _ => throw new ArgumentOutOfRangeException(nameof(cosmetics), cosmetics, null),
    };
}
