namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>
/// The cauldron game in the witch's kitchen: a hungry cauldron wishes for one candy after the other, until its brew is full of them.
/// </summary>
[HalloweenSceneProvider(Dishes.Sweetmeats)]
public sealed class CauldronScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/cauldrons");

    protected override void Build()
    {
        var kitchen = new EventKitchen(Root, feast: Event.Halloween, tune: "halloween_music_1");
        kitchen.Camera.SetPresetImmediate(ActionCameraPreset.OnStage(300, 40, 1620, 1066));
        var table = Root.Add("Table", new(0, -4));
        kitchen.AddMat(table, new(0, 0.1f), -40);
        var cards = CardSelect.AddTo(kitchen.Canvas, [.. Enumerable.Range(0, Cauldron.Kinds).Select(kind => Art[$"card-{kind}"])]);
        var piano = Root.Add(new ToyPiano
        {
            Sound = "cauldron-sings", Animal = kitchen.Animal,
            Joy = new Jelly { SqueezeStrength = new(0.1f), Power = 1, SqueezeTime = 0.6f, ReleaseTime = 0.5f, Ease = Ease.InOutSine }, // asleep
        });
        Root.Add(new HalloweenCandyController
        {
            Kitchen = kitchen, Table = table, Cauldron = table.Add("Cauldron").Add(new Cauldron { Piano = piano }), Cards = cards,
            Ending = kitchen.Ending,
        });
    }
}
