namespace Game.MiniGames.Pool.Race;

/// <summary>Three dolls swim for the chequered line. Every tap is a stroke, and toys that float in the way are tapped away.</summary>
[GameRecord(CabinetType.WATER_COMPETITION, Floor = Scenes.ReceptionFloor_3, Room = CabinetType.POOL,
    Icon = "floor3/swimming-competition-sign", Visits = "POOL_WATER_COMPETITION_Floor_3")]
public sealed class SwimmingCompetitionScene : Scene
{
    /// <summary>The size of the race's units on the stage: the stage is drawn four times as large.</summary>
    internal const float Scale = 0.25f;

    /// <summary>The places where the race begins and ends.</summary>
    internal const float Start = 0, Finish = 12;

    const float Left = -14, Right = 68, Deck = -2.1f, Slant = 0.5f;

    /// <summary>How far each lane's doll stands to the left of the one before it, when they don't swim.</summary>
    const float Aside = 0.15f;

    /// <summary>
    /// The distance of the line from the finish. It is as long as an arm, because the hand that touches the line first wins.
    /// </summary>
    internal const float Arm = 2.3f;

    /// <summary>The lanes from the far one to the child's: their water lines on the stage, and the sizes of their dolls.</summary>
    static readonly (float Line, float Size)[] lanes = [(541, 0.38f), (640, 0.45f), (852, 0.56f)];

    static readonly string[] toys = ["float-duck", "float-donut", "float-flamingo"];
    static readonly string[] things = ["icons/goggles", "icons/tropical-drink", "floor3/towel-folded-3", "icons/coconut",
        "icons/thong-sandal", "icons/watermelon"];
    static readonly float[] spawnPoints = [2.5f, 4.5f, 6.4f, 8.3f, 10.2f];

    /// <summary>
    /// The places of the friends at the near edge, along the way and at the finish. They are between the toys, which their hats would hide,
    /// and where the edge of the screen cuts nobody before the start and after the finish.
    /// </summary>
    static readonly float[] friends = [6.6f, 20.5f, 28.5f, 45.6f, 50.6f];

    /// <summary>The places of the things on the near edge. No friend hides them.</summary>
    static readonly float[] rim = [-2.8f, 2.3f, 12.4f, 17.3f, 25.4f, 33.6f, 38.8f, 55.2f, 60];

    protected override void Build()
    {
        Physics.Gravity = default;
        var stage = Root.Add("Stage");
        stage.Scale = new(Scale);
        var pool = new PoolSide(stage, Left, Right, PoolLight.Golden);
        AddShore(pool);
        var frame = stage.Add("Frame", new((Left + Right) / 2, 0))
            .Add(new Sprite("effects/puff") { Mode = SpriteMode.Tiled, Size = new(Right - Left, 10.8f), Tint = Color.White.WithAlpha(0) });
        var camera = Root.Add("Camera", new(-1.1f, 0)).Add(new Camera { Size = 5.4f * Scale });
        var follow = camera.Node.Add(new CameraFollow2D { FitSprite = frame, Offset = new(0.9f, 0) });
        Root.Add(new RandomMusicPlayer("pool-race"));

        var waters = AddLanes(stage, pool);
        AddStart(stage, pool);
        var fans = AddFinish(stage);

        var canvas = Root.AddCanvas().Node;
        var swimmers = new SwimmersContainer(AddSwimmer(stage, waters, 2, guest: 0),
            [AddSwimmer(stage, waters, 0, 1), AddSwimmer(stage, waters, 1, 2)]);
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
            Fans = fans,
            FinishChecker = Root.Add(new FinishChecker(swimmers, Finish)),
            Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_3, WinPanelType = WinPanelType.Floor_3_Shared }),
        });
        Root.Add(new FingerHelper(controller, player, checker));
        Friends.AddTo(stage, player, Order(3) + 4, guest: 10, friends);
        player.Node.Position = new Vector2(Deck - 7, StageArt.At(0, 752).Y) * Scale;
    }

    static void AddShore(PoolSide pool)
    {
        pool.Hang("pool/pennants-warm", 24);
        pool.AddFar("pool/sun", new(3.4f, 2.95f), -199, share: 1);
        pool.AddFar("pool/sun-path", new(3.4f, StageArt.At(0, PoolSide.FarLine).Y), -147, share: 1);
        for (var x = Left + 2; x < Right; x += 7.4f) pool.AddFar("floor3/palm-outside", new(x, 1.1f), -180, 0.9f + x % 3 * 0.06f);
        pool.AddRim(Order(3), [.. rim.Select((x, i) => (things[i % things.Length], x))]);
    }

    static void AddStart(Node stage, PoolSide pool)
    {
        PoolSide.Art.Put(stage, "start", new(Deck, StageArt.At(0, 752).Y), Order(2) + 3);
        for (var i = 0; i < lanes.Length - 1; i++)
            pool.AddFar($"floor3/starting-block-{i + 1}", new(Deck - 1 + Lean(lanes[i].Line), StageArt.At(0, lanes[i].Line + 34).Y),
                Order(2) + 4, 0.8f + 0.1f * i);
    }

    /// <summary>Adds the chequered line, its flag, and the crowd that waits there.</summary>
    static Fans AddFinish(Node stage)
    {
        var middle = Finish / Scale;
        StageArt.Repeat(stage, "pool/boards", new(middle - 7.2f, StageArt.At(0, PoolSide.Edge - 84).Y), 14.4f, -152)
            .Veil = PoolLight.Golden.Veil;
        var far = new Vector2(middle + Arm + Lean(PoolSide.FarLine), StageArt.At(0, PoolSide.FarLine).Y);
        PoolSide.Art.Put(stage, "finish-line", far, 1);
        PoolSide.Art.Put(stage, "flag", far - new Vector2(0, 0.08f), 2).Node.Scale = new(0.78f);
        return Fans.AddToPool(stage, PoolLight.Golden, middle, -4.15f, -2.65f, -1.1f, 4.2f, 6);
    }

    static int Order(int lane) => 20 + 20 * lane;

    /// <summary>Returns how far a lane is moved to the left. Far lanes are moved more, so that nobody hides behind the next doll.</summary>
    static float Lean(float line) => (line - lanes[^1].Line) / 100 * Slant;

    /// <summary>Adds the lanes' water, and a rope of floats between every two lanes.</summary>
    static WaterSheet[] AddLanes(Node stage, PoolSide pool) => [.. lanes.Select((lane, i) =>
    {
        if (i < lanes.Length - 1)
            StageArt.Repeat(stage, "pool/rope", new(Deck + Lean(lane.Line + 30), StageArt.At(0, lane.Line + 30 + 8 * i).Y), Right - Deck,
                Order(i) + 12, 0.8f + 0.2f * i);
        return pool.AddWater(lane.Line, Order(i) + 8);
    })];

    static Swimmer AddSwimmer(Node stage, WaterSheet[] waters, int lane, int guest)
    {
        var (line, size) = lanes[lane];
        var feet = StageArt.At(0, line).Y - PoolDoll.Standing * size;
        var node = stage.Parent!.Add(guest == 0 ? "Player" : "Rival", new(Start, feet * Scale));
        node.Add(new Body { GravityScale = 0, Drag = Swimmer.Drag * (guest == 0 ? 1 : 0), FixedRotation = true });
        var aside = (lanes.Length - 1 - lane) * Aside;
        var doll = PoolDoll.AddTo(node.Add("Lane", new(Lean(line) * Scale - aside, 0)), default, size * Scale, Order(lane) + 4, guest);
        var swimmer = node.Add(new Swimmer(doll, guest, aside));
        stage.Add("Wake", new(0, StageArt.At(0, line).Y)).Add(new Wake(swimmer, waters[lane], size, Order(lane)));
        return swimmer;
    }
}
