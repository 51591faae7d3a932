/*
 * Has the milk pack brought to the bowl's mixing zone, then lets the bowl take the milk from its
 * spout. Skip calls PutMilk instead and has nothing to wait for.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

sealed class AddMilkMission(Pack milk, IceCreamBowl bowl, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.add_milk;

    protected override Task Play() =>
        Add(milk.Ingredient, bowl.Mixing.Zone, () => bowl.AddMilk(milk.Spout), IceCreamRecipeItem.Milk, ClassicRecipe.ItemsShow,
            ClassicRecipe.ItemsAdd);

    public override Task Skip()
    {
        bowl.PutMilk();
        return Task.CompletedTask;
    }
}
