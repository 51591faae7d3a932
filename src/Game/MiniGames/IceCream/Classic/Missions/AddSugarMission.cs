/*
 * Has the sugar scoop brought to the bowl's mixing zone, where its drop and the bowl's sugar bunch
 * run together and both must end. Skip only piles the sugar.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

sealed class AddSugarMission(Scoop sugar, IceCreamBowl bowl, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.add_sugar;

    protected override Task Play() => Add(sugar.Node.Require<Ingredient>(), bowl.Mixing.Zone,
        () => Task.WhenAll(sugar.Drop(), bowl.AppearSugarBigBunch()),
        IceCreamRecipeItem.Sugar, ClassicRecipe.ItemsShow, ClassicRecipe.ItemsAdd);

    public override Task Skip() => bowl.Mixing.PileSugar();
}
