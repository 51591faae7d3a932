/*
 * Has the sugar scoop brought to the bowl's zone, then empties the scoop while the bowl receives
 * the sugar; Skip does only the bowl's part.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class AddSugarShavedIceMission(Scoop sugar, MixingBowl bowl, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.add_sugar;

    protected override Task Play() => Add(sugar.Node.Require<Ingredient>(), bowl.Zone, () => Task.WhenAll(sugar.Drop(), bowl.AddSugar()),
        ShavedIceRecipeItem.Sugar, ShavedIceRecipe.ItemsShow, ShavedIceRecipe.ItemsAdd);

    public override Task Skip() => bowl.AddSugar();
}
