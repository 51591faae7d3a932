/*
 * Builds the tray, the cookie, the panels and the markers once, and hands them to the states of a
 * MissionController. The states don't call each other: choices travel in one SelectedData, and
 * what is on stage in the shared Tray and Cookie. Their order matters, because the two choices
 * fill the data, ItemShowState reads it and has the cookie create its surfaces, and the drawing
 * steps need those surfaces.
 */
namespace Game.MiniGames.Seasons.Cookies;

/// <summary>
/// The cookie game: the child takes a fresh cookie from the baking sheet, glaze flows over it, patterns come out under the finger, and at
/// last powder falls on it.
/// </summary>
[HalloweenSceneProvider(Dishes.Cookies), HalloweenSceneProvider(Dishes.WinterCookies)]
[HealthyBarSceneProvider(DishType.Cookie)]
public sealed class CookiesScene : Scene
{
    internal static readonly StageArt Art = new("minigames/seasons/cookies");

    /// <summary>The number of the first powder; lower numbers are patterns.</summary>
    internal const int FirstPowder = 9;

    /// <summary>
    /// Powder n has the id FirstPowder + n, so the ids run from 9 to 14. Patterns use 0 to
    /// MarkerProvider.Count - 1, here 0 to 8; raising that count without FirstPowder would make ids
    /// of the two kinds collide.
    /// </summary>
    const int Powders = 6;

    static readonly ActionCameraPreset near = ActionCameraPreset.OnStage(520, 110, 1600, 990);

    /// <summary>The pictures that come on stage after the cookie is chosen, and are loaded ahead.</summary>
    static readonly string[] later = ["plate", "lace", "jug", "shaker-0", "bow"];

    static (Color Plate, Color Bow) ColorsOf(Event feast)
    {
        var (plate, bow) = feast switch
        {
            Event.Easter => ("#9BE0B0", "#FF8FB4"),
            Event.Halloween => ("#FFB066", "#A57BF2"),
            _ => ("#F77A8E", "#5CCB8A")
        };
        return (Color.Hex(plate), Color.Hex(bow));
    }

    protected override void Build()
    {
        PaintStock.LayOut();
        foreach (var picture in later) Picture.LoadForLater(Art[picture]);
        var isHalloween = EventsDataProvider.GetCurrentEvent() == Event.Halloween;
        var kitchen = new EventKitchen(Root, "cookies", tune: isHalloween ? "halloween_music_2" : "");
        var (plate, bow) = ColorsOf(kitchen.Feast);
        var tray = Root.Add("Tray", new(0, -0.1f)).Add(new Tray { Color = plate, BowColor = bow });
        // The cookie is a child of the tray's node, so its local position zero is the middle of
        // the tray.
        var cookie = tray.Node.Add("Cookie").Add(new Cookie());
        var data = new SelectedData();
        var patterns = new MarkerProvider();
        var markers = new DrawableMarkersProvider(patterns,
            new PatternProvider([.. Enumerable.Range(0, Powders).Select(n => new PatternData(FirstPowder + n, Art[$"powder-{n}"]))]));
        var complete = CompleteStepButton.AddTo(kitchen.Canvas);
        // No shape is chosen yet, so button 0 gets the picture of the provider's initial Bat;
        // ItemShowState replaces it once the shape is known.
        var patternPanel = InstrumentPanel.AddTo(kitchen.Canvas,
            [.. Enumerable.Range(0, MarkerProvider.Count).Select(id => new ChoiceItem(id, patterns.ButtonOf(id)))], "Patterns");
        var powderPanel = InstrumentPanel.AddTo(kitchen.Canvas,
            [.. Enumerable.Range(0, Powders).Select(n => new ChoiceItem(FirstPowder + n, Art[$"powder-{n}-button"]))], "Powders");

        // The list in cookie.Surfaces is still empty here, and cookie.Powder is null; Cookie.Init
        // fills both when ItemShowState plays.
        Root.Add(new MissionController(
            new ChoiseVariant(tray, data, kitchen.Feast),
            new ChoiseColor(tray, data, kitchen),
            new ItemShowState(tray, cookie, data, patterns, patternPanel),
            new DrawingDrawableObject
            {
                DrawableObjects = cookie.Surfaces, DrawableMarkersProvider = markers, InstrumentPanel = patternPanel,
                CompleteStepButton = complete, Camera = kitchen.Camera, Near = near,
                Path = [StageArt.At(800, 420), StageArt.At(1110, 470), StageArt.At(810, 560), StageArt.At(1100, 640)],
            },
            new PowderDrawing(cookie, markers, powderPanel, complete, kitchen.Camera, EventKitchen.Whole),
            new ShowCookie(cookie, tray, kitchen)));
    }
}
