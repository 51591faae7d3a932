/*
 * Builds the workshop for the kind named in SceneLoaderParams and connects its components. The
 * shapes of the kind go into one AccessoryCustomization, which the loader for feast shapes and the
 * GameController share. GameController comes last, because it is handed the camera move, photo
 * camera, panels, box packing and mini-game controller, and then leads through the stages.
 */
namespace Game.MiniGames.Fashion.Accessories;

/// <summary>The jeweller's bench, with an accessory as large as a plate, stones for it, a photo, and a gift box.</summary>
[SceneName(nameof(Scenes.AccessoryCreation))]
public sealed class AccessoryCreationScene : Scene
{
    /// <summary>
    /// Accessories have a layer of their own, so the photo lens can select them by its bit, 1
    /// &lt;&lt; 28.
    /// </summary>
    const int AccessoryLayer = 28, Reward = 5;

    static readonly Vector2 board = new(0, -3.7f);

    /// <summary>The middle of the velvet.</summary>
    static readonly Vector2 middle = board + new Vector2(0, 3.8f);

    /// <summary>The framings of the board, which stands at the left of the panel: the first one, and after a moment a nearer one.</summary>
    static readonly ActionCameraPreset
        first = ActionCameraPreset.Around(new(1.4f, -0.1f), new(14, 10.8f)),
        near = ActionCameraPreset.Around(middle + new Vector2(1.75f, 0.25f), new(13, 8.8f));

    protected override void Build()
    {
        var camera = ActionCamera.AddTo(Root, Workshop.Edges, first);
        Workshop.AddTo(Root);
        Root.Add(new RandomMusicPlayer("accessories"));

        // A type without an entry, such as Eggs, gives the first kind, Tiaras. What follows
        // therefore goes by kind and not by the requested type.
        var kind = AccessoryKind.Of(SceneLoaderParams.AccessoryType);
        var stand = Root.Add("Stand", board);
        Workshop.Art.Put(stand, "board", order: -20);
        Workshop.Art.Put(stand, "velvet", order: -19).Tint = Color.Hex(kind.Velvet);
        var customization = Root.Add(new AccessoryCustomization());
        // Shape 0 takes looks 0 to 2 and shape 1 looks 3 to 5; feast shapes start at 6, so a look
        // number belongs to one shape of the kind.
        for (var shape = 0; shape < AccessoryKind.Shapes; shape++) customization.AddAccessory(AddAccessory(kind, shape));

        var more = Root.Add("EventShapes", middle);
        more.Layer = AccessoryLayer;
        more.Add(new AccessoriesLoader { Kind = kind, _accessoryCustomization = customization });

        var canvas = Root.AddCanvas().Node;
        HomeButton.AddTo(canvas);
        // Sees just the accessory layer and has no background, which keeps the board and velvet
        // out of the photo.
        var lens = Root.Add("Lens", middle).Add(new Camera { Size = 3.4f, Layers = 1 << AccessoryLayer, Background = null, Enabled = false });
        // The parse throws if CollectionType has no member with the same name as the accessory
        // type.
        var photos = lens.Node.Add(new PhotoCamera
        {
            CollectionType = Enum.Parse<CollectionType>(kind.Type.ToString()), Size = (1024, 960),
            PhotoCollectEffect = Root.Add(new PhotoCollectEffect()),
        });
        var game = Root.Add(new MiniGameController
        {
            NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.CreateAccessory, RewardCount = Reward,
            VisitorTask = Scenes.AccessorySelectType,
        });
        // GameController looks for this component on its own node, so both have to be on Root.
        Root.Add<AccessoryTaskChecker>();
        Root.Add(new GameController
        {
            ComeNearer = () => camera.MoveByPreset(near), Kind = kind, AccessoryCustomization = customization, Canvas = canvas,
            CompleteStepButton = CompleteStepButton.AddTo(canvas), ScrollsController = Root.Add(new ScrollsController { Kind = kind }),
            PhotoCamera = photos, BoxPacking = Root.Add(new BoxPacking { Camera = camera, Canvas = canvas, Board = stand }), Game = game,
        });
    }

    Accessory AddAccessory(AccessoryKind kind, int shape)
    {
        var node = Root.Add("Shape" + shape, middle);
        node.Layer = AccessoryLayer;
        return node.Add(kind.MakeAccessory(shape));
    }
}
