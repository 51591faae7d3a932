/*
 * Shows the talc and sprinkles it through the base class, without a choice or a change of colour.
 */
using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

sealed class TalcAddState(CosmeticsStage stage)
    : SprinkleAddState(stage, CosmeticIngredientType.Talc, CosmeticAnalyticsStep.talc_add, CosmeticsSounds.TalcDrop)
{
    protected override async Task Play()
    {
        var talc = await Show<TalcIngredient>();
        await Stage.Camera.AddIngredientCameraAnimate();
        await Sprinkle(talc);
    }

    /// <summary>
    /// Sprinkle calls this with true when falling starts and false when it stops.
    /// </summary>
    protected override void Spread(bool falls) => Bowl.Puff(falls);
}
