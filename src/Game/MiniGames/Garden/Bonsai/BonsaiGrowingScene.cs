/*
 * Builds the whole bonsai game and then leaves the play to a state machine. Build makes the camera
 * and the drag input, then the veranda, both pots and the tools, and last the canvas with its
 * panels. It gathers them in one BonsaiStage, through which the steps reach everything they work
 * with.
 */
using Game.MiniGames.Garden.Bonsai.Panels;
using Game.MiniGames.Garden.Bonsai.Pot;
using Game.MiniGames.Garden.Bonsai.States;
using Game.MiniGames.Garden.Bonsai.Tools;

namespace Game.MiniGames.Garden.Bonsai;

/// <summary>
/// A veranda in the morning. The child chooses one of three little trees and raises it: soil, seed, water, bugs, wire, scissors, and in the
/// end a pot of its own.
/// </summary>
[GameRecord(CabinetType.BONSAI_GROWING, WishTakerType.BONSAI_GROWING, Floor = Scenes.ReceptionFloor_4,
    Icon = "potted-plant", Visits = "BONSAI_GROWING_Floor_4")]
public sealed class BonsaiGrowingScene : Scene
{
    /// <summary>
    /// Pots, panels and effects take their pictures from here through a static import, so they all
    /// share this folder.
    /// </summary>
    internal static readonly StageArt Art = new("minigames/garden/bonsai");

    protected override void Build()
    {
        // Comes first, since the camera service and the drag input are both made from it.
        var view = ActionCamera.AddTo(Root, StageArt.Room);
        var camera = Root.Add(new BonsaiCameraService(view));
        DragNDrop2DInputSystem.AddTo(Root, view.Camera);
        Root.Add(new RandomMusicPlayer("bonsai"));

        var frog = LivingRoom.AddTo(Root, Art, "veranda", order: -100).Find("veranda-nods")!;
        var stones = Art.Put(Root, "veranda-stones", StageArt.At(1790, 906), order: -81).Node;
        // As a child of the stones, the nodding part of the veranda goes along with whatever
        // happens to their node.
        frog.SetParent(stones);
        stones.Add(new Spectator { Leaves = true, Half = 0.9f });
        Root.Add("Light", new(-1, 1)).Add(new Particles(BonsaiEffects.Motes, order: -90));
        var pot = DefaultPotModel.AddTo(Root, new(0, -1.3f));
        var home = CustomPotGraphicController.AddTo(Root, foot: -3.5f);
        var tools = BonsaiInstrumentsProvider.AddTo(Root, show: new(4.1f, -3.1f), hide: new(13, -3.1f));

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        DefaultUIService.AddTo(canvas);
        // A pot choice has its index in BonsaiPotShapeData.All as its id, so the order of that
        // array gives the ids their meaning.
        var stage = new BonsaiStage
        {
            Camera = camera, Pot = pot, Home = home, Tools = tools, Canvas = canvas, Hints = Root.Add<BonsaiHintService>(),
            Icons = InstrumentPanelShowcaseService.AddTo(canvas), Cards = BonsaiCards.AddTo(canvas),
            Sounds = Root.Add<BonsaiSoundService>(),
            PotShapes = SelectableItemsPanel.AddTo(canvas,
                [.. BonsaiPotShapeData.All.Select((shape, id) => new ChoiceItem(id, Art[shape.Picture]))], "PotShapes"),
        };
        Root.Add("Steps").Add(new BonsaiGrowingStateMachine(stage));
        // Made after the stage and the state machine, so stage.Game is null until here, and no
        // step may read it while it is being constructed.
        stage.Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_4, WinPanelType = WinPanelType.Floor_4_Shared });
    }
}
