using Common.Kit.FreshBar;

namespace Game.MiniGames.Seasons.Potions;

/// <summary>The drinks game in the witch's kitchen, where fruits with faces become a fresh drink, which has a face, too.</summary>
[HalloweenSceneProvider(Dishes.Juces)]
public sealed class HalloweenDrinkScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/potions");

    protected override void Build()
    {
        for (var straw = 0; straw < TubuleManager.Straws; straw++) Picture.LoadForLater(Art[$"straw-{straw}"]);
        var kitchen = new EventKitchen(Root, "potions", feast: Event.Halloween, tune: "halloween_music_0");
        kitchen.Camera.SetPresetImmediate(ActionCameraPreset.OnStage(300, 30, 1620, 1066));
        var cards = CardSelect.AddTo(kitchen.Canvas, [.. Enumerable.Range(0, Fruits.Count).Select(fruit => Art[$"card-{fruit}"])]);
        Root.Add(new HalloweenFreshCreation
        {
            Kitchen = kitchen, Cards = cards, Ending = kitchen.Ending,
        });
    }
}
