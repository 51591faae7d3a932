namespace Game.MiniGames.IceCream.Creamy.Missions;

sealed class AddSugarMission(Scoop sugar, CreamMachine machine, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => CreamyAnalyticsStep.add_sugar;

    protected override Task Play() =>
        Add(sugar.Node.Require<Ingredient>(), machine.Zone, sugar.Drop, CreamyRecipeItem.Sugar, CreamyRecipe.ItemsShow,
            CreamyRecipe.ItemsAdd);

    /// <summary>Moves the spoon back to where it was offered. It cannot be taken on the way.</summary>
    public void ReturnSpoon() => sugar.Node.Require<DragNDrop2D>().ReturnToBackPosition();
}
