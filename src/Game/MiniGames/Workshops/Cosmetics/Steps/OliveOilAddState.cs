/*
 * Has the child drag the bottle itself to the bowl, then pours the oil without any stirring.
 */
using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets the child bring the bottle, from which oil runs into the bowl.</summary>
sealed class OliveOilAddState(CosmeticsStage stage)
    : IngredientAddState(stage, CosmeticIngredientType.OliveOil, CosmeticAnalyticsStep.olive_oil_add)
{
    protected override async Task Play()
    {
        var oil = await Show<OliveOilIngredient>();
        await Drag(oil.DragToZone, Bowl.DragZone, grip: OliveOilIngredient.Grip);
        await Task.WhenAll(Stage.Camera.LiquidDropCameraAnimate(),
            oil.PourIntoMainBowl(Bowl, () => Bowl.SplashParticleAnimationPlay(OliveOilIngredient.Oil)));
        // The target is the colour that the mixture already has, so the oil adds none of its own;
        // the bottle leaves meanwhile.
        await Task.WhenAll(Bowl.SetMixtureColor(Bowl.MixtureColor, 1.2f), Hide(oil));
    }
}
