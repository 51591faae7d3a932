using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets the spoon take something out of its pack, which the child brings to the bowl and stirs in.</summary>
class SpoonAddState(CosmeticsStage stage, CosmeticIngredientType type, CosmeticAnalyticsStep step) : IngredientAddState(stage, type, step)
{
    protected override async Task Play() => await AddBySpoon(await Show<SpoonTakeableIngredient>());

    /// <param name="into">The colour that the mixture takes.</param>
    protected async Task AddBySpoon(SpoonTakeableIngredient pack, Color? into = null)
    {
        var spoon = Stage.Ingredients.Spoon;
        await pack.PickIngredientBySpoon(spoon);
        await BringFrom(pack, spoon.DragToZone, spoon.Grip);
        await Task.WhenAll(Stage.Camera.MixIngredientCameraAnimate(), spoon.DipInto(Bowl, () =>
        {
            spoon.Load.Node.Active = false;
            Bowl.SplashParticleAnimationPlay(pack.Color);
        }));
        await Stir(spoon, into);
        await Task.WhenAll(Hide(pack), spoon.Hide());
    }
}
