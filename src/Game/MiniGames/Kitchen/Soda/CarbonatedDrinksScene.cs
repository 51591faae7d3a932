/*
 * Builds the soda game's stage in one pass: camera and input, then the room with the raccoon, the
 * machine and the ice bucket, and at last the canvas with its panels. One
 * CarbonatedDrinksItemsController ties the machine, bucket and raccoon together, and the missions
 * all get that same instance, so each works on the glass that an earlier one has put there. The
 * mission controller is then handed to the MiniGameController through CompleteWith.
 */
using Game.MiniGames.Kitchen.Soda.Items;
using Game.MiniGames.Kitchen.Soda.Missions;

namespace Game.MiniGames.Kitchen.Soda;

/// <summary>The soda game at the roof's counter: water and bubbles from the machine, ice, a taste, an umbrella and a straw.</summary>
[GameRecord(CabinetType.CARBONATED_DRINKS, WishTakerType.CARBONATED_DRINKS, Floor = Scenes.ReceptionFloor_Roof,
    Icon = "cup-with-straw", Visits = "CARBONATED_DRINKS_Floor_5")]
public sealed class CarbonatedDrinksScene : Scene
{
    /// <summary>
    /// The machine, the bucket, the glass and the drink read their pictures, points and numbers
    /// from this one instance too.
    /// </summary>
    internal static readonly StageArt Art = new("minigames/kitchen/soda");

    static readonly string[] behindRaccoon = ["1-sky", "2-roof"], beforeRaccoon = ["3-counter", "4-props"];

    protected override void Build()
    {
        var view = ActionCamera.AddTo(Root, StageArt.Area, subject: CarbonatedDrinksCameraService.Finished);
        var camera = Root.Add(new CarbonatedDrinksCameraService(view));
        DragNDrop2DInputSystem.AddTo(Root, view.Camera);
        Root.Add(new RandomMusicPlayer("roof-kitchen"));

        // Both lists of layers use the same depth, so it is the order of adding that sets the sky
        // and roof apart from the counter and props, with the raccoon between them.
        foreach (var layer in behindRaccoon) Art.Put(Root, "room/minigame-drinks-" + layer, order: SodaDepth.Room);
        var raccoon = Root.Add("Raccoon").Add<Raccoon>();
        foreach (var layer in beforeRaccoon) Art.Put(Root, "room/minigame-drinks-" + layer, order: SodaDepth.Room);
        var machine = Root.Add("Machine", StageArt.At(866, 922)).Add<CarbonatedDrinksWaterPourMachine>();
        var bucket = CarbonatedDrinksIceBucket.AddTo(Root);
        raccoon.Carried = bucket.Node;
        var items = Root.Add(new CarbonatedDrinksItemsController { WaterPourMachine = machine, IceBucket = bucket, Raccoon = raccoon });
        Art.Put(Root, "room/minigame-drinks-5-front", order: SodaDepth.Front);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        DefaultUIService.AddTo(canvas,
            (CarbonatedDrinkRecipeStage.PourWater, Art["recipe-pour-water"]),
            (CarbonatedDrinkRecipeStage.AddCarbon, Art["recipe-add-carbon"]),
            (CarbonatedDrinkRecipeStage.AddIce, Art["recipe-add-ice"]));
        var apply = ApplyButton.AddTo(canvas);
        // Ids run from 0 to count - 1 and are part of the picture names, so four glasses need
        // button-glass-0 to button-glass-3. The panels share one apply button.
        SelectableItemsPanel Offer(string what, int count) =>
            SelectableItemsPanel.AddTo(canvas, [.. Enumerable.Range(0, count).Select(id => ButtonFor(what, id))], what, apply);

        // Choosing the glass comes first because items.Glass throws until PutGlass has been
        // called.
        var missions = Root.Add("Missions").Add(new MissionController(
            new ChoseGlassMission(Offer("glass", 4), items, camera),
            new AddWaterIntoGlassMission(items, camera),
            new AddCarbonIntoGlassMission(items, camera),
            new AddIceIntoGlassMission(items, camera),
            new ChoseIngredientMission(Offer("taste", CarbonatedDrinksTasteData.All.Count), items, camera),
            new ChoseUmbrellaMission(Offer("umbrella", 4), items),
            new ChoseStrawMission(Offer("straw", 4), items),
            new PlaceGlassOnTableMission(items, camera),
            new DrinkFinalPreviewMission(items, camera)));
        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_Roof, WinPanelType = WinPanelType.Floor_Roof_Shared,
        });
        game.CompleteWith(missions);
    }

    /// <summary>
    /// A taste's id is its index in All; the panel's count comes from All.Count, which keeps it in
    /// range.
    /// </summary>
    static ChoiceItem ButtonFor(string what, int id) =>
        new(id, Art[$"button-{what}-{id}"]) { Motif = what == "taste" ? CarbonatedDrinksTasteData.All[id].Button : null };
}
