/*
 * Has the child stir the bowl; Skip calls Dissolve with 1 instead and returns a finished task.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class MixSugarWithWaterMission(MixingBowl bowl, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.mix_sugar_and_water;

    protected override Task Play() => Stir(bowl, ShavedIceRecipeItem.BowlSpoon, ShavedIceRecipe.BowlMixing);

    public override Task Skip()
    {
        bowl.Dissolve(1);
        return Task.CompletedTask;
    }
}
