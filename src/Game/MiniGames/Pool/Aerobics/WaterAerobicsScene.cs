/*
 * Builds the scene and connects its parts, while the play itself runs in the components. Build
 * goes from camera, water and dolls to clock, stages and bubbles, because later parts take earlier
 * ones as arguments, and it calls Connect last. Spawners ask the GestureSystem for bubbles, and
 * its reports reach the InteractionHandlers, the avatars and the sounds. The events of GameProcess
 * start the play, clear up after a stage and end the game. One Countdown and one
 * GameStagesSwitcher are shared by the parts that need them, so all see the same time and stage.
 */
namespace Game.MiniGames.Pool.Aerobics;

/// <summary>
/// Exercises to music in the great pool. Bubbles rise from the water: notes fill the bar, and a full bar makes everybody dance.
/// </summary>
[GameRecord(CabinetType.WATER_AEROBICS, Floor = Scenes.ReceptionFloor_3, Room = CabinetType.POOL,
    Icon = "floor3/water-aerobics-sign", Visits = "POOL_WATER_AEROBICS_Floor_3")]
public sealed class WaterAerobicsScene : Scene
{
    const float Half = 12;

    /// <summary>The water lines of the others and of the child's doll, in pixels of the stage.</summary>
    const float BackLine = 640, FrontLine = 770;

    /// <summary>
    /// Base sorting orders of the two rows, to which dolls, rings and water add their offsets. In
    /// front, the doll is at 64, the water at 68, and the rings are at 62 and 70.
    /// </summary>
    const int Back = 20, Front = 60;

    /// <summary>
    /// Distances from the middle in units. The wide gap between -1.9 and 1.9 keeps spawners away
    /// from the child's doll, which stands at 0.
    /// </summary>
    static readonly float[] spawners = [-6, -3.9f, -1.9f, 1.9f, 3.9f, 6];

    static readonly (string Picture, float X, float Y, float Scale)[] funItems =
    [
        ("floor3/sunshade-1-open", 270, 470, 0.62f), ("floor3/sunshade-2-open", 1660, 470, 0.62f), ("floor3/float-ring", 775, 590, 0.9f),
        ("floor3/float-flamingo", 1420, 930, 1.2f), ("floor3/float-duck", 500, 930, 1.2f), ("floor3/float-donut", 1150, 590, 0.9f),
    ];

    /// <summary>
    /// The water lilies with a light in them: each one's distance to the right of the middle in units, and its height in pixels of the
    /// stage.
    /// </summary>
    static readonly (float X, float Y)[] lilies = [(-8.6f, 690), (-7.92f, 890), (0.2f, 590), (7.92f, 895), (8.7f, 680)];

    static readonly string[] colors = ["#FF8FD0", "#FFD670", "#7DEBFF", "#B99CFF"];

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, Box.Around(default, new(2 * Half, 10.8f)), CameraPresentation.All);
        var pool = new PoolSide(Root, -Half, Half, PoolLight.Evening);
        var front = pool.AddWater(FrontLine, Front + 8);
        var back = pool.AddWater(BackLine, Back + 8);
        pool.AddRim(Front + 20, ("icons/tropical-drink", -7.8f), ("icons/coconut", -5.9f), ("floor3/towel-folded-3", 4.8f),
            ("icons/watermelon", 6.2f));
        AddParty(pool);

        // The guests are numbered from 1, because the child's doll takes 0.
        AvatarSkeletalStateController[] others = [.. ((ReadOnlySpan<float>)[-5.6f, -2.9f, 2.9f, 5.6f]).ToArray()
            .Select((x, i) => AddDoll(back, x, 0.54f, Back, i + 1))];
        var avatars = Root.Add(new AvatarsExercisesController(AddDoll(front, 0, 0.7f, Front, 0), others));

        var canvas = Root.AddCanvas().Node;
        // Full but standing still until OnGameStarted calls StageClock.Go.
        var timer = Root.Add(new Countdown { CurrentTime = StageClock.Seconds, IsActive = false });
        var clock = Root.Add(new StageClock { Timer = timer });
        var stages = new GameStagesSwitcher(GameStageDataProvider.Usual);
        var bar = ExerciseBar.AddTo(canvas);
        TimerProgressBar.AddTo(canvas, timer);
        HomeButton.AddTo(canvas);
        canvas.AddCounter(staysVisible: false);
        // The bubbles get a node of their own, so that Connect can hide them all by switching it
        // off.
        var gestures = Root.Add("Gestures").Add(new GestureSystem { Stages = stages });
        Root.Add(new InteractionHandlers
        {
            Gestures = gestures,
            ProgressBar = bar,
            Stages = stages,
            Clock = clock,
            Effects = canvas.Add<ScoreEffects>(),
            FunItems = [.. funItems.Select(item => AddFunItem(pool, item.Picture, item.X, item.Y, item.Scale))],
        });
        Root.Add(new BubbleHelper(gestures));
        var game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_3, WinPanelType = WinPanelType.Floor_3_Shared });
        var process = Root.Add(new GameProcess { Timer = timer, ProgressBar = bar, Stages = stages, Avatars = avatars });
        var bubbles = Root.Add(new GesturesSpawnersController([.. spawners.Select(x => AddSpawner(gestures, x))]));
        var reward = Root.Add(new ResourceAccrue(Root.Add("Diamonds", new(0, 1)), game));
        Connect(process, gestures, bubbles, bar, clock, new(camera), reward, Root.Add<SoundsPlayer>(), avatars);
    }

    /// <summary>
    /// Connects the events. The order matters: bubbles vanish before anything else changes. In the end they do so at once, because the win
    /// panel may take a photo.
    /// </summary>
    static void Connect(GameProcess process, GestureSystem gestures, GesturesSpawnersController spawners, ExerciseBar bar, StageClock clock,
        CameraPresentation camera, ResourceAccrue reward, SoundsPlayer sounds, AvatarsExercisesController avatars)
    {
        process.OnGameCompleted += gestures.DisableAllGestures;
        // Deactivate alone would leave the bubbles in view for the half second in which they
        // shrink. This must stay ahead of ShowSum.
        process.OnGameCompleted += () => gestures.Node.Active = false;
        process.OnGameCompleted += reward.ShowSum;
        process.OnGameCompleted += spawners.DisableSpawners;
        // Bubbles cleared this way raise no OnInteraction, so they cost no MissScore and make no
        // sound.
        process.OnStageCompleted += gestures.DisableAllGestures;
        process.OnStageCompleted += spawners.DisableSpawners;
        process.OnStageCompleted += camera.ShowDance;
        process.OnStageCompleted += reward.Pay;
        process.OnStageCompleted += sounds.PlayDance;
        // Leaves the clock full and stopped. Go, on OnGameStarted, sets it running again.
        process.OnStageCompleted += clock.Rewind;
        process.OnGameStarted += spawners.Activate;
        process.OnGameStarted += () => bar.CurrentProgress = 0;
        process.OnGameStarted += camera.ShowAll;
        process.OnGameStarted += sounds.PlayBackground;
        process.OnGameStarted += clock.Go;
        gestures.OnInteraction += avatars.Join;
        gestures.OnInteraction += sounds.Answer;
    }

    AvatarSkeletalStateController AddDoll(WaterSheet water, float x, float size, int order, int guest)
    {
        // Standing is multiplied by the size, so that small and large dolls meet the water at the
        // same part of the body.
        var doll = PoolDoll.AddTo(Root, new(x, water.Node.Y - PoolDoll.Standing * size), size, order + 4, guest);
        Root.Add("Rings", new(x, water.Node.Y)).Add(new WaterRings { Water = water, Size = size * 1.9f, Orders = (order + 2, order + 10) });
        // Ties the water to the animation: at each moment named "splash", the doll's own sheet is
        // stirred at its x. Other moments are ignored.
        doll.Node.Require<Skeleton>().Moment += moment =>
        {
            if (moment == "splash") water.Stir(x, 0.1f);
        };
        return doll;
    }

    void AddParty(PoolSide pool)
    {
        pool.Hang("pool/lanterns", 0);
        foreach (var x in (ReadOnlySpan<float>)[-10.6f, -8.5f, 8.3f, 10.7f]) pool.AddFar("floor3/palm-outside", new(x, 1.1f), -180);
        pool.AddFar("pool/disco-ball", new(4.85f, 6), -130, share: 1).Node.Add("Sparkles", new(0, -2.1f))
            .Add(new Particles(Effects.Sparkles with { Rate = 3, Area = new(0.7f) }, -129));
        for (var i = 0; i < lilies.Length; i++)
        {
            // There are five lilies and four colours, so the last lily has the colour of the
            // first.
            var color = Color.Hex(colors[i % colors.Length]);
            // Lilies lower in the picture are larger, as if nearer: a height of 590 gives about
            // 0.66, and 895 gives 0.99.
            foreach (var lily in pool.AddFloat("pool/lily", lilies[i].X, lilies[i].Y, lilies[i].Y / 900, 5).AllBelow<Sprite>())
                lily.Tint = color;
            // The remainder scatters the five spots instead of lining them up: their heights are
            // 600, 810, 670, 880 and 740, while x grows by 330 each time.
            var spot = PoolSide.Art.Put(Root, "spot", StageArt.At(300 + 330 * i, 600 + i * 3 % 5 * 70), 2);
            spot.Tint = color.WithAlpha(0.42f);
            // Neighbours set off to opposite sides and take between 3.2 and 5.2 seconds, so the
            // lights don't move in step.
            spot.Node.MoveBy(new(i % 2 == 0 ? 3.4f : -3.4f, i % 3 - 1), 3.2f + 0.5f * i).BackAndForth();
        }
        foreach (var x in (ReadOnlySpan<float>)[560, 1360])
        {
            var speaker = Root.Add("Speaker", StageArt.At(x, 478));
            speaker.Add(new Sprite("floor3/aerobics-speaker", -100) { Pivot = ArtPoints.Anchor("floor3/aerobics-speaker") });
            speaker.Add("Notes", new(0, 2.4f)).Add(new Particles(Effects.Notes with { Rate = 1.2f }, -99));
        }
    }

    GestureSpawner AddSpawner(GestureSystem gestures, float x)
    {
        // Here x is in units already, so only the height is converted from pixels. It lies 30
        // pixels above the front water line.
        var node = Root.Add("Spawner", new(x, StageArt.At(0, FrontLine - 30).Y));
        // The particles must not start by themselves, because they announce a bubble:
        // ActivateSpawner plays them.
        var announcement = node.Add(
            new Particles(Effects.Bubbles with { Rate = 16, StartsFull = false }, Front + 12) { StartsByItself = false });
        return node.Add(new GestureSpawner(gestures, announcement));
    }

    /// <summary>Adds a decoration. One that is drawn in two halves floats on the water.</summary>
    Node AddFunItem(PoolSide pool, string picture, float x, float y, float scale)
    {
        var place = StageArt.At(x, y);
        // A missing whole picture is what tells a float from a standing decoration. Floats lower
        // than -1.5 units get the order 70, above the base of the front row, and the others get
        // 10, below that of the back row.
        if (!Picture.Exists(picture)) return pool.AddFloat(picture, place.X, y, scale, place.Y < -1.5f ? Front + 10 : 10);
        var item = Root.Add("Fun", place);
        item.Scale = new(scale);
        item.Add(new Sprite(picture, PoolSide.OnEdge) { Pivot = ArtPoints.Anchor(picture) });
        return item;
    }
}
