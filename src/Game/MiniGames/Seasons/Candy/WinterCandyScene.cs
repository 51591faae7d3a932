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
        var cards = CardSelect.AddTo(kitchen.Canvas, CreateItem.Cards);
        Root.Add(new CandyGame
        {
            Kitchen = kitchen, Item = CreateItem.AddTo(Root), Cards = cards, Ending = kitchen.Ending,
        });
    }
}
