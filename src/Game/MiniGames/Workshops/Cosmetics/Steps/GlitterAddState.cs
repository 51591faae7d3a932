/*
 * Lets the child pick a glitter, lays its texture over the mixture, and fades it in while the jar
 * is held over the bowl.
 */
using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets the child choose a glitter, which lies on the mixture from then on.</summary>
sealed class GlitterAddState(CosmeticsStage stage)
    : SprinkleAddState(stage, CosmeticIngredientType.Glitter, CosmeticAnalyticsStep.glitter_add, CosmeticsSounds.GlitterDrop)
{
    protected override async Task Play()
    {
        var glitter = await Show<GlitterIngredient>();
        await Choose(Stage.GlitterColors, glitter.ApplyGlitterColor);
        // The name is built from Data only after the choice has ended, so it matches the glitter
        // picked.
        Bowl.SetMixtureGlittered(CosmeticsCreationScene.Art[$"glitter-over-{glitter.Data}"]);
        await Stage.Camera.AddIngredientCameraAnimate();
        await Sprinkle(glitter, Bowl.SpriteBlender.SetMaterialBlendImmediate);
    }
}
