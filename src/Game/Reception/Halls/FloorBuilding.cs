using Game.Characters.Creation;
using Game.Characters.Roster;
using Game.Economy.Counters;
using Game.Reception.Hub;
using Game.Reception.Salon;

namespace Game.Reception.Halls;

/// <summary>What every floor has: its views, its dolls, its tap router, and the interface over it.</summary>
public static class FloorBuilding
{
    /// <summary>The row of dolls and the place where they are made lie below it, so that diamonds are always seen.</summary>
    const int CounterOrder = 50;

    /// <param name="places">Where dolls stand when the floor starts.</param>
    public static ScriptsController AddFloor<T>(this Node root, T floor, IReadOnlyList<Vector2> places) where T : ReceptionController
    {
        var hall = floor.Hall;
        root.Add("Floor").Add(floor);
        var camera = root.Add("Camera", new(0, hall.CameraY));
        camera.Add(new Camera { Background = Color.Hex("#F8D0D8"), Size = hall.CameraSize });
        var hides = floor.Node.Add(new ReceptionUIController());
        var scripts = floor.Node.Add(new ScriptsController
        {
            floorController = floor,
            hitChecker = floor.Node.Add(new HitChecker()),
            cameraMoving = camera.Add(new CameraMoving { Floor = floor }),
            cameraFollow = camera.Add(new CameraFollow { Floor = floor }),
            UIController = hides,
        });
        AddInterface(root, scripts, places);
        return scripts;
    }

    static void AddInterface(Node root, ScriptsController scripts, IReadOnlyList<Vector2> places)
    {
        var canvas = root.AddCanvas("Money", CounterOrder).Node;
        var counter = canvas.AddFloorCounter();
        root.AddSettings();
        var home = root.AddCanvas("Home").Node.AddButton("ui/buttons/round-neutral", "ui/symbols/home", position: new(126, -126), at: At.TopLeft, name: "Home");
        home.Clicked += () =>
        {
            MainGameController.Instance?.ResetVariables();
            SceneLoader.SwitchToScene(Scenes.MainMenu);
        };
        scripts.UIController.UIToHide.AddRange([canvas, home.Node, root.Find("SettingsCorner")!]);
        if (scripts.floorController is not IReceptionFloor floor) return;
        FirstDolls.Welcome();
        var roster = root.AddRoster(floor, places, scripts.floorController.Hall.CameraY);
        scripts.dollListController = roster;
        scripts.UIController.UIToHide.Add(roster.Node);
        roster.Panel.Button.Node.Add(new OpenAvatarPanelHelper());
        root.AddCreation(roster, counter);
    }
}
