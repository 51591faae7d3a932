namespace Game.MiniGames.Arcade.Pinball;

/// <summary>
/// A painted table with one ball. Whatever the ball hits rings, lights up and counts; any press strikes with both levers.
/// </summary>
[GameRecord(CabinetType.PINBALL, Floor = Scenes.ReceptionFloor_2, Room = CabinetType.GAME_ROOM,
    Icon = "signs/game-pinball", Visits = "GAME_PINBALL_Floor_2")]
public sealed class PinballScene : Scene
{
    internal static readonly StageArt Art = new("minigames/arcade/pinball");

    /// <summary>The area that is drawn, longer than the stage for wide screens.</summary>
    static readonly Box edges = Box.Around(default, new(24, 10.8f));

    /// <summary>The doll and her table, which stay in view beside the win panel.</summary>
    static readonly Box dollAndTable = new(new(-7.1f, -5.4f), new(5, 5.4f));

    protected override void Build()
    {
        Physics.Gravity = new(0, -PinballTable.Slope);
        var camera = ActionCamera.AddTo(Root, edges, ActionCameraPreset.Around(default, new(14.2f, 10.8f)), dollAndTable);
        Root.Add(new RandomMusicPlayer("pinball"));

        GameHall.AddTo(Root, Art, floor: 580, scale: 0.7f,
            ("falling-blocks", -120), ("pachinko", 130), ("connect-pair", 1806), ("pachinko", 2060));
        Art.Put(Root, "2-table", order: 0);
        var table = Root.Add("Table", PinballTable.Middle).Add<PinballTable>();
        var ball = Ball.AddTo(table);
        var drain = LooseCollider.AddTo(table);
        var screen = Root.Add(new PressAnywhere(Key.Space, Key.Left, Key.Right, Key.Up, Key.Down));
        screen.Pressed += static () => Pointer.IsHolding = true; // the levers strike on while the finger lies still
        Lever[] levers = [Lever.AddTo(table, -1, screen), Lever.AddTo(table, 1, screen)];
        AddArrows(table);
        Art.Put(Root, "3-glass", order: 60);

        var board = Art.Put(Root, "board", new(5.98f, 5.4f), -50).Node;
        var timer = Root.Add(new Timer { TimeText = AddText(board, "time", 62) });

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        Root.Add(new PinballController
        {
            Borders = table.Borders,
            ScoreText = AddText(board, "score", 88),
            Effects = canvas.Add<ScoreEffects>(),
            Ball = ball,
            Plunger = Art.Put(table.Node, "plunger", PinballTable.Plunger, 18).Node,
            LooseCollider = drain,
            Doll = Onlooker.AddTo(Root, new(-5.99f, -4.9f), size: 0.58f),
            Timer = timer,
            Tutorial = Root.Add(new PinballTutorial { Lever = levers[1] }),
            Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_2, WinPanelType = WinPanelType.Floor_2_Shared }),
        });
    }

    /// <summary>Adds arrows that light up along the lane.</summary>
    static void AddArrows(PinballTable table)
    {
        var lights = Enumerable.Range(0, 9).Select(i =>
        {
            var arrow = Art.Put(table.Node, "arrow", new(PinballTable.Plunger.X, -3.1f + i * 0.58f), order: 5);
            (arrow.Node.Scale, arrow.Tint) = (new(0.62f), Color.Hex("#6C6BD8"));
            return arrow;
        });
        table.Node.Add(new VisualArrowController { SliderRenders = [.. lights], Color = Color.Hex("#FFF06A") });
    }

    static Label AddText(Node board, string place, float size)
    {
        var canvas = board.AddWorldCanvas(place, Art.Point("board", place), new(176, 110), order: -40).Node;
        return canvas.AddLabel("0", size: size, color: Color.White, box: new(170, 110), name: "Text");
    }
}
