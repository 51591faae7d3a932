using Game.MiniGames.Salon.Nails.Hand;
using Game.MiniGames.Salon.Nails.Prepare;
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails;

/// <summary>
/// The manicure begins: the doll's nails are cut and filed, and her hand is rubbed with cream. The nail that the child picks at the end is
/// the first one to be painted, in <see cref="PaintScene"/>.
/// </summary>
[GameRecord(CabinetType.NAILS, WishTakerType.NAILS, Floor = Scenes.ReceptionFloor_1, Parts = [Scenes.Paint],
    Icon = "nail-polish", Visits = "NAILS_Floor_1")]
public sealed class PrepareScene : Scene
{
    static readonly AnalyticTutorialStep[] roadSteps = [AnalyticTutorialStep.Step1, AnalyticTutorialStep.Step2, AnalyticTutorialStep.Step3];

    protected override void Build()
    {
        PaintStock.LayOut();
        var camera = ActionCamera.AddTo(Root, Desk, View);
        DragNDrop2DInputSystem.AddTo(Root, camera.Camera);
        Root.Add(new RandomMusicPlayer("nails"));
        Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_1 }); // the home button asks before cut nails are left

        var hand = HandAndNailController.AddTo(Root);
        var tray = AddTray();
        var marker = Art.Put(Root, "marker", order: 40).Node;
        marker.Add<Breathing>();
        marker.Active = false;

        var lesson = Root.Add(new FingerController("prepareTutorialStep", finishedFrom: 4) { LastStep = 4 });
        if (!lesson.TutorialIsDone) CustomAnalyticsService.SendCompleteTutorialRoadStep(AnalyticTutorialStep.StartManicure);
        lesson.OnStep += step =>
        {
            if (step != 3) CustomAnalyticsService.SendCompleteTutorialRoadStep(step == 4 ? AnalyticTutorialStep.Step4 : roadSteps[step]);
        };

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        DefaultUIService.AddTo(canvas, (PrepareProcess.CUTTING, Art["sign-nippers"]), (PrepareProcess.POLISH, Art["file"]),
            (PrepareProcess.CREMA_BOTTLE, Art["tube"]), (PrepareProcess.CREMA, Art["cream-blob"]), (PrepareProcess.SMUDGE, Art["mitt"]));

        var table = new PrepareTable(hand, tray, camera, lesson, marker);
        var missions = Root.Add("Missions").Add(new MissionController(
            new CutNails(table), new FileNails(table), new LayCream(table), new SplashCream(table), new RubCream(table)));
        missions.OnAllMissionsComplete += () => SceneLoader.SwitchToScene(Scenes.Paint);
    }

    TrayController AddTray()
    {
        var tray = Art.Put(Root, "tray", new(30, -1), order: -10).Node; // below the fingers, which come to lie on it
        Node[] instruments = [Art.Put(tray, "file", new(0, 1.8f), order: 41).Node, AddNippers(tray),
            Art.Put(tray, "tube", new(-1.3f, -1.6f), order: 41).Node];
        foreach (var instrument in instruments)
        {
            DragToZone.AddTo(instrument);
            instrument.Add<IdleSwing>();
        }
        instruments[0].Add<Nailfile>();
        return tray.Add(new TrayController(instruments, inset: 3.3f));
    }

    /// <summary>Adds the nippers, two halves that open and close around their joint.</summary>
    static Node AddNippers(Node tray)
    {
        var nippers = tray.Add("Nippers", new(0, 0.6f));
        nippers.Scale = new(1.25f);
        foreach (var side in (int[])[1, -1])
        {
            var half = Art.Put(nippers, "nippers", order: 41);
            (half.FlipX, half.Node.Rotation) = (side < 0, -9 * side);
        }
        Art.Put(nippers.Children[1], "screw", order: 42);
        nippers.Add(new SortingGroup { SortingOrder = 41 });
        nippers.Add(new BoxCollider(2.2f, 5.4f) { Offset = new(0, -1.2f) });
        return nippers;
    }
}
