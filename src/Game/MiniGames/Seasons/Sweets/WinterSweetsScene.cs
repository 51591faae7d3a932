namespace Game.MiniGames.Seasons.Sweets;

/// <summary>
/// The sweets game in the winter kitchen: the child takes a doughnut, a waffle or a marshmallow bear, dips it into a coating, decorates it,
/// and packs it with a ribbon.
/// </summary>
[HalloweenSceneProvider(Dishes.WinterSweet)]
public sealed class WinterSweetsScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/sweets");

    /// <summary>The framing of the bowl at the left and the cake stand beside it, with room for the panel.</summary>
    static readonly ActionCameraPreset table = new(new Box(new(-4.9f, -4.8f), new(7.6f, 4.6f)));

    protected override void Build()
    {
        var kitchen = new EventKitchen(Root, "sweets");
        kitchen.Camera.SetPresetImmediate(table);
        var card = Root.Add("Stand", new(2.3f, -0.75f));
        Art.Put(card, "stand", new(0, -1.68f), order: 2);
        var cards = CardSelect.AddTo(kitchen.Canvas, SweetVariant.Cards);
        Root.Add(new SweetGame
        {
            Kitchen = kitchen, Plate = Plate.AddTo(Root), Card = card, Cards = cards, Ending = kitchen.Ending,
        });
    }
}
