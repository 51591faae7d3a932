/*
 * Puts together a small working hall without the real reception scene. Build lays the wall and
 * floor tiles, then makes the floor controller, the camera and the ScriptsController that holds
 * the references between them, and after that the chairs. The dolls come last: Company adds them
 * in OnStart, not during Build, so the hall is complete by then.
 */
using Game.Characters;
using Game.Reception.Activities;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Visitors;

namespace Game.Yard;

/// <summary>A small hall with some chairs, in which dolls live. Carry them about, put them on chairs, watch them.</summary>
public sealed class VisitorYard : Scene
{
    static readonly HallLayout hall = new(-14.4f, 14.4f);
    static readonly float[] chairs = [-9, -3, 4, 10];
    /// <summary>
    /// Numbers for ReadyDolls.Look, so each must stay below the count of ready dolls.
    /// </summary>
    static readonly int[] looks = [2, 5, 9, 14, 21];

    protected override void Build()
    {
        if (MainGameController.Instance is { } game && !game.IsTutorialFinidhed()) game.SaveTutorial();
        // Tiles start at the left edge and go on while their start lies before the right edge, so
        // the last one may reach beyond it.
        for (var x = hall.Left; x < hall.Right; x += HallLayout.Tile)
        {
            var tile = new Stretch(Root.Add("Wall"), "floor1", new(x, hall.Top));
            tile.Back("room/hall-wall", 0, Depth.Wall);
            tile.Back("room/hall-skirting", 592, Depth.Wall + 1);
            tile.Back("room/hall-floor", 640, Depth.Floor);
        }
        // Made before the floor controller, which takes it as the parent for dolls.
        var persons = Root.Add("Persons");
        var floor = Root.Add("Floor").Add(new ReceptionController { Hall = hall, parentForDollPerfab = persons });
        var camera = Root.Add("Camera", new(0, hall.CameraY));
        camera.Add(new Camera { Size = hall.CameraSize });
        floor.Node.Add(new ScriptsController
        {
            floorController = floor, hitChecker = floor.Node.Add(new HitChecker()), UIController = floor.Node.Add(new ReceptionUIController()),
            cameraMoving = camera.Add(new CameraMoving { Floor = floor }), cameraFollow = camera.Add(new CameraFollow { Floor = floor }),
            personsWishesController = floor.Node.Add(new PersonsWishesController()), dollsLifetimeActivator = floor.Node.Add(new DollsLifeTimerActivator()),
        });
        foreach (var x in chairs) AddChair(x);
        persons.Add(new Company());
    }

    /// <summary>Comes when the hall is open.</summary>
    sealed class Company : Component
    {
        protected override void OnStart()
        {
            // The dolls start 4 units apart at three heights in turn: x is -8, -4, 0, 4, 8 and y
            // is 15.6, 16.6, 17.6, 15.6, 16.6.
            for (var i = 0; i < looks.Length; i++) AddDoll(Node, looks[i], new(-8 + i * 4, 15.6f + i % 3));
        }
    }

    void AddChair(float x)
    {
        // Stand counts in hundredths of a unit, so a chair at -9 is passed as -900.
        var chair = new Stretch(Root, "floor1", new(0, hall.Top)).Stand("chair", x * 100, 800);
        // The offset is half the height of 2.2, which puts the lower edge of the box at the
        // chair's own position.
        chair.Add(new BoxCollider(1.6f, 2.2f) { Offset = new(0, 1.1f), IsTrigger = true });
        chair.Add(new ActivityTaker
        {
            TakerType = TakerType.CHAIR, WishTakerType = WishTakerType.SIT, CabinetType = CabinetType.RECEPTION_FLOOR_I,
            InActivityPosition = chair.Add("Seat"), NearActivityPosition = chair.Add("Near", new(0, -0.6f)),
        });
    }

    /// <summary>
    /// Place and look are set before the doll is switched on and initialized, and CheckMode comes
    /// after both.
    /// </summary>
    static void AddDoll(Node persons, int look, Vector2 at)
    {
        var doll = persons.AddVisitor();
        doll.Node.Position = at;
        doll.SkinsController.Wear(ReadyDolls.Look(look));
        doll.Node.Active = true;
        doll.Initialize();
        doll.CheckMode();
    }
}
