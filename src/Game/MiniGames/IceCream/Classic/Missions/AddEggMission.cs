/*
 * Has the egg brought to the bowl's mixing zone, where Crack waits for the yolk to drop to the
 * bowl's mouth before the bowl adds it.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

sealed class AddEggMission(IceCreamEgg egg, IceCreamBowl bowl, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.add_egg;

    protected override async Task Play()
    {
        await Camera.ReturnToDefaultParams();
        await Add(egg.Ingredient, bowl.Mixing.Zone, Crack, IceCreamRecipeItem.Egg, ClassicRecipe.ItemsShow, ClassicRecipe.ItemsAdd);
    }

    async Task Crack()
    {
        await egg.DropYolk(bowl.Mouth);
        await bowl.AddYolk();
    }

    /// <summary>
    /// Makes the same AddYolk call as Crack, without the drag or the falling yolk.
    /// </summary>
    public override Task Skip() => bowl.AddYolk();
}
