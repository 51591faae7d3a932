/*
 * Offers the fruits once the camera is back at its default, and passes the chosen number to the
 * blender.
 */
namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

/// <summary>Further choices wait while pieces still fall. The last one wins.</summary>
sealed class JuiceAddIngredientsMission(SelectableItemsPanel tastes, FrozenJuiceBlender blender, DefaultCameraService camera)
    : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.add_ingredients;

    protected override async Task Play()
    {
        await Camera.ReturnToDefaultParams();
        await Choose(tastes, blender.CreateJuiceIngredients);
    }

    /// <summary>
    /// Takes fruit 0, so that the later steps have a fruit without a choice.
    /// </summary>
    public override Task Skip() => blender.CreateJuiceIngredients(0);
}
