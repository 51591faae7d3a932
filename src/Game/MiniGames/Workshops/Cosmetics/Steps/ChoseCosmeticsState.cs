using Game.Kit.Missions;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>The child chooses what to make. Its recipe is the rest of the game.</summary>
sealed class ChoseCosmeticsState(CosmeticsStage stage) : GuidedMission
{
    protected override Enum AnalyticsStep => CosmeticAnalyticsStep.chose_cosmetics;

    protected override async Task Play()
    {
        await stage.UI.ShowSelectionCanvas();
        CosmeticTypeData? chosen = null;
        void Choose(CosmeticTypeData data) => chosen ??= data;
        foreach (var button in stage.UI.CosmeticChoseButtons)
        {
            button.OnSelected += Choose;
            button.Enable();
        }
        Hints.StartTapHint(Chance.Pick(stage.UI.CosmeticChoseButtons.ToArray()).Node);
        await Delay.Until(() => chosen != null);
        Hints.CancelHint();
        foreach (var button in stage.UI.CosmeticChoseButtons)
        {
            button.OnSelected -= Choose;
            button.Disable();
            button.SetSelected(button.Data == chosen);
        }
        AudioController.PlaySound("cosmetics-choose");
        Follow(chosen!);
    }

    void Follow(CosmeticTypeData chosen)
    {
        stage.UI.FillRecipeIcons(chosen.Recipe);
        stage.Steps.Append(
            [.. chosen.Recipe.Select(ingredient => CosmeticStateFactory.CreateIngredientState(ingredient, stage)),
            CosmeticStateFactory.CreateCosmeticsState(chosen.Type, stage), new FinishState(chosen.Type, stage)]);
    }
}

/// <summary>All ingredients hop once. Then the bench is cleared behind a covered screen, and the recipe comes in.</summary>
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
