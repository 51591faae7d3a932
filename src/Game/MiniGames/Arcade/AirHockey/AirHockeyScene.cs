using Game.Characters;
using Game.Kit.Cameras;
using Game.Kit.Characters;
using Game.Kit.Hints;
using Game.Kit.Lessons;
using Game.Kit.Missions;
using Game.Kit.Navigation;
using Game.Kit.Scores;
using Game.Kit.Touching;
using Game.Kit.Winning;

namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The child's doll and another one play air hockey on a glowing table. The first with five goals wins.</summary>
public sealed class AirHockeyScene : Scene
{
    internal static readonly StageArt Art = new("minigames/arcade/airhockey");

    /// <summary>Longer than the stage, for flat screens.</summary>
    static readonly Box edges = Box.Around(default, new(24, 10.8f));

    const float DollSize = 0.56f, Feet = 0.25f;

    protected override void Build()
    {
        Physics.Gravity = default;
        var camera = Root.Add("Camera").Add(new Camera()).Node.Add(new ActionCamera { Edges = edges });
        camera.SetPresetImmediate(ActionCameraPreset.Around(default, new(14.2f, 10.8f)));
        Root.Add(new RandomMusicPlayer(new SoundData("air-hockey", IsLooped: true)));

        Art.Put(Root, "1-room", order: -100);
        Art.Put(Root, "2-table", order: 0);
        var board = Art.Put(Root, "board", StageArt.At(960, 0), -50).Node;
        var table = Root.Add("Table", HockeyTable.Middle).Add<HockeyTable>();
        var puck = HockeyPuck.AddTo(table);
        var screen = Root.Add(new PressAnywhere());
        var stick = HockeyStick.AddTo(table, screen);
        var own = Gates.AddTo(table, Command.You);
        var others = Gates.AddTo(table, Command.Opponent);
        var rival = ArtificialPlayer.AddTo(table, puck);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        var counter = Root.Add(new Counter
        {
            Gates = [own, others],
            OpponentText = AddScore(board, "left"),
            YouText = AddScore(board, "right"),
            Effects = canvas.Add<ScoreEffects>(),
        });
        var id = MainGameController.Instance?.currentDollSkin ?? 0;
        var other = ReadyDolls.Look((id + Chance.Range(1, ReadyDolls.Count)) % ReadyDolls.Count);
        var doll = Onlooker.AddTo(Root, new(-3.9f, Feet), DollSize);
        var guest = Onlooker.AddTo(Root, new(3.9f, Feet), DollSize, other, looksLeft: true);
        Root.Add(new HockeyPlayer(doll, stick.Node, Command.Opponent) { Counter = counter });
        Root.Add(new HockeyPlayer(guest, rival.Node, Command.You) { Counter = counter });

        Root.Add(new GameController
        {
            Counter = counter,
            Puck = puck,
            Game = Root.Add(new MiniGameController
            {
                NextScene = Scenes.ReceptionFloor_2,
                WinPanelType = WinPanelType.Floor_2_Shared,
            }),
        });
        var (home, hints) = (stick.Node.WorldPosition, DefaultHintService.Of(Root));
        hints.StartPathHint([home, home + new Vector2(1.2f, 1.3f), home + new Vector2(2.6f, 0)], 1.2f);
        Root.Add(new GameTutorial(new GameTutorial.Step(new(TutorialAnimations.Drag, stick.Node, puck.Node), 0.5f, () => Teach(true), () => Teach(false))));

        void Teach(bool isFirstTime)
        {
            hints.IsPaused = isFirstTime; // one hand is enough
            stick.OnInTutorial(isFirstTime);
        }
    }

    static Label AddScore(Node board, string place)
    {
        var canvas = board.AddWorldCanvas(place, Art.Point("board", place), new(140, 110), order: -40).Node;
        return canvas.AddLabel("0", size: 104, color: Color.White, name: "Points");
    }
}
