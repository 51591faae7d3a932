/*
 * Shows the extracts, brings the pipette from the bottle to the bowl and lets one drop recolour
 * the mixture. Nothing is stirred here: the colour changes by itself over ColorTime.
 */
using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets the child choose an extract, of which one drop colours everything.</summary>
sealed class EssenceAddState(CosmeticsStage stage)
    : IngredientAddState(stage, CosmeticIngredientType.EssentialOil, CosmeticAnalyticsStep.essential_oil_add)
{
    const float ColorTime = 1;

    protected override async Task Play()
    {
        var essence = await Show<EssenceIngredient>();
        var all = EssenceExtractData.All;
        // Choose passes and returns an index into All, so the bottle's preview and the final
        // choice use the same entry.
        var chosen = all[await Choose(Stage.EssenceExtracts, id => essence.SetEssenceColor(all[id].ColorOfEssenceInBottle))];
        await essence.ShowPipetteFromBottle();
        await BringFrom(essence, essence.PipetteDragToZone, new(0, 2));
        await Task.WhenAll(Stage.Camera.LiquidDropCameraAnimate(), essence.PipetteDropEssence(Bowl));
        Bowl.SplashParticleAnimationPlay(chosen.ColorOfEssenceInBottle);
        // The splash has the bottle's colour, but the mixture takes its own colour from the
        // extract's data.
        await Bowl.SetMixtureColor(chosen.ColorOfBowlMixture, ColorTime);
        await essence.HidePipette();
        await Hide(essence);
    }
}
