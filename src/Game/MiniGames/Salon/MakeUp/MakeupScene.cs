using Game.MiniGames.Salon.MakeUp.Painting;
using Game.MiniGames.Salon.MakeUp.Prepare;

namespace Game.MiniGames.Salon.MakeUp;

/// <summary>
/// The dressing table. First come a foam beard, a green mask, cucumbers and cream, then lips, brows and masks for the face, just as the
/// child likes.
/// </summary>
[GameRecord(CabinetType.MAKE_UP, WishTakerType.MAKE_UP, Floor = Scenes.ReceptionFloor_1, Icon = "lipstick", Visits = "MAKE_UP_Floor_1")]
public sealed class MakeupScene : Scene
{
    internal static readonly StageArt Art = new("minigames/salon/makeup");

    internal static readonly ActionCameraPreset Face = ActionCameraPreset.Around(default, new(13.4f, 10.8f));

    /// <summary>The framing of the face between the panels.</summary>
    internal static readonly ActionCameraPreset MaskView = ActionCameraPreset.Around(new(1.1f, 0), new(13.4f, 10.4f));

    /// <summary>The bubbles of a beard and a moustache, in pixels of the doll's art from her chin.</summary>
    static readonly Vector2[] foam =
    [
        new(-98, -72), new(-94, -46), new(-80, -24), new(-60, -8), new(-36, 2), new(-12, 6), new(12, 6), new(36, 2), new(60, -8),
        new(80, -24), new(94, -46), new(98, -72),
        new(-62, -38), new(62, -38), new(-24, -46), new(0, -50), new(24, -46),
    ];

    protected override void Build()
    {
        PaintStock.LayOut();
        var table = Set(Root, out var camera, out var canvas);
        DefaultUIService.AddTo(canvas, (MakeupSign.Foam, Art["soap"]), (MakeupSign.Mask, Art["mask-brush"]),
            (MakeupSign.Cucumbers, Art["cucumber"]),
            (MakeupSign.Clean, Art["pad"]), (MakeupSign.Cream, Art["cream"]));
        var bar = CategoryBar.AddTo(canvas, PaintFace.Categories, "MakeUp");
        var counter = canvas.AddCounterBeside(bar.Mover, new(350, 84), At.BottomLeft); // beside the home button it would cover an eye
        bar.OnCategory += _ => counter.Show();
        bar.Apply.OnClicked += counter.Hide; // the bar stays, but the child looks at the whole face
        var finish = ApplyButton.AddAlone(canvas, "FinishMakeUp");
        var painting = new PaintFace(table.Client, bar, finish, camera, table.Lesson);
        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.Makeup,
            VisitorTask = Scenes.Makeup, RewardCount = 20, HasWork = () => painting.HasWork,
        });
        var missions = Root.Add("Missions").Add(new MissionController(
            new PutOnMakeupCape(table), new FoamFace(table), new PaintMask(table), new LayCucumbers(table), new CleanMask(table),
            new CreamFace(table),
            painting, new AdmireFace(table.Client, camera))
        {
            StartIndex = SceneLoaderBase.GetPreviousSceneName() == nameof(Scenes.MakeUpStart) ? 1 : 0,
        });
        game.CompleteWith(missions);
    }

    /// <summary>Builds the dressing table with the doll in front of it.</summary>
    internal static Table Set(Node root, out ActionCamera camera, out Node canvas)
    {
        camera = ActionCamera.AddTo(root, StageArt.Room, Face);
        DragNDrop2DInputSystem.AddTo(root, camera.Camera);
        root.Add(new RandomMusicPlayer("make-up"));
        canvas = root.AddCanvas().Node;
        HomeButton.AddTo(canvas);

        Art.Put(root, "back", order: -100);
        AddShine(root);
        Art.Put(root, "chair", new(0, -5), order: -50);
        var client = Client.AddTo(root);
        Art.Put(root, "table", new(0, -4.5f), order: 40);
        var beard = client.On(0, 0, "Foam");
        var tufts = FoamController.AddTo(beard, foam.Select(place => beard.FromWorld(client.Doll.BoneToWorld("head", place))), Art["foam"],
            0.62f, order: 10);
        return new(client, AddTray(root), tufts, root.Add(new FingerController("makeupTutorialStep", finishedFrom: 12)));
    }

    /// <summary>Lets every third lamp of the mirror shine brighter now and then.</summary>
    static void AddShine(Node root)
    {
        var lamps = Art.Points("back", "lamps");
        for (var i = 0; i < lamps.Length; i += 3)
            Art.Put(root, "lamp-shine", lamps[i], -95).FadeTo(0, 0.9f + 0.13f * i).From(1).BackAndForth();
    }

    /// <summary>Adds the tray with the tools. Those that rub come to the finger; the others are carried to their place.</summary>
    static TrayController AddTray(Node root)
    {
        var tray = Art.Put(root, "tray", new(30, -1.2f), order: 50).Node;
        (string Picture, bool IsCarried, Vector2 Place, float Scale)[] tools =
        [
            ("cape-folded", true, default, 0.62f), ("soap", false, default, 0.7f), ("napkin", false, default, 0.7f),
            ("mask-brush", false, new(-0.9f, -0.9f), 0.75f),
            ("cucumber", true, default, 0.95f), ("cucumber", true, default, 0.95f), ("pad", false, default, 0.7f),
            ("cream", true, new(-0.9f, -0.9f), 0.65f),
        ];
        var nodes = tools.Select(tool =>
        {
            var node = Art.Put(tray, tool.Picture, tool.Place, order: 51).Node;
            node.Scale = new(tool.Scale);
            if (tool.IsCarried) DragToZone.AddTo(node);
            else node.Add(new Sponge { ComesToFinger = true });
            return node;
        }).ToArray();
        return tray.Add(new TrayController(nodes, inset: 1.95f));
    }
}
