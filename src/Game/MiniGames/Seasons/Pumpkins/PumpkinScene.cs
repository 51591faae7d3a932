namespace Game.MiniGames.Seasons.Pumpkins;

/// <summary>
/// The pumpkin game in the witch's kitchen: the child chooses the pumpkin's form and colour, a face, which a wand cuts out, and the candle
/// that shines through it.
/// </summary>
[HalloweenSceneProvider(Dishes.Pumpkins)]
public sealed class PumpkinScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/pumpkins");

    static readonly Vector2 place = new(0, -4);

    /// <summary>The pictures that come on stage after a choice, and are loaded ahead.</summary>
    static readonly string[] later =
    [
        "wand", "bat", "bat-wing", "night", "glow", "pool", "flame",
        .. Enumerable.Range(0, Pumpkin.Faces).Select(face => $"face-{face}-line"), .. Enumerable.Range(0, Pumpkin.Candles)
            .Select(candle => $"candle-{candle}"),
    ];

    protected override void Build()
    {
        foreach (var picture in later) Picture.LoadForLater(Art[picture]);
        var kitchen = new EventKitchen(Root, "pumpkins", feast: Event.Halloween, tune: "halloween_music_0");
        kitchen.Camera.SetPresetImmediate(ActionCameraPreset.OnStage(300, 60, 1620, 1066));
        var table = Root.Add("Table", place);
        kitchen.AddMat(table, default, PumpkinDepth.Mat);
        var pumpkin = table.Add("Pumpkin").Add(new Pumpkin());
        var cards = CardSelect.AddTo(kitchen.Canvas, [.. Enumerable.Range(0, Pumpkin.Forms).Select(form => Art[$"card-{form}"])]);
        Root.Add(new HalloweenPumpkinController
        {
            Kitchen = kitchen, Pumpkin = pumpkin, Table = table, Cards = cards, Ending = kitchen.Ending,
        });
    }
}
