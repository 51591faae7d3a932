/*
 * Puts the workshop together: camera and input first, then the room, bowl, ingredients and
 * cosmetics, and last the canvas with its buttons and choice panels. All of it is gathered in one
 * CosmeticsStage, which the steps receive instead of searching the scene. A MissionController
 * starts with the choice and the preview of the table, and MiniGameController is tied to that
 * controller for the end of the game.
 */
using Game.MiniGames.Workshops.Cosmetics.Ingredients;
using Game.MiniGames.Workshops.Cosmetics.Made;
using Game.MiniGames.Workshops.Cosmetics.Steps;

namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>
/// The cosmetics workshop: a dressing table of lapis on a late evening, with a mirror, pots of pigment and a sleeping cat. The child
/// chooses what to make, mixes it in the big bowl and fills it into a form of its choice.
/// </summary>
[GameRecord(CabinetType.COSMETIC_CREATION, WishTakerType.COSMETIC_CREATION, Floor = Scenes.ReceptionFloor_4,
    Icon = "lotion-bottle", Visits = "COSMETIC_CREATION_Floor_4")]
public sealed class CosmeticsCreationScene : Scene
{
    /// <summary>
    /// Shared by the whole workshop: ingredients, cards and recipe icons take their pictures from
    /// here by name.
    /// </summary>
    internal static readonly StageArt Art = new("minigames/workshops/cosmetics");

    protected override void Build()
    {
        PaintStock.LayOut();
        var view = ActionCamera.AddTo(Root, StageArt.Area);
        var camera = Root.Add(new CosmeticsCameraService(view));
        DragNDrop2DInputSystem.AddTo(Root, view.Camera);
        Root.Add(new RandomMusicPlayer("cosmetics"));

        LivingRoom.AddTo(Root, Art, "evening", CosmeticsDepth.Room,
            () => new Spectator { Furthest = float.MaxValue }); // the table goes on
        Art.Put(Root, "evening-front", StageArt.At(0, 990), CosmeticsDepth.Room);
        var bowl = BowlCosmetics.AddTo(Root);
        var ingredients = Root.Add("Ingredients").Add<CosmeticIngredientsProvider>();
        var cosmetics = Root.Add("Cosmetics").Add<CosmeticsProvider>();

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var apply = ApplyButton.AddTo(canvas);
        apply.StandsHigh = true;
        // Makes a panel with the ids 0 to count - 1, so six clays use "button-clay-0" to
        // "button-clay-5". The id is also the index into the matching data, so pictures and lists
        // must keep the same order and length.
        SelectableItemsPanel Offer(string what, int count) =>
            Show(what, [.. Enumerable.Range(0, count).Select(id => new ChoiceItem(id, Art[$"button-{what}-{id}"]))]);
        // Every choice panel is given the same apply button.
        SelectableItemsPanel Show(string what, IReadOnlyList<ChoiceItem> items) => SelectableItemsPanel.AddTo(canvas, items, what, apply);
        // Initializers run in the order written, so the interface joins the canvas before the
        // choice panels do.
        var stage = Root.Add(new CosmeticsStage
        {
            Camera = camera, Bowl = bowl, Ingredients = ingredients, Cosmetics = cosmetics, UI = CosmeticUIService.AddTo(canvas),
            Fade = Root.Add<FakeFadeService>(),
            ClayColors = Offer("clay", ClayColorData.All.Count), GlitterColors = Offer("glitter", 6),
            EssenceExtracts = Show("extract", [.. EssenceExtractData.All.Select((extract, id) => new ChoiceItem(id, extract.Picture))]),
            DrawColors = Offer("shade", EyeShadowCosmetics.Shades),
            Forms = new Dictionary<CosmeticsType, SelectableItemsPanel>
            {
                [CosmeticsType.Blush] = Offer("blush", CosmeticStuff.Forms),
                [CosmeticsType.EyeShadow] = Offer("palette", CosmeticStuff.Forms),
                [CosmeticsType.Lipstick] = Offer("lipstick", CosmeticStuff.Forms),
                [CosmeticsType.Cream] = Offer("cream", CosmeticStuff.Forms),
            },
        });
        // Set after the stage exists, because both states take the stage in their constructors.
        // Until this line stage.Steps is null.
        stage.Steps = Root.Add("Steps").Add(new MissionController(new ChoseCosmeticsState(stage), new PreviewTableState(stage)));
        var game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_4, WinPanelType = WinPanelType.Floor_4_Shared });
        game.CompleteWith(stage.Steps);
    }
}
