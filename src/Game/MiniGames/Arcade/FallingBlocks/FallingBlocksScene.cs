/*
 * Assembles the screen in order of dependency: the scenery, then the well with its grid, input,
 * steps and mover, then the producer and the lesson, and last the FallingBlocks component that
 * runs the game. One grid and one input are handed to the parts that need them, so all of them
 * work on the same well. Build only connects things; play begins in FallingBlocks.OnStart.
 */
namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>The screen of the candy cabinet: jelly falls into the well, and full rows burst into sweets.</summary>
[GameRecord(CabinetType.FALLING_BLOCKS, Floor = Scenes.ReceptionFloor_2, Room = CabinetType.GAME_ROOM,
    Icon = "signs/game-falling-blocks", Visits = LocationsData.None)]
public sealed class FallingBlocksScene : Scene
{
    internal static readonly StageArt Art = new("minigames/arcade/fallingblocks");

    static readonly Box edges = Box.Around(default, new(24, 10.8f));

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, edges, ActionCameraPreset.Around(default, new(14.2f, 10.8f)));
        Root.Add(new RandomMusicPlayer("falling-blocks"));
        GameHall.AddTo(Root, Art, floor: 720, scale: 0.62f, ("pinball", -120), ("connect-pair", 1820), ("pinball", 2050));
        Art.Put(Root, "2-cabinet", order: -50);

        var onlooker = Onlooker.AddTo(Root, StageArt.At(104, 985), 0.56f);
        onlooker.Node.Add(new Spectator { Leaves = true, Half = 0.9f });

        var grid = new GridHandler();
        grid.OnDestroyedRows += _ => onlooker.Rejoice();
        var corner = Art.Point("2-cabinet", "well");
        // Figures are added under this node, so cell and preview positions count from the well's
        // corner, not from the middle of the scene.
        var well = Root.Add("Well", corner);
        var input = FallingBlocksInputSystem.AddTo(Root);
        var steps = Root.Add(new MovementStepService(input));
        var mover = Root.Add(new Mover { Grid = grid, Input = input, Steps = steps });
        Root.Add(new WellTouch(well, input, mover));
        var ghost = well.Add(new Ghost { Grid = grid, Mover = mover });
        var rows = well.Add(new RowsDestroyEffect { Grid = grid });
        // The preview places are read in the same space as the corner, so subtracting it brings
        // them into the well's: with the corner at (2, -4), a place at (5, 3) becomes (3, 7).
        // Their number also sets how many figures wait.
        var producer = Root.Add(new FiguresProducer(well, grid, mover)
        {
            PreviewPositions = [.. Art.Points("2-cabinet", "next").Select(place => place - corner)],
        });

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        // Starts disabled; FallingBlocks.OnStart calls its Initialize only when the lesson is
        // needed.
        var tutorial = Root.Add(new TutorialController
        {
            Well = well,
            Grid = grid,
            Producer = producer,
            Input = input,
            Steps = steps,
            Enabled = false,
        });
        // Comes last because its required properties take the parts built above.
        Root.Add(new FallingBlocks
        {
            Steps = steps,
            Grid = grid,
            Producer = producer,
            Tutorial = tutorial,
            Ghost = ghost,
            RowsDestroyEffect = rows,
            Score = Root.Add(new Score
            {
                Display = ScoreDisplay.AddToScreen(Root, "ui/win/star", Art.Point("2-cabinet", "score"), order: -40),
                Effects = canvas.Add<ScoreEffects>(),
            }),
            Countdown = StartCountdown.AddTo(canvas, new() { Last = 0, FadeTime = 0, EndSound = null }),
            Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_2, WinPanelType = WinPanelType.Floor_2_Shared }),
        });
    }
}
