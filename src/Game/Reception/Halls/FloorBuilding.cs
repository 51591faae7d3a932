using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Customization;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Hub.Challenge;
using Game.Reception.Hub.Music;
using Game.Reception.Hub.QuickEntry;
using Game.Reception.Indicators;
using Game.Reception.Salon;
using Game.Reception.Seasons;

namespace Game.Reception.Halls;

/// <summary>Builds what every floor has: its views, its dolls, its tap router, and the interface over it.</summary>
public static class FloorBuilding
{
    /// <summary>
    /// The sorting order of the diamonds' counter, above the row of dolls and the place where they are made, so that diamonds are always
    /// seen.
    /// </summary>
    const int CounterOrder = 50;

    /// <summary>The places of the counters, beside the buttons. The middle is left to the signs of the cabinets.</summary>
    static readonly Vector2 counterPlace = CornerPlace.Left(2.95f), feastPlace = CornerPlace.Left(5.65f);

    public static ScriptsController AddFloor(this Node root, ReceptionController floor)
    {
        var hall = floor.Hall;
        var camera = root.Add("Camera", new(0, hall.CameraY));
        camera.Add(new Camera { Background = Color.Hex("#F8D0D8"), Size = hall.CameraSize });
        root.Add("Floor").AddFirstLook(floor).Add(floor);
        var hides = floor.Node.Add(new ReceptionUIController());
        var scripts = floor.Node.Add(new ScriptsController
        {
            floorController = floor,
            hitChecker = floor.Node.Add(new HitChecker()),
            cameraMoving = camera.Add(new CameraMoving { Floor = floor }),
            cameraFollow = camera.Add(new CameraFollow { Floor = floor }),
            UIController = hides,
            playButtonActivatorController = floor.Node.Add(
                new PlayButtonActivatorController { playButtonController = root.AddPlayButton() }),
            freePlaces = floor.Node.Add(new FreePlaces()),
            positionsExceptionController = floor.Node.Add(new PositionsExceptionController()),
            personsWishesController = floor.Node.Add(
                new PersonsWishesController { AvatarFinger = floor.Node.Add(new AvatarFinger { CameraBounds = MiddlesOf(hall) }) }),
            dollsLifetimeActivator = floor.Node.Add(new DollsLifeTimerActivator { MaxDollsInScene = floor.MaxDollsInScene }),
        });
        root.Add(new HitChecker.Toys());
        floor.Node.Add(new VisibleOnCameraController());
        AddGround(floor);
        root.Add("Seasons").Add<EventFader>();
        AddCollectables(floor);
        if (root.Find("Hall") is { } furnished)
        {
            FurnitureNames.NameAll(furnished, floor.Plan.Zones);
            SeasonalRooms.AddTo(floor.Node, furnished, floor.Plan);
        }
        AddInterface(root, scripts);
        root.AddElevator(floor);
        if (floor.Plan.Tune is { } tune) floor.Node.Add(new MusicPlayer(tune));
        return scripts;
    }

    /// <summary>Adds what chooses the first view. It comes before the floor itself, which puts the dolls into that view.</summary>
    static Node AddFirstLook(this Node node, ReceptionController floor)
    {
        node.Add(new StartupCameraFollowAction
        {
            _cameraFollowFocusElements =
            [
                node.Add(new BackFromElevatorCameraFollow { Floor = floor }), node.Add(new BackFromSalonCameraFollow { Floor = floor }),
                node.Add<BackFromFurnitureCameraFollow>(),
            ],
        });
        return node;
    }

    /// <summary>The area in which the middle of the view may be.</summary>
    static Box MiddlesOf(HallLayout hall)
    {
        var half = hall.CameraSize * Screen.Aspect;
        return new(new(hall.Left + half, hall.CameraY), new(hall.Right - half, hall.CameraY));
    }

    /// <summary>
    /// Adds the places for the things of a feast along the front of the floor, where neither furniture hides them, nor the buttons of the
    /// first view, whose middle is 0.
    /// </summary>
    static void AddCollectables(ReceptionController floor)
    {
        const float underButtons = 3.5f, buttonsBegin = 3.8f, buttonsEnd = 8.5f;
        var (hall, node) = (floor.Hall, floor.Node.Add("Collectables"));
        var places = new List<Node>();
        for (var x = hall.Left + HallLayout.Tile / 2; x < hall.Right; x += HallLayout.Tile)
        {
            var place = Math.Clamp(x + places.Count * 37 % 7 - 3, hall.Left + underButtons, hall.Right - underButtons);
            if (MathF.Abs(place) is > buttonsBegin and < buttonsEnd)
                place = MathF.CopySign(MathF.Abs(place) < (buttonsBegin + buttonsEnd) / 2 ? buttonsBegin : buttonsEnd, place);
            places.Add(node.Add("Place", new(place, hall.Bottom + 0.5f)));
        }
        node.Add(new EventItemSetter { CurrentFloor = floor.cabinetType, _perents = places });
    }

    /// <summary>Adds the counter of a feast's currency beside the diamonds, and before the feast the tag that announces it.</summary>
    static void AddSeasonPanels(Node canvas)
    {
        var isFeast = EventsDataProvider.GetCurrentEvent() != Event.None;
        canvas.Add(new ResourcePanelInstaller { _canvas = canvas, Place = feastPlace });
        canvas.Add(new LoadPreEventPanel { _canvas = canvas, Place = feastPlace - new Vector2(0, isFeast ? 120 : 0) });
        canvas.Add<PreEventPaneLoader>();
    }

    /// <summary>Adds the ground, which answers to taps where there is nothing else.</summary>
    static void AddGround(ReceptionController floor)
    {
        var hall = floor.Hall;
        var ground = floor.Node.Add("Ground", new((hall.Left + hall.Right) / 2, (hall.WalkTop + hall.Bottom) / 2));
        ground.Add(new BoxCollider(hall.Right - hall.Left, hall.WalkTop - hall.Bottom) { IsTrigger = true });
        ground.Add(new FloorTaker());
        ground.Add(new SetFloorPositionController { floorActivity = ground.Add(new StationaryActivity { HitIndexTap = -1 }) });
    }

    static void AddInterface(Node root, ScriptsController scripts)
    {
        var canvas = root.AddCanvas("Money", CounterOrder).Node;
        var counter = canvas.AddFloorCounter(counterPlace, At.TopLeft);
        AddSeasonPanels(canvas);
        root.AddSettings(CornerPlace.Right(0), CornerPlace.Size);
        var home = root.AddCanvas("Home")
            .Node.AddButton("ui/buttons/round-neutral", "ui/symbols/home", position: CornerPlace.Left(0), size: CornerPlace.Size,
            at: At.TopLeft, name: "Home");
        home.Clicked += () =>
        {
            scripts.floorController.GoToMainMenu();
            SceneLoader.SwitchToScene(Scenes.MainMenu);
        };
        scripts.UIController.UIToHide.AddRange([canvas, home.Node, root.Find("SettingsCorner")!]);
        if (scripts.floorController is not IReceptionFloor floor) return;
        if (MainGameController.Instance?.IsTutorialFinidhed() == true) FirstDolls.Welcome();
        var roster = root.AddRoster(floor, scripts.floorController.Plan.Arrivals, scripts.floorController.Hall.CameraY);
        scripts.dollListController = roster;
        scripts.UIController.UIToHide.Add(roster.Node);
        roster.Panel.Button.Node.Add(new OpenAvatarPanelHelper());
        roster.Node.Add(new RosterGivesWay(roster.Panel));
        root.AddCreation(roster, counter);
        var here = ChangeDoll.AddTo(root);
        roster.OnAwayChosen += here.Show;
        scripts.UIController.UIToHide.Add(here.Node);
        scripts.UIController.UIToHide.AddRange(ReceptionShowButton.AddTo(root, scripts.floorController));
        scripts.UIController.UIToHide.Add(DailyRewardButtonState.AddTo(root, scripts.floorController));
        scripts.UIController.UIToHide.Add(ChallengeButton.AddTo(root).Node.Parent!);
        // the first floor has indicators for visitors and balls, too, and adds them itself
        if (scripts.floorController.cabinetType != CabinetType.RECEPTION_FLOOR_I) root.AddIndicators(scripts);
        if (QuickEntryGameController.IsEnableFBR())
            scripts.UIController.UIToHide.Add(QuickEntryGameController.AddTo(root, scripts.floorController).Node);
    }
}
