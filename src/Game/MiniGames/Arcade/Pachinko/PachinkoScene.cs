namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>Thirty balls are shot over a gilded board with pins. The cat has to catch five of them in her bowl.</summary>
[GameRecord(CabinetType.PACHINKO, Floor = Scenes.ReceptionFloor_2, Room = CabinetType.GAME_ROOM,
    Icon = "signs/game-pachinko", Visits = "GAME_PACHINKO_Floor_2")]
public sealed class PachinkoScene : Scene
{
    internal static readonly StageArt Art = new("minigames/arcade/pachinko");

    /// <summary>The area that is drawn, longer than the stage for wide screens.</summary>
    static readonly Box edges = Box.Around(default, new(24, 10.8f));

    /// <summary>The doll and its board, which stay in view beside the win panel.</summary>
    static readonly Box dollAndBoard = new(new(-6.6f, -5.4f), new(4.7f, 5.4f));

    static readonly Color dark = Color.Hex("#B35A8C"), lit = Color.Hex("#FFF06A");

    protected override void Build()
    {
        Physics.Gravity = new(0, -PachinkoBoard.Fall);
        var camera = ActionCamera.AddTo(Root, edges, subject: dollAndBoard);
        camera.Node.Add(new CameraMoving(camera));

        GameHall.AddTo(Root, Art, floor: 580, scale: 0.7f,
            ("pinball", -90), ("falling-blocks", 188), ("connect-pair", 1756), ("pinball", 2030));
        Art.Put(Root, "2-board", order: 0);
        var board = Root.Add("Board").Add<PachinkoBoard>();
        var hole = WinPlace.AddTo(board);
        var drain = Deactivate.AddTo(board);
        var lights = Art.Points("2-board", "lamps").Select(place => Art.Put(Root, "lamp", place, 12));
        var winLight = Art.Put(Root, "win-light", Art.Point("2-board", "bowl"), 4);
        var lighting = Root.Add(new Lighting { Lights = [.. lights], WinLightSprite = winLight });
        Art.Put(Root, "3-glass", order: 60);

        var sounds = Root.Add<PachinkoAudioController>();
        var tutorial = Root.Add<PachinkoTutorial>();
        var lever = SwipeButton.AddTo(Root, board, sounds, tutorial);
        Root.Add(new Arrows { ArrowsGO = [.. Enumerable.Range(0, 4).Select(AddArrow)], LigthingColor = lit });

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        Root.Add(new PachinkoController
        {
            Board = board,
            WinPlace = hole,
            Drain = drain,
            Lever = lever,
            Lighting = lighting,
            HitCounter = Root.Add(new HitCounter(hole.Node, [.. Art.Points("2-board", "stars")], canvas.Add<ScoreEffects>())),
            Sounds = sounds,
            Doll = Onlooker.AddTo(Root, new(-5.49f, -4.7f), size: 0.65f),
            Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_2, WinPanelType = WinPanelType.Floor_2_Shared }),
        });
        if (PachinkoTutorial.WasFinished) DefaultHintService.Of(Root).StartPathHint(lever.HintPath, 1.2f);
    }

    /// <summary>Adds one of the arrows that run round the lever, in the direction in which it is turned.</summary>
    Sprite AddArrow(int number)
    {
        var degrees = -8 - number * 17;
        var arrow = Art.Put(Root, "arrow", SwipeButton.Place + Vector2.UnitY.Turned(degrees) * 1.72f, 12);
        (arrow.Node.Rotation, arrow.Node.Scale, arrow.Tint) = (degrees, new(0.8f), dark);
        return arrow;
    }
}
