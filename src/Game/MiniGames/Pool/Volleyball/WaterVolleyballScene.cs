namespace Game.MiniGames.Pool.Volleyball;

/// <summary>
/// Two dolls and a beach ball, waist-deep in the great pool. A doll under the ball hits it back by herself; three points win.
/// </summary>
[GameRecord(CabinetType.WATER_WOLLEYBALL, Floor = Scenes.ReceptionFloor_3, Room = CabinetType.POOL,
    Icon = "floor3/water-volleyball-sign", Visits = "POOL_WATER_VOLLEYBALL_Floor_3")]
public sealed class WaterVolleyballScene : Scene
{
    /// <summary>The height at which the water meets the dolls, in pixels of the stage.</summary>
    const float WaterLine = 748;

    const float DollSize = 0.78f, Home = 4.25f, Half = 12;

    /// <summary>The countdown's height from the middle of the screen. A doll at the net is seen above it.</summary>
    const float BelowFaces = -270;

    const int Behind = 20, Dolls = 24, BallInAir = 60, BallInWater = 30, Front = 40;

    /// <summary>
    /// The distances from the net at which the balls of the child's doll and of the opponent come down. The former are so far apart that the
    /// opponent misses a ball if she runs to the wrong place. Of the latter, the one nearest to the net is beyond the reach of a doll that
    /// stays where she began, so that nobody wins without playing.
    /// </summary>
    static readonly float[] playerTargets = [2.6f, 6], enemyTargets = [1.7f, 4.3f, 6.3f];

    /// <summary>The height of the hands above the water, and that of a ball that floats.</summary>
    const float Hands = 2.4f, Floating = 0.2f;

    /// <summary>
    /// A doll from the water to the top of her hair, around the place of her raised hands. One arm reaches towards the net. She hits back
    /// whatever touches her.
    /// </summary>
    static readonly Vector2[] shape =
    [
        new(-1.15f, -Hands), new(1.9f, -Hands), new(1.9f, -1.9f), new(1.4f, -1.6f),
        new(1.15f, 0.3f), new(0.6f, 1.1f), new(-0.6f, 1.1f), new(-1.15f, 0.3f),
    ];

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, Box.Around(default, new(2 * Half, 10.8f)));
        Root.Add(new RandomMusicPlayer("pool-volleyball"));

        var pool = new PoolSide(Root, -Half, Half, PoolLight.Noon);
        pool.Hang("pool/pennants", 70);
        pool.Hang("pool/boards", PoolSide.Edge - 84, -152);
        foreach (var x in (ReadOnlySpan<float>)[-11.4f, -7.9f, 7.7f, 11.3f])
            pool.AddFar("floor3/palm-outside", new(x, 1.1f), -180, 1 - MathF.Abs(x) % 1 * 0.3f);
        pool.AddFar("floor3/sunshade-1-open", new(-9.4f, 0.72f), PoolSide.OnEdge, 0.72f);
        pool.AddFar("floor3/sunshade-2-open", new(9.4f, 0.72f), PoolSide.OnEdge, 0.72f);
        var fans = Fans.AddToPool(Root, PoolLight.Noon, 0, -6.5f, -4.9f, -2.9f, 2.7f, 4.8f, 6.5f);
        foreach (var fan in fans.Node.Children) fan.Add(new Spectator { Leaves = true, Half = 0.8f });
        var water = pool.AddWater(WaterLine, Front);
        pool.AddRim(Front + 5, ("floor3/towel-folded-1", -1.6f), ("icons/lotion-bottle", -0.3f), ("icons/tropical-drink", 2.1f));
        foreach (var bird in (ReadOnlySpan<Node>)
            [pool.AddFloat("floor3/float-duck", -8, 640, 0.95f, 5), pool.AddFloat("floor3/float-flamingo", 8, 650, 0.95f, 5)])
            bird.Add(new Spectator { Leaves = true, Half = 1.3f });
        var surface = water.Node.Y;
        water.Node.Add(new BoxCollider(40, 2) { Offset = new(0, -1.3f) });
        water.Node.Add<Water>();
        Root.Add("Net", new(0, surface - 0.1f))
            .Add(new Sprite("floor3/volleyball-net", Behind - 6) { Pivot = ArtPoints.One("floor3/volleyball-net", "water") })
            .Node.Scale = new(1.95f);

        var canvas = Root.AddCanvas().Node;
        var board = PoolSide.Art.Put(Root, "board", new(0, 5.5f), -50).Node;
        var input = InputControls.AddTo(canvas);
        HomeButton.AddTo(canvas);
        var player = AddPlayer(water, VolleyballEntities.Player);
        var enemy = AddPlayer(water, VolleyballEntities.Enemy);
        const float leftBorder = -5.8f, rightBorder = -2.9f;
        player.Node.Add(new PlayerInputModule(input, player.Movement, leftBorder, rightBorder));
        player.Node.Add(new PlayerBordersCheck(player.Movement, leftBorder, rightBorder));
        var ball = Ball.AddTo(Root, water, BallInAir, BallInWater, Behind);
        input.Node.Add(new ArrowHelper(input, ball, player.Node));
        Vector2[] places = [.. playerTargets.Select(x => new Vector2(x, surface + Floating))];
        var controller = Root.Add(new BallController
        {
            Ball = ball,
            Player = player,
            Enemy = enemy,
            EnemyMovement = enemy.Node.Add(new EnemyMovementController(enemy.Movement, places)),
            PlayerTargets = places,
            EnemyTargets = [.. enemyTargets.Select(x => new Vector2(-x, surface + Floating))],
        });
        var countdown = StartCountdown.AddTo(canvas, new());
        countdown.Node.Y = BelowFaces;
        Root.Add(new WaterVolleyballController
        {
            Preview = new(camera),
            Input = input,
            Countdown = countdown,
            BallController = controller,
            VictoryChecker = Root.Add(new VictoryChecker
            {
                Score = new(AddScore(board, "left"), AddScore(board, "right")),
                Fans = fans,
                Effects = canvas.Add<ScoreEffects>(),
                Game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_3, WinPanelType = WinPanelType.Floor_3_Shared }),
            }),
        });
    }

    VolleyballPlayer AddPlayer(WaterSheet water, VolleyballEntities side)
    {
        var isPlayer = side == VolleyballEntities.Player;
        var feet = water.Node.Y - PoolDoll.Standing * DollSize;
        var node = Root.Add(side.ToString(), new(isPlayer ? -Home : Home, feet));
        node.Add(new Body { GravityScale = 0, FixedRotation = true });
        var doll = PoolDoll.AddTo(node, default, DollSize, Dolls, isPlayer ? 0 : 1, looksLeft: !isPlayer);
        Vector2[] around = isPlayer ? shape : [.. shape.Select(corner => corner with { X = -corner.X })];
        node.Add("Hands", new(0, PoolDoll.Standing * DollSize + Hands)).Add(new PolygonCollider(around) { IsTrigger = true });
        var rings = Root.Add("Rings", new(node.X, water.Node.Y));
        rings.Add(new WaterRings { Water = water, Size = 1.5f, Orders = (Behind, Front + 2) });
        return node.Add(new VolleyballPlayer(doll, water, rings)
        {
            Movement = node.Add(new MovementComponent { IsLookAtRight = isPlayer, VelocityMultiplier = isPlayer ? 2.4f : 4.6f }),
            Hands = node.Find("Hands")!.Add<BallInTriggerChecker>(),
        });
    }

    static Label AddScore(Node board, string place)
    {
        var canvas = board.AddWorldCanvas(place, PoolSide.Art.Point("board", place), new(140, 90), order: -40).Node;
        return canvas.AddLabel("0", size: 82, color: Color.White, name: "Points");
    }
}
