using Game.Kit.Cameras;
using Game.Kit.Characters;
using Game.Kit.Missions;
using Game.Kit.Navigation;
using Game.Kit.Scores;
using Game.Kit.Touching;
using Game.Kit.Water;
using Game.Kit.Winning;

namespace Game.MiniGames.Pool.Race;

/// <summary>Three dolls swim for the chequered line. Every tap is a stroke, and toys that float in the way are tapped away.</summary>
public sealed class SwimmingCompetitionScene : Scene
{
    /// <summary>The stage is drawn four times as large as the race is measured.</summary>
    internal const float Scale = 0.25f;

    /// <summary>Where the race begins and ends.</summary>
    internal const float Start = 0, Finish = 12;

    const float Left = -14, Right = 68, Deck = -1.5f;

    /// <summary>The lanes from the far one to the child's: their water lines on the stage, and how large who swims there is.</summary>
    static readonly (float Line, float Size)[] lanes = [(576, 0.44f), (694, 0.53f), (850, 0.66f)];

    static readonly string[] toys = ["float-duck", "float-donut", "float-flamingo", "float-ring"];
    static readonly float[] spawnPoints = [2.5f, 4.5f, 6.4f, 8.3f, 10.2f];

    protected override void Build()
    {
        Physics.Gravity = default;
        var stage = Root.Add("Stage");
        stage.Scale = new(Scale);
        PoolSide.Build(stage, Left, Right);
        PoolSide.HangPennants(stage, Left, Right, 24);
        var frame = stage.Add("Frame", new((Left + Right) / 2, 0)).Add(new Sprite("effects/puff") { Mode = SpriteMode.Tiled, Size = new(Right - Left, 10.8f), Tint = Color.White.WithAlpha(0) });
        var camera = Root.Add("Camera", new(-1, 0)).Add(new Camera { Size = 5.4f * Scale });
        var follow = camera.Node.Add(new CameraFollow2D { FitSprite = frame, Offset = new(0.9f, 0) });
        Root.Add(new RandomMusicPlayer(new SoundData("pool-race", IsLooped: true)));

        var waters = Water(stage);
        PoolSide.Art.Put(stage, "start", new(Deck, StageArt.At(0, 752).Y), Order(2) + 3);
        for (var i = 0; i < lanes.Length; i++) AddFinishLine(stage, i);
        PoolSide.Art.Put(stage, "flag", new(Finish / Scale, StageArt.At(0, 552).Y), 1).Node.Scale = new(0.78f);

        var canvas = Root.AddCanvas().Node;
        var swimmers = new SwimmersContainer(AddSwimmer(stage, waters, 2, guest: 0), [AddSwimmer(stage, waters, 0, 1), AddSwimmer(stage, waters, 1, 2)]);
        RaceProgress.AddTo(canvas, swimmers);
        HomeButton.AddTo(canvas);

        var player = swimmers.Player;
        var line = StageArt.At(0, lanes[2].Line).Y * Scale;
        var checker = ObstaclesChecker.AddTo(player, line);
        var input = Root.Add(new PressAnywhere(Key.Space, Key.Right));
        var obstacles = Root.Add(new ObstaclesController([.. toys.Select(toy => Obstacle.AddTo(Root, toy, line, Order(2) + 12))],
            [.. spawnPoints.Select(x => new Vector2(x, line))]));
        var controller = Root.Add(new SwimmingCompetitionController
        {
            Swimmers = swimmers,
            Obstacles = obstacles,
            Camera = follow,
            Countdown = StartCountdown.AddTo(canvas, new()),
            Power = Root.Add(new PlayerSwimmingPowerControl(player, input, checker)),
            Jump = player.Node.Add(new JumpToPoolState(player, waters[2])
            {
                JumpPosition = new Vector2(Deck - 0.9f, StageArt.At(0, 752).Y) * Scale,
                JumpTarget = new(Start, player.Node.Y),
            }),
            FinishChecker = Root.Add(new FinishChecker(swimmers, Finish)),
            Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_3, WinPanelType = WinPanelType.Floor_3_Shared }),
        });
        Root.Add(new FingerHelper(controller, player, checker));
        player.Node.Position = new Vector2(Deck - 7, StageArt.At(0, 752).Y) * Scale;
    }

    static int Order(int lane) => 20 + 20 * lane;

    /// <summary>One sheet before each swimmer, and a rope of floats between two lanes.</summary>
    static WaterSheet[] Water(Node stage)
    {
        var sheets = new WaterSheet[lanes.Length];
        WaterSheet Sheet(float line, int order, Color[] colors, WaterSheet? before) => stage.Add("Water", new(0, StageArt.At(0, line).Y))
            .Add(new WaterSheet(Left, Right) { Colors = colors, Before = before, SortingOrder = order });
        for (var i = lanes.Length - 1; i >= 0; i--)
        {
            var isNearest = i == lanes.Length - 1;
            sheets[i] = Sheet(lanes[i].Line, Order(i) + 8, isNearest ? PoolSide.Clear : PoolSide.Between, isNearest ? null : sheets[i + 1]);
            if (!isNearest) PoolSide.Repeat(stage, "pool/rope", new(Deck, StageArt.At(0, lanes[i].Line + 24 + 8 * i).Y), Right - Deck, Order(i) + 10, 0.8f + 0.2f * i);
        }
        Sheet(PoolSide.FarLine, 0, PoolSide.Surface, sheets[0]);
        return sheets;
    }

    /// <summary>It lies on the water of each lane, below who swims there.</summary>
    static void AddFinishLine(Node stage, int lane)
    {
        var (top, bottom) = (lane == 0 ? PoolSide.FarLine + 8 : lanes[lane - 1].Line, lanes[lane].Line + 4);
        PoolSide.Repeat(stage, "pool/finish-line", new(Finish / Scale - 0.36f, StageArt.At(0, top).Y), 0.72f, Order(lane) + 1)
            .Size = new(0.72f, (bottom - top) / 100);
    }

    static Swimmer AddSwimmer(Node stage, WaterSheet[] waters, int lane, int guest)
    {
        var (line, size) = lanes[lane];
        var feet = StageArt.At(0, line).Y - PoolDoll.Standing * size;
        var node = stage.Parent!.Add(guest == 0 ? "Player" : "Rival", new(Start, feet * Scale));
        node.Add(new Body { GravityScale = 0, Drag = Swimmer.Drag * (guest == 0 ? 1 : 0), FixedRotation = true });
        var doll = PoolDoll.AddTo(node, default, size * Scale, Order(lane) + 4, guest);
        var swimmer = node.Add(new Swimmer(doll, guest));
        stage.Add("Wake", new(0, StageArt.At(0, line).Y)).Add(new Wake(swimmer, waters[lane], size, Order(lane)));
        return swimmer;
    }
}
