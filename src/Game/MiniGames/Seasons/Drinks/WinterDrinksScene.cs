namespace Game.MiniGames.Seasons.Drinks;

/// <summary>
/// The drinks game in a winter kitchen: the child picks one of eight drinks and a mug for it, makes it with everything that belongs in it,
/// and decorates it.
/// </summary>
[HalloweenSceneProvider(Dishes.WinterJuecs)]
public sealed class WinterDrinksScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/drinks");

    /// <summary>The framing in which the drink is made.</summary>
    static readonly ActionCameraPreset table = ActionCameraPreset.OnStage(300, 84, 1620, 1066);

    protected override void Build()
    {
        var kitchen = new EventKitchen(Root, "drinks", variants: true);
        kitchen.Camera.SetPresetImmediate(table);
        var glass = Glass.AddTo(Root, kitchen.AddMat(Root, Glass.Place + new Vector2(0, 0.1f), DrinkDepth.Mat).Node);
        string[] pictures = [.. Enum.GetValues<DrinkType>().Select(drink => Art[$"card-{(int)drink}"])];
        var cards = CardSelect.AddTo(kitchen.Canvas, pictures);
        Root.Add<DrinkTutorial>();
        Root.Add(new DrinkGame
        {
            Glass = glass, Kitchen = kitchen, Cards = cards, Ending = kitchen.Ending,
            AllSteps =
            [
                new() { OnStart = cards.Show, OnEnd = cards.Hide },
                new() { OnEnd = () => kitchen.Panels.ShowVariantCanvas(false) },
                new(),
            ],
        });
    }
}
