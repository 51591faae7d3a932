namespace Game.MiniGames.Seasons.Candy;

/// <summary>
/// The candy game in the winter kitchen: the child makes a big candy, a sleigh, a gift or a reindeer full of cream, and puts sweets of all
/// shapes on it, each in its place.
/// </summary>
[HalloweenSceneProvider(Dishes.WinterCandy)]
public sealed class WinterCandyScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/candy");

    protected override void Build()
    {
        var kitchen = new EventKitchen(Root, "candy");
        var piano = Root.Add(new ToyPiano { Sound = "candy-sings", Animal = kitchen.Animal, Joy = new FunTouchItem { JumpHeight = 0.35f } });
        var cards = CardSelect.AddTo(kitchen.Canvas, CreateItem.Cards);
        Root.Add(new CandyGame
        {
            Kitchen = kitchen, Item = CreateItem.AddTo(Root, piano), Cards = cards, Ending = kitchen.Ending,
        });
    }
}
