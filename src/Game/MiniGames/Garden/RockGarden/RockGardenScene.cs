/*
 * Builds the whole rock garden in one pass: camera and input first, then scenery, sand, tools and
 * the doll, then the panels on the canvas, and last the missions that tie them together. The
 * objects are made here and handed to the missions, so sand, tools, panels and camera are shared
 * between them. One apply button serves the colour, pattern and decoration panels, and the helper
 * watches the same button. The mission list follows the course of the game, from the sand's colour
 * to the final scene.
 */
using Game.MiniGames.Garden.RockGarden.Decor;
using Game.MiniGames.Garden.RockGarden.Ground;
using Game.MiniGames.Garden.RockGarden.Missions;
using Game.MiniGames.Garden.RockGarden.Tools;

namespace Game.MiniGames.Garden.RockGarden;

/// <summary>
/// A walled court with sand, seen from above. The child colours and levels it, rakes a pattern into it, and decorates it; then the doll
/// does her yoga there.
/// </summary>
[GameRecord(CabinetType.ROCK_GARDEN, WishTakerType.ROCK_GARDEN, Floor = Scenes.ReceptionFloor_4,
    Icon = "rock", Visits = "ROCK_GARDEN_Floor_4")]
public sealed class RockGardenScene : Scene
{
    internal static readonly StageArt Art = new("minigames/garden/rockgarden");

    /// <summary>The framings of the whole court, and of the court beside a panel at the right edge.</summary>
    internal static readonly ActionCameraPreset
        Whole = new(StageArt.Area),
        BesidePanel = ActionCameraPreset.Around(new(1.7f, 0), new(20, 10.1f));

    protected override void Build()
    {
        PaintStock.LayOut();
        var camera = ActionCamera.AddTo(Root, Box.Around(default, new(26, 14.8f)), BesidePanel);
        DragNDrop2DInputSystem.AddTo(Root, camera.Camera);
        Root.Add(new RandomMusicPlayer("rock-garden"));

        LivingRoom.AddTo(Root, Art, "court", order: -130);
        LivingRoom.AnswerTouches(Art.Put(Root, "bird", new(0.5f, 3.52f), order: -110).Node, jumpHeight: 0.35f);
        // Order 300 puts the veranda in front of the tools, which have 250, and their dust, which
        // has 251. The petals at 310 fall in front of it.
        Art.Put(Root, "veranda", new(0, -4.95f), order: 300);
        var petals = Effects.Petals with { Rate = 1.2f, Area = new(26, 0.5f), Size = (0.3f, 0.6f), Speed = (0.7f, 1.2f), Life = (9, 12) };
        Root.Add("Petals", new(0, 6.4f)).Add(new Particles(petals, 310));
        // The sand must exist before both tools, because each takes it in its constructor.
        var sand = Sand.AddTo(Root);
        var leveler = Leveler.AddTo(Root, sand);
        var rake = Rake.AddTo(Root, sand);
        var guest = RockGardenCharacter.AddTo(Root, new(8.5f, -2.1f));

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var apply = ApplyButton.AddTo(canvas);
        // The number of a choice is the enum value of its colour, so it can be cast back.
        var colours = SelectableItemsPanel.AddTo(canvas,
            [.. SandByColorData.All.Select(data => ChoiceItem.Colour((int)data.Color, data.Main))], "Colour", apply);
        // The enum value is both the choice's number and part of the picture's name: a type with
        // value 2 needs a picture "pattern-2".
        var patterns = SelectableItemsPanel.AddTo(canvas,
            [.. Enum.GetValues<SandPatternType>().Select(type => new ChoiceItem((int)type, Art[$"pattern-{(int)type}"]))],
            "Pattern", apply);
        GardenDecorType[] kinds = Enum.GetValues<GardenDecorType>();
        // ToArray matters: the panels are read below for their targets and handed on to a mission,
        // and a lazy Select would add a new set of panels to the canvas each time it was read.
        var decorations = kinds.Select(kind => SelectGardenObjectPanel.AddTo(canvas, kind, Root, apply)).ToArray();
        Root.Add(new RockGardenHelper(apply, [leveler, rake]));

        var game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_4, WinPanelType = WinPanelType.Floor_4_Shared });
        Root.Add("Missions").Add(new MissionController(
            new SelectSandColorMission(colours, sand, [.. decorations.SelectMany(panel => panel.Targets)]),
            new SmoothSandMission(camera, sand, leveler, InstrumentSign.AddTo(canvas, "leveler"), guest),
            new SelectSandPatternMission(camera, patterns, sand.SandPattern),
            new DrawSandPatternMission(camera, sand, rake, InstrumentSign.AddTo(canvas, "rake"), guest),
            new CustomizeGardenMission(camera, decorations),
            new RockGardenFinalCutSceneMission(camera, guest, SelectGardenObjectPanel.CarpetPlace, game)));
    }
}
