using Game.Economy.Counters;
using Game.Kit.Cameras;
using Game.Kit.Characters;
using Game.Kit.Missions;
using Game.Kit.Navigation;
using Game.Kit.Scores;
using Game.Kit.Values;
using Game.Kit.Water;
using Game.Kit.Winning;

namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Exercises to music in the great pool. Bubbles rise from the water: notes fill the bar, and a full bar makes everybody dance.</summary>
public sealed class WaterAerobicsScene : Scene
{
    const float Half = 12;

    /// <summary>The water lines of the others and of the child's doll, in pixels of the stage.</summary>
    const float BackLine = 640, FrontLine = 770;

    const int Back = 20, Front = 60;

    static readonly float[] spawners = [-6, -3.9f, -1.9f, 1.9f, 3.9f, 6];

    static readonly (string Picture, float X, float Y, float Scale)[] funItems =
    [
        ("floor3/sunshade-1-open", 330, 470, 0.62f), ("floor3/sunshade-2-open", 1590, 470, 0.62f), ("floor3/lifebuoy-stand", 700, 472, 0.9f),
        ("floor3/float-flamingo", 1420, 930, 1.2f), ("floor3/float-duck", 500, 930, 1.2f), ("floor3/float-donut", 1150, 590, 0.9f),
    ];

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera()).Node.Add(new ActionCamera { Edges = Box.Around(default, new(2 * Half, 10.8f)) });
        camera.SetPresetImmediate(ActionCameraPreset.Around(default, new(14.2f, 10.8f)));
        PoolSide.Build(Root, -Half, Half);
        PoolSide.HangPennants(Root, -Half, Half, 40);
        var front = AddWater(FrontLine, Front + 8, PoolSide.Clear, null);
        var back = AddWater(BackLine, Back + 8, PoolSide.Between, front);
        AddWater(PoolSide.FarLine, 0, PoolSide.Surface, back);
        AddSpeakers();

        AvatarSkeletalStateController[] others = [.. ((ReadOnlySpan<float>)[-5.6f, -2.9f, 2.9f, 5.6f]).ToArray().Select((x, i) => AddDoll(back, x, 0.54f, Back, i + 1))];
        var avatars = Root.Add(new AvatarsExercisesController(AddDoll(front, 0, 0.7f, Front, 0), others));

        var canvas = Root.AddCanvas().Node;
        var timer = Root.Add(new Countdown { CurrentTime = StageClock.Seconds, IsActive = false });
        var clock = Root.Add(new StageClock { Timer = timer });
        var stages = new GameStagesSwitcher(GameStageDataProvider.Usual);
        var bar = ExerciseBar.AddTo(canvas);
        TimerProgressBar.AddTo(canvas, timer);
        HomeButton.AddTo(canvas);
        canvas.AddCounter(position: new(-190, -80), at: At.TopRight, staysVisible: false);
        var gestures = Root.Add("Gestures").Add(new GestureSystem { Clock = clock, Stages = stages });
        Root.Add(new InteractionHandlers
        {
            Gestures = gestures,
            ProgressBar = bar,
            Stages = stages,
            Clock = clock,
            Effects = canvas.Add<ScoreEffects>(),
            FunItems = [.. funItems.Select(item => AddFunItem(item.Picture, StageArt.At(item.X, item.Y), item.Scale))],
        });
        var game = Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_3, WinPanelType = WinPanelType.Floor_3_Shared });
        Connect(Root.Add(new GameProcess { Timer = timer, ProgressBar = bar, Stages = stages, Avatars = avatars }), gestures,
            Root.Add(new GesturesSpawnersController([.. spawners.Select(x => AddSpawner(gestures, x))], clock)), bar, clock,
            camera.Node.Add<CameraPresentation>(), Root.Add(new ResourceAccrue(Root.Add("Diamonds", new(0, 1)), game)), Root.Add<SoundsPlayer>(), avatars);
    }

    /// <summary>Who hears what, in this order: bubbles are gone before anything else changes, and the sum is shown first of all.</summary>
    static void Connect(GameProcess process, GestureSystem gestures, GesturesSpawnersController spawners, ExerciseBar bar, StageClock clock,
        CameraPresentation camera, ResourceAccrue reward, SoundsPlayer sounds, AvatarsExercisesController avatars)
    {
        process.OnGameCompleted += reward.ShowSum;
        process.OnGameCompleted += gestures.DisableAllGestures;
        process.OnGameCompleted += spawners.DisableSpawners;
        process.OnStageCompleted += gestures.DisableAllGestures;
        process.OnStageCompleted += spawners.DisableSpawners;
        process.OnStageCompleted += camera.ShowDance;
        process.OnStageCompleted += reward.Pay;
        process.OnStageCompleted += sounds.PlayDance;
        process.OnStageCompleted += clock.Rewind;
        process.OnGameStarted += spawners.Activate;
        process.OnGameStarted += () => bar.CurrentProgress = 0;
        process.OnGameStarted += camera.ShowAll;
        process.OnGameStarted += sounds.PlayBackground;
        process.OnGameStarted += clock.Go;
        gestures.OnInteraction += avatars.Join;
        gestures.OnInteraction += sounds.Answer;
    }

    WaterSheet AddWater(float line, int order, Color[] colors, WaterSheet? before) => Root.Add("Water", new(0, StageArt.At(0, line).Y))
        .Add(new WaterSheet(-Half, Half) { Colors = colors, Before = before, SortingOrder = order });

    AvatarSkeletalStateController AddDoll(WaterSheet water, float x, float size, int order, int guest)
    {
        var doll = PoolDoll.AddTo(Root, new(x, water.Node.Y - PoolDoll.Standing * size), size, order + 4, guest);
        Root.Add("Rings", new(x, water.Node.Y)).Add(new WaterRings { Water = water, Size = size * 1.9f, Orders = (order + 2, order + 9) });
        doll.Node.Require<Skeleton>().Moment += moment =>
        {
            if (moment == "splash") water.Stir(x, 0.1f);
        };
        return doll;
    }

    void AddSpeakers()
    {
        foreach (var x in (ReadOnlySpan<float>)[560, 1360])
        {
            var speaker = Root.Add("Speaker", StageArt.At(x, 478));
            speaker.Add(new Sprite("floor3/aerobics-speaker", -100) { Pivot = ArtPoints.Anchor("floor3/aerobics-speaker") });
            speaker.Add("Notes", new(0, 2.4f)).Add(new Particles(Effects.Notes with { Rate = 1.2f }, -99));
        }
    }

    GestureSpawner AddSpawner(GestureSystem gestures, float x)
    {
        var node = Root.Add("Spawner", new(x, StageArt.At(0, FrontLine - 30).Y));
        var announcement = node.Add(new Particles(Effects.Bubbles with { Rate = 16, StartsFull = false }, Front + 12) { StartsByItself = false });
        return node.Add(new GestureSpawner(gestures, announcement));
    }

    /// <summary>Floats have two halves.</summary>
    Node AddFunItem(string picture, Vector2 place, float scale)
    {
        var node = Root.Add("Fun", place);
        node.Scale = new(scale);
        if (Picture.Exists(picture)) node.Add(new Sprite(picture, -110) { Pivot = ArtPoints.Anchor(picture) });
        else
            foreach (var half in (ReadOnlySpan<string>)["back", "front"])
                node.Add(half).Add(new Sprite($"{picture}-{half}", place.Y < -1.5f ? Front + 10 : 10) { Pivot = ArtPoints.One($"{picture}-{half}", "water") });
        return node;
    }
}
