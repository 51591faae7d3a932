/*
 * Builds a scrolling list of buttons that lead to the game's scenes. Build adds the button for the
 * developer panel, then the fixed groups, then a last group with the remaining names from
 * SceneList. AddGroup makes a heading and the grid it folds, AddButton makes the face of headings
 * and scene buttons alike, and GoTo prepares what a scene needs and switches to it. Scenes travel
 * as strings, so a name without a value in the Scenes enum works too.
 */
using System.Text.RegularExpressions;
using static Common.Infrastructure.Scenes;

namespace Game.DevTools;

/// <summary>A button for every scene of the game, in groups that fold. Scenes that don't exist yet are pale.</summary>
[SceneName(nameof(Scenes.DebugScene))]
public sealed partial class DebugScene : Scene
{
    const int Columns = 5;
    /// <summary>
    /// Five columns and four gaps fill the 1840 between the margins: (1840 - 56) / 5 = 356.8 for
    /// each button.
    /// </summary>
    const float Spacing = 14, Height = 84, Width = (1920 - 2 * 40 - (Columns - 1) * Spacing) / Columns;

    static readonly Color night = Color.Hex("#2A1B4A"), head = Color.Hex("#6357E2"), plate = Color.Hex("#4A3B78");

    static readonly (string Name, Scenes[] Scenes)[] groups =
    [
        ("Start", [IntroVideo, Intro, AddressablesLoader, Scenes.MainMenu, Transition, VideoPlayer]),
        ("Floors", [ReceptionFloor_1, ReceptionFloor_2, ReceptionFloor_3, ReceptionFloor_4, ReceptionFloor_Roof]),
        ("Customization", [ReceptionFloor_1_Customization, ReceptionFloor_2_Customization, ReceptionFloor_3_Customization,
            ReceptionFloor_4_Customization, ReceptionFloor_Roof_Customization]),
        ("Salon", [BarberStart, Barber, IterationBarber, MakeUpStart, Makeup, FinishMakeUp, Paint, Prepare, AppearanceLottery, PhotoRoom]),
        ("Fashion", [FittingScene, CreateCloth, FashionShow, AccessorySelectType, AccessoryCreation, AccessoryPaint, ChooseAccessory,
            ChooseBijoutery, EditBijouterie]),
        ("Kitchen", [MakingIceCream, CarbonatedDrinks, MakingCoffee, CookingPopCorn, HealthyBar]),
        ("Workshops", [CosmeticsCreation, PerfumesCreation, MassageChair, BonsaiGrowing, RockGarden, Sauna]),
        ("Arcade", [AirHockey, Pinball, Pachinko, FallingBlocks, ConnectPair, SwimmingCompetition, WaterAerobics, WaterVolleyball]),
    ];

    /// <summary>
    /// Finds a small letter followed by a capital, where AddButton puts a space: "MakingIceCream"
    /// becomes "Making Ice Cream".
    /// </summary>
    [GeneratedRegex("([a-z])([A-Z])")]
    static partial Regex WordEnd { get; }

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = night });
        var canvas = Root.AddCanvas();
        var view = canvas.Node.Add("Scenes").Add(new Frame().Inset(new(40, 30, 40, 30))).Node;
        view.Add<FrameMask>();
        view.Add(new Image { Tint = Color.Clear });
        var content = view.Add("Content").Add(new Frame { AnchorMin = At.TopLeft, AnchorMax = At.TopRight, Pivot = At.Top });
        content.Node.Add(new Column { Spacing = Spacing, FitsContent = true });
        view.Add(new ScrollView { Content = content });
        AddButton(content.Node, "Developer Panel", Color.Hex("#3F8A55"), 1920 - 2 * 40,
            () => InitializeDevCanvasOnLoad.SwitchState(!InitializeDevCanvasOnLoad.IsEnabled));
        foreach (var (name, scenes) in groups) AddGroup(content.Node, name, [.. scenes.Select(scene => scene.ToString())]);
        // Names that no group holds go under "Others", so a scene added to SceneList appears here
        // without a change to the table. The two special names of SceneLoaderBase and this scene
        // itself are left out.
        var grouped = groups.SelectMany(group => group.Scenes).Select(scene => scene.ToString()).ToHashSet();
        AddGroup(content.Node, "Others",
            [.. SceneList.Names.Where(name => !grouped.Contains(name)
            && name is not (SceneLoaderBase.zero_scene or SceneLoaderBase.none_scene or nameof(Scenes.DebugScene)))]);
        Root.Add(new SwitchBackToScene { target_scene = Scenes.MainMenu });
    }

    static void AddGroup(Node list, string name, string[] scenes)
    {
        // The heading is made before its grid, so the click looks the grid up by name. Both places
        // must build that name alike, and group names must differ.
        AddButton(list, name, head, 1920 - 2 * 40, () => { }).Clicked += () => list.Find(name + " scenes")!.Active ^= true;
        // Rounds up to whole rows: 9 scenes give (9 + 4) / 5 = 2 rows, and a height of 2 * 98 - 14
        // = 182, without a gap after the last row.
        var rows = (scenes.Length + Columns - 1) / Columns;
        var grid = list.AddFrame(name + " scenes", size: new(1920 - 2 * 40, rows * (Height + Spacing) - Spacing)).Node;
        grid.Add(new Grid { Columns = Columns, Spacing = Spacing, Align = At.TopLeft });
        // A scene that SceneList lacks keeps its button, but the button can't be pressed.
        foreach (var scene in scenes)
            AddButton(grid, scene, plate, Width, () => GoTo(scene)).Interactable = SceneList.Has(scene);
    }

    /// <summary>Opens a scene; the cinema gets a film to show.</summary>
    static void GoTo(string scene)
    {
        // The cinema is started through VideoHandler, which gets the film, the sound and this
        // scene's name, so the ordinary switch below is skipped.
        if (scene == nameof(VideoPlayer))
        {
            new VideoHandler(nameof(Scenes.DebugScene)).Video("films/arrival.webp").Audio("Salon Music 1 Loop").Play();
            return;
        }
        // The location is set before the switch, and only if the name is in the enum, has a record
        // and a game controller exists. A record without a room gives its cabinet instead. Other
        // scenes open with the location unchanged.
        if (Enum.TryParse<Scenes>(scene, out var known) && GameRecords.Find(known) is { } record && MainGameController.Instance is { } game)
            game.currentLocation = record.Room == CabinetType.NONE ? record.Cabinet : record.Room;
        SceneLoaderBase.SwitchToScene(scene);
    }

    /// <summary>
    /// Returns the button so that callers can add a second handler, as headings do, or lock it, as
    /// scenes do.
    /// </summary>
    static Button AddButton(Node parent, string name, Color color, float width, Action act)
    {
        var face = parent.AddFrame(name, size: new(width, Height)).Node;
        face.Add(new Image { Tint = color });
        face.Add(new FrameMask { Radius = 16 });
        var text = WordEnd.Replace(name, "$1 $2").Replace('_', ' ');
        face.AddFilling("Text", 10).Node.Add(new Label(text, 34) { Color = Color.White, BestFit = true });
        var button = face.Add<Button>();
        button.Clicked += act;
        return button;
    }
}
