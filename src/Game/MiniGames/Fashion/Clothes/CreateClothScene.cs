/*
 * Assembles the dress game: Build creates the camera, room, trays, photo lens and gift box, and
 * hands them to the controllers as properties. CutPathController gets what the cutting needs;
 * CreateClothController gets the cutting, painting, photo and packing, and runs them in turn once
 * it starts. Lesson, canvas and paint are made once and shared, so they must exist before the
 * controllers that take them.
 */
namespace Game.MiniGames.Fashion.Clothes;

/// <summary>A child makes a dress: it chooses a pattern, cuts the pieces, sprays prints on them, and wraps the dress as a gift.</summary>
[GameRecord(CabinetType.CREATE_CLOTH, WishTakerType.CREATE_DRESS, Floor = Scenes.ReceptionFloor_1,
    Icon = "thread", Visits = "CREATE_CLOTH_Floor_1")]
public sealed class CreateClothScene : Scene
{
    const int Reward = 20;

    protected override void Build()
    {
        PaintStock.LayOut();
        var view = ActionCamera.AddTo(Root, Atelier.Edges, subject: Atelier.Gift);
        var camera = view.Node.Add(new CameraMover(view));
        DragNDrop2DInputSystem.AddTo(Root, view.Camera);
        Root.Add(new RandomMusicPlayer("Salon Music 6 Loop"));
        var room = LivingRoom.AddTo(Root, Atelier.Art, "atelier", Atelier.Wall).Add(new AlphaGroup());
        var air = Root.Add("Air");      // a larger surface, so that the spray also works beside the dress
        air.Add(new BoxCollider(30, 14) { IsTrigger = true });
        APaintProcessController.MakeWorkSpace(air);

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        ThinBannerComponent.AddTo(Root);
        var lesson = LessonHints.AddTo(Root);

        // Placed beyond the room's right edge at 14.6; CutPathController slides it in for each
        // piece and out again.
        var tray = Atelier.Art.Put(Root, "tray", new(30, 0), Atelier.Tray).Node;
        var cutting = Root.Add("Cutting").Add(new CutPathController
        {
            CameraMover = camera, Canvas = canvas, Lesson = lesson, Room = room, Tray = tray.Add(new TrayController([], 2.1f)),
            Scissors = ScissorsController.AddTo(tray, lesson),
        });

        var stand = Atelier.Art.Put(Root, "stand", new(-30, -2.1f), Atelier.Tray).Node;
        var spray = SprayController.AddTo(stand);
        var paint = Root.Add(new PaintProcessController { Spray = spray });

        // The mask has one bit for each layer, so the lens sees only layer 27 and that of the
        // painting. CreateClothController puts the dummy on layer 27 just for the photo, and aims
        // the lens then.
        var lens = Root.Add("Lens")
            .Add(new Camera { Layers = 1 << Atelier.DressLayer | 1 << APaintProcessController.Layer, Background = null, Enabled = false });
        // Must sit on the lens's own node, because CreateClothController looks for the Camera on
        // the node of the PhotoCamera.
        var photos = lens.Node.Add(
            new PhotoCamera
            {
                CollectionType = CollectionType.Dresses, Size = (900, 900),
                PhotoCollectEffect = Root.Add(new PhotoCollectEffect())
            });
        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.CreateCloth, RewardCount = Reward,
            VisitorTask = Scenes.CreateCloth,
        });
        Root.Add(new CreateClothController
        {
            BookController = Root.Add("Patterns")
                .Add(new BookController { Canvas = canvas, Lesson = lesson }), CutController = cutting, Paint = paint,
            Ui = canvas.Add(new UIController { Paint = paint }),
            SprayStand = stand.Add(new TrayController([], 1.4f) { IsAtLeft = true, Outset = 2 }),
            PhotoCameraController = photos, PresentBoxController = PresentBoxController.AddTo(Root), Lesson = lesson, Game = game,
            Kitten = room.Node.Find("atelier-nods")!,
        });
    }
}
