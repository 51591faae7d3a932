namespace Common.Kit.Seasons.Kitchen;

/// <summary>
/// The room in which the dishes of the feasts are made: a snowed-in chalet in winter, a farmhouse at Easter, and the house of a friendly
/// witch at Halloween. It has everything that a game needs except the things on its table.
/// </summary>
public sealed class EventKitchen
{
    public const int Front = 200;

    const int Room = -100;

    /// <summary>
    /// The factor by which the final view is wider than the finished thing, so that the win panel finds room beside it on narrow screens.
    /// </summary>
    const float RoomForPanel = 1.25f;

    static readonly StageArt art = new("seasons/kitchen");

    static readonly ParticleEffect snow = new("effects/dot", "effects/sparkle")
    {
        Rate = 7, Loops = true, StartsFull = true, Life = (7, 11), Source = ParticleSource.Rectangle, Area = new(9.4f, 0.3f),
        Direction = -90, Fan = 24, Speed = (0.45f, 0.8f), Size = (0.1f, 0.3f), Spin = (-40, 40), AlphaOverLife = [0, 1, 1, 1, 0],
    };

    static readonly ParticleEffect fireflies = new("effects/dot")
    {
        Rate = 4, Loops = true, StartsFull = true, Life = (2.5f, 4.5f), Source = ParticleSource.Rectangle, Area = new(9, 2.4f),
        Speed = (0.1f, 0.4f), Size = (0.1f, 0.22f), Colors = [Color.Hex("#FFF08A"), Color.Hex("#D8FF9A")],
        AlphaOverLife = [0, 1, 0.2f, 1, 0],
    };

    static readonly ParticleEffect petals = new("effects/petal")
    {
        Rate = 2, Loops = true, StartsFull = true, Life = (7, 10), Source = ParticleSource.Rectangle, Area = new(9.4f, 0.3f),
        Direction = -80, Fan = 30, Speed = (0.5f, 0.8f), Size = (0.16f, 0.3f), Rotation = (0, 360), Spin = (-60, 60),
        Colors = [Color.Hex("#FFC1DA"), Color.White], AlphaOverLife = [0, 1, 1, 0],
    };

    static readonly ParticleEffect twinkling = new("effects/sparkle")
    {
        Rate = 3, Loops = true, Life = (0.8f, 1.4f), Source = ParticleSource.Rectangle, Area = new(22, 0.7f), Size = (0.25f, 0.55f),
        SizeOverLife = [0, 1, 0], Colors = [Color.Hex("#FFF3B8"), Color.White],
    };

    /// <summary>The framing of the whole table, from the garland down to the lace, which every screen shows.</summary>
    public static readonly ActionCameraPreset Whole = ActionCameraPreset.OnStage(240, 0, 1680, 1080);

    static readonly string[] praises = ["ex_pleasure_1", "ex_pleasure_3", "ex_delight_1", "ex_delight_2", "ex_delight_3"];

    readonly string mat;

    /// <param name="place">
    /// The name of the game's own place in the house. If the feast's art has no such place, the game is in the kitchen.
    /// </param>
    /// <param name="variants">Whether the game offers a choice before it begins, on a canvas of its own.</param>
    /// <param name="feast">The feast of a game that belongs to one feast only; otherwise the room is decorated for the present one.</param>
    /// <param name="tune">A tune of the feast's own. Until its content is installed, the kitchen's tune is played.</param>
    public EventKitchen(Node root, string place = "", bool variants = false, Event feast = Event.None, string tune = "")
    {
        Feast = (feast == Event.None ? EventsDataProvider.GetCurrentEvent() : feast) is var today and (Event.Easter or Event.Halloween)
            ? today : Event.WinterHolidays;
        (var look, var panel, var usualTune, var outside, var height) = Feast switch
        {
            Event.Easter => ("easter", WinPanelType.Easter, "Salon Music 3 Loop", petals, 80),
            Event.Halloween => ("halloween", WinPanelType.Halloween, "witch-kitchen", fireflies, 460),
            _ => ("winter", WinPanelType.Winter, "winter-kitchen", snow, 80),
        };
        Camera = ActionCamera.AddTo(root, Box.Around(default, new(24.2f, 10.8f)), Whole);
        DragNDrop2DInputSystem.AddTo(root, Camera.Camera);
        if (Assets.Find($"music/{tune}.json") == null) tune = usualTune;
        root.Add(new RandomMusicPlayer(tune));

        var room = Picture.Exists(art[$"{look}-{place}-room"]) ? $"{look}-{place}" : look;
        var hasWindow = Picture.Exists(art[room + "-view"]);
        if (hasWindow)
        {
            var air = art.Put(root, room + "-view", StageArt.At(0, 0), Room).WorldBounds;
            outside = outside with { Area = new(air.Width, outside.Area.Y), Rate = outside.Rate * air.Width / outside.Area.X };
            root.Add("Outside", new(air.Center.X, StageArt.At(0, height).Y)).Add(new Particles(outside, Room + 1));
        }
        else root.Add("Outside", StageArt.At(960, height)).Add(new Particles(outside, Room + 3));
        Animal = LivingRoom.AddTo(root, art, room, Room + 2, () => new Spectator { Leaves = true }).Find(room + "-nods");
        if (hasWindow) root.Add("Lights", StageArt.At(960, 76)).Add(new Particles(twinkling, Room + 3));
        art.Put(root, room + "-front", StageArt.At(0, 1010), Front);
        mat = (Picture.Exists(art[room + "-mat"]) ? room : look) + "-mat";

        Canvas = root.AddCanvas().Node;
        HomeButton.AddTo(Canvas);
        var game = root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_2, WinPanelType = panel });
        var counter = Canvas.AddCounter(panel.Currency, staysVisible: false);
        Panels = root.Add(new PanelsManager
        {
            Resource = counter.Node.Require<ShowHideState>(), Variants = root.AddCanvas("Variants").Node, NeedVariants = variants,
        });
        Ending = root.Add(new BaseHelthyBarEventScript { Game = game, PanelsManager = Panels });
    }

    /// <summary>The feast for which the room is decorated.</summary>
    public Event Feast { get; }

    /// <summary>The animal of the room; null if there is none, or several.</summary>
    public Node? Animal { get; }

    public ActionCamera Camera { get; }
    public Node Canvas { get; }
    public PanelsManager Panels { get; }
    public BaseHelthyBarEventScript Ending { get; }

    /// <summary>Adds the mat in the middle of the table, on which the finished thing stands.</summary>
    public Sprite AddMat(Node parent, Vector2 at, int order) => art.Put(parent, mat, at, order);

    public static void Praise() => AudioController.PlaySound(Chance.Pick(praises), StreamGroup.VOICE);

    /// <summary>Moves the camera close to what the child has made, and lets somebody praise it.</summary>
    /// <param name="area">The area of the whole thing in the world.</param>
    /// <param name="top">The place where stars burst.</param>
    public void ShowOff(Box area, Vector2 top)
    {
        Camera.MoveByPreset(new(Box.Around(area.Center, new(area.Width * RoomForPanel, area.Height))) { Duration = 1.2f });
        Praise();
        Particles.Show(Effects.Stars, top);
    }
}
