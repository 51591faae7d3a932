namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets all ingredients hop once. Then the bench is cleared behind a covered screen, and the recipe comes in.</summary>
sealed class PreviewTableState(CosmeticsStage stage) : GuidedMission
{
    protected override async Task Play()
    {
        await stage.UI.HideSelectionCanvas();
        await stage.Ingredients.PreviewAllIngredients();
        await stage.Fade.FadeIn();
        stage.Ingredients.HideAllIngredientsImmediate();
        await stage.Fade.FadeOut();
        UI!.ShowRecipePanel(true);
    }
}
