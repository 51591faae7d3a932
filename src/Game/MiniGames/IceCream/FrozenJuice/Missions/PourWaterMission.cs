/*
 * Lets the child carry the water to the blender, which takes it from the pack's spout while the
 * pack is tipped.
 */
namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

sealed class PourWaterMission(Pack water, FrozenJuiceBlender blender, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.pour_water;

    protected override Task Play() =>
        Add(water.Ingredient, blender.Zone, () => blender.TakeWater(water.Spout), FrozenJuiceRecipeItem.Water, FrozenJuiceRecipe.ItemsShow,
            FrozenJuiceRecipe.ItemsAdd);

    /// <summary>
    /// Puts the water in at once, without the pack, so that the blender does not go on without it.
    /// </summary>
    public override Task Skip()
    {
        blender.PutWater();
        return Task.CompletedTask;
    }
}
