/*
 * Has the water brought to the bowl's zone and poured into the bowl's liquid. Play and Skip share
 * Full, so both aim at the same level of 0.84.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class PourWaterIntoBowlMission(Pack water, MixingBowl bowl, DefaultCameraService camera) : RecipeMission(camera)
{
    const float Full = 0.84f;

    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.pour_water;

    protected override Task Play() =>
        Add(water.Ingredient, bowl.Zone, () => water.Spout.Pour(bowl.Liquid, Full), ShavedIceRecipeItem.Water, ShavedIceRecipe.ItemsShow,
            ShavedIceRecipe.ItemsAdd);

    public override Task Skip()
    {
        bowl.Liquid.Level = Full;
        return Task.CompletedTask;
    }
}
