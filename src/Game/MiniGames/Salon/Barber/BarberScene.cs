using Game.MiniGames.Salon.Barber.Hair;
using Game.MiniGames.Salon.Barber.Steps;
using Game.MiniGames.Salon.Barber.Tools;

namespace Game.MiniGames.Salon.Barber;

/// <summary>
/// The child's part at the barber's: cape, choice of the new hair, shampoo and shower at the basin; dryer, curlers and dyes at the mirror.
/// After each of the last five, the barber has his turn in <see cref="IterationBarberScene"/>. Then this scene opens again for the next
/// step.
/// </summary>
[GameRecord(CabinetType.BARBER, WishTakerType.BARBER, Floor = Scenes.ReceptionFloor_1, Parts = [Scenes.IterationBarber],
    Icon = "scissors", Visits = "BARBER_Floor_1")]
public sealed class BarberScene : Scene
{
    internal static readonly StageArt Art = new("minigames/salon/barber");

    internal static readonly ActionCameraPreset Face = ActionCameraPreset.Around(default, new(13.4f, 10.8f));

    /// <summary>The framing of the doll's head beside a panel at the right edge.</summary>
    internal static readonly ActionCameraPreset BesidePanel = ActionCameraPreset.Around(new(1.9f, 0), new(13.4f, 10.8f));

    const int ShampooCount = 6;

    /// <summary>
    /// The photo camera's places for long and for high hair, which is photographed from further away. All other styles fit the camera's
    /// usual place.
    /// </summary>
    static readonly CameraParametrs[] largeHairs = [
        .. Hairstyles.Long.Select(hair => new CameraParametrs(hair, new(0, -0.4f), 4.9f)),
        .. Hairstyles.High.Select(hair => new CameraParametrs(hair, new(0, 1.1f), 4.9f))];

    static readonly Vector2 chin = new(0, -2.1f);

    Node canvas = null!;

    protected override void Build()
    {
        PaintStock.LayOut();
        var step = BarberController.Visit.barberIterationIndex;
        var barber = Set(Root, isWashing: step < BarberIteration.Washed, out canvas);
        var game = BarberController.AddGame(Root);
        var signs = DefaultUIService.AddTo(canvas,
            (BarberSign.Cape, Art["cape-folded"]), (BarberSign.Hair, "icons/scissors"), (BarberSign.Foam, Art["shampoo-0"]),
            (BarberSign.Wash, Art["shower"]),
            (BarberSign.Dry, Art["dryer"]), (BarberSign.Curlers, Art["curler"]), (BarberSign.Dye, Art["dye-0"]));
        for (var done = BarberSign.Cape; done < FirstSign(step); done++) signs.SetIngredientAsPassed(done);
        if (step > BarberIteration.Begin) barber.Guest.PutOnCape();
        Root.Add("Missions").Add(new MissionController(MissionsFrom(step, barber, game)));
    }

    static BarberSign FirstSign(int step) => step switch
    {
        BarberIteration.Begin => BarberSign.Cape,
        < BarberIteration.HairChosen => BarberSign.Hair,
        _ => (BarberSign)Math.Min(step - 1, (int)BarberSign.Dye),
    };

    /// <summary>
    /// Returns the missions of this visit. The first three steps follow each other in one visit; each of the others has its own.
    /// </summary>
    MissionBase[] MissionsFrom(int step, BarberController barber, MiniGameController game)
    {
        switch (step)
        {
            case BarberIteration.Foamed:
                barber.Guest.WearWetHair();
                return [new WashHair(barber)];
            case BarberIteration.Washed:
                barber.Guest.WearWetHair();
                return [new DryHair(barber)];
            case BarberIteration.Dried:
                barber.Camera.SetPresetImmediate(BesidePanel);
                AdsManager.ShowSmallBanner(AdPosition.BottomLeft);
                ChoiceItem[] curlers = [.. Curler.Colours.Select((colour, i) => new ChoiceItem(i, Art["curler"]) { Tint = colour })];
                var panel = PullPanel.AddTo(canvas, curlers, size: 1.7f, name: "Curlers");
                panel.RemembersTaps = true;
                canvas.AddCounterBeside(panel.Mover);
                return [new SetCurlers(barber, panel)];
            case BarberIteration.Curled or BarberIteration.Dyed:
                barber.Camera.SetPresetImmediate(BesidePanel);
                var dyes = AddPanel("Dyes", Enumerable.Range(1, HairDye.Count - 1).Select(i => new ChoiceItem(i, Art[$"dye-{i - 1}"])));
                return [new DyeHair(barber, dyes, AddPhotoCamera(), game)];
            default:
                BarberController.Visit.hairOldIndex = barber.Hairs.IndexOf(barber.Guest.Skin.GetCurrentSkinByItemType(ItemType.Hair));
                var bottles = AddPanel("Shampoos", Enumerable.Range(0, ShampooCount).Select(i => new ChoiceItem(i, Art[$"shampoo-{i}"])));
                var foam = new FoamHair(barber, bottles);
                if (step == BarberIteration.HairChosen) return [foam];
                ThinBannerComponent.AddTo(Root);
                var choice = new ChooseHair(barber, Root.Add("Photographer").Add(new HairPhotographer(barber.Hairs)), canvas);
                return step == BarberIteration.Begin ? [new PutOnBarberCape(barber), choice, foam] : [choice, foam];
        }
    }

    /// <summary>
    /// Adds a panel without a confirm button. Opening it chooses the first item, and another one can be taken at any time.
    /// </summary>
    SelectableItemsPanel AddPanel(string name, IEnumerable<ChoiceItem> items)
    {
        ChoiceItem[] all = [.. items];
        var panel = new SidePanel(canvas, all.Length, name).Fill(all, apply: null);
        canvas.AddCounterBeside(panel.Mover);
        return panel;
    }

    PhotoCamera AddPhotoCamera()
    {
        var node = Root.Add("Photo camera", new(0, 0.4f));
        var camera = node.Add(new Camera { Enabled = false, Size = 4.3f });
        node.Add(new PhotoCameraParametrs { photoCamera = camera, parametrs = largeHairs }).SetParametrs();
        var effect = Root.Add("Photo").Add(new PhotoCollectEffect());
        return node.Add(new PhotoCamera { CollectionType = CollectionType.Hair, Size = (640, 640), PhotoCollectEffect = effect });
    }

    /// <summary>Builds the basin or the mirror, with the doll in front of it.</summary>
    internal static BarberController Set(Node root, bool isWashing, out Node canvas)
    {
        var camera = ActionCamera.AddTo(root, StageArt.Room, Face);
        DragNDrop2DInputSystem.AddTo(root, camera.Camera);
        root.Add(new RandomMusicPlayer("Salon Music 8 Loop"));
        canvas = root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        AdsManager.HideSmallBanner();

        AddRoom(root, isWashing);
        if (isWashing) Art.Put(root, "basin", new(0, 0.35f), order: -50);
        else Art.Put(root, "chair", new(0, -5.4f), order: -50);
        var guest = Guest.AddTo(root, chin, size: 2.1f);
        Art.Put(root, isWashing ? "wash-front" : "mirror-front", new(0, -4.7f), order: 40);
        return root.Add(new BarberController
        {
            Guest = guest, Camera = camera, Tray = AddTray(root), Hairs = HairsVariantsController.AddTo(root),
            Lesson = root.Add(new FingerController("barberTutorialStep", finishedFrom: 8)), // the dye is step 8, and has to be shown, too
        });
    }

    /// <summary>Adds the tiled corner with the canary, or the great mirror with the turning pole.</summary>
    /// <param name="up">How far the room is moved up, in units.</param>
    internal static void AddRoom(Node root, bool isWashing, float up = 0)
    {
        const float poleSize = 1.5f, turnSeconds = 3;
        var name = isWashing ? "wash" : "mirror";
        var room = LivingRoom.AddTo(root, Art, name, order: -100);
        room.Y += up;
        if (isWashing) return;
        const string picture = "floor1/barber-pole";
        var pole = Art.Put(room, picture, Art.Point("mirror-room", "pole"), order: -80).Node;
        pole.Scale = new(poleSize);
        var repeat = ArtPoints.Number(picture + "-stripes", "repeat") / 100;
        var stripes = Art.Put(pole, picture + "-stripes", new(0, repeat / -2), order: -79);
        stripes.Mask = pole.Add("Window").Add(Mask.Rectangle(new(0.6f, 2.16f)));
        stripes.Node.MoveBy(new(0, repeat), turnSeconds).With(Ease.Linear).Loop();
        LivingRoom.AnswerTouches(pole);
    }

    /// <summary>Adds the tray with the tools. The cape is carried to its place; the other tools come to the finger.</summary>
    static TrayController AddTray(Node root)
    {
        var tray = Art.Put(root, "tray", new(30, -1.2f), order: 50).Node;
        var cape = Art.Put(tray, "cape-folded", order: 51).Node;
        cape.Scale = new(0.62f);
        DragToZone.AddTo(cape);
        var shower = AddTool(tray, "shower", place: new(-0.5f, -0.9f), grip: new(0.4f, 0.9f), Jets.Water);
        var dryer = AddTool(tray, "dryer", place: new(-1.3f, 0.5f), grip: new(0.9f, 0.2f), Jets.Wind);
        return tray.Add(new TrayController([cape, shower, dryer], inset: 1.95f));
    }

    static Node AddTool(Node tray, string picture, Vector2 place, Vector2 grip, ParticleEffect jet)
    {
        var tool = Art.Put(tray, picture, place, order: 52).Node;
        tool.Scale = new(0.75f);
        tool.Add(new Sponge { ComesToFinger = true, Grip = grip });
        tool.Add("Jet").Add(new Particles(jet, order: 55) { StartsByItself = false });
        return tool;
    }
}
