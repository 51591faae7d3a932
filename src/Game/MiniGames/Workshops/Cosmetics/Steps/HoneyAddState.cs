/*
 * Takes honey up with the stick, has the child bring it to the bowl, and stirs until the mixture
 * has the honey's colour and the stick is bare.
 */
using Game.MiniGames.Workshops.Cosmetics.Ingredients;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Takes the honey stick out of the jar, and lets honey run into the bowl.</summary>
sealed class HoneyAddState(CosmeticsStage stage) : IngredientAddState(stage, CosmeticIngredientType.Honey, CosmeticAnalyticsStep.honey_add)
{
    protected override async Task Play()
    {
        var honey = await Show<HoneyIngredient>();
        await Task.WhenAll(honey.PickHoneyWithStick(), Stage.Camera.HoneyAddCameraAnimate());
        await BringFrom(honey, honey.Stick.DragToZone, honey.Stick.Grip);
        await Task.WhenAll(Stage.Camera.MixIngredientCameraAnimate(), honey.MoveToStirPosition(Bowl));
        // The load fades as the mixing advances: at a share of 0.25 its alpha is 0.75.
        void Thin(float share) => honey.Stick.SetLoadAlpha(1 - share);
        Bowl.MixModel.Percent.OnValueChanged += Thin;
        await Stir(honey.Stick, CosmeticsCreationCoreIndents.HoneyMixtureColor);
        // The mix model belongs to the bowl, which later steps stir too; a handler left on it
        // would go on changing this stick.
        Bowl.MixModel.Percent.OnValueChanged -= Thin;
        await honey.Stick.Hide();
        await Hide(honey);
    }
}
