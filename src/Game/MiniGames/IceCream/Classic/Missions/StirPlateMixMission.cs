/*
 * Has the bowl stirred with the spoon, with SetEggsAndMilkMixed as the callback. Skip jumps to the
 * end state by passing 1 to both Dissolve and SetEggsAndMilkMixed.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

sealed class StirPlateMixMission(IceCreamBowl bowl, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.stir_plate_mix;

    protected override Task Play() => Stir(bowl.Mixing, IceCreamRecipeItem.BowlSpoon, ClassicRecipe.BowlMixing, bowl.SetEggsAndMilkMixed);

    public override Task Skip()
    {
        bowl.Mixing.Dissolve(1);
        bowl.SetEggsAndMilkMixed(1);
        return Task.CompletedTask;
    }
}
