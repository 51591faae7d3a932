/*
 * Lets the child carry the sugar to the blender, where sugar.Drop empties it. Add then returns to
 * ItemsShow, as no last framing is given.
 */
namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

sealed class JuiceAddSugarMission(Scoop sugar, FrozenJuiceBlender blender, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.add_sugar;

    protected override Task Play() =>
        Add(sugar.Node.Require<Ingredient>(), blender.Zone, sugar.Drop, FrozenJuiceRecipeItem.Sugar, FrozenJuiceRecipe.ItemsShow,
            FrozenJuiceRecipe.ItemsAdd);
}
