/*
 * Builds a hall of three stretches side by side, fills it with furniture and runs the reception's
 * own scripts in it. Build first lays out each stretch through its own method, then brings the
 * things to life, and only after that adds the floor's controller, the elevator's lock and the
 * crown with its room icons. The static layout, elevator place and plan are shared by these steps
 * and have to agree with each other.
 */
using Game.Reception.Activities;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Salon;
using Spares.Reception.Hub.Cabinets;

namespace Yard;

/// <summary>Furniture and things of the salon on one screen, with some dolls to try them on.</summary>
[SceneName("Furniture")]
public sealed class FurnitureYard : Scene
{
    /// <summary>
    /// The hall reaches from one tile left of zero to two tiles right of it, which is room for the
    /// three stretches of Build.
    /// </summary>
    static readonly HallLayout layout = new(-HallLayout.Tile, 2 * HallLayout.Tile) { Seen = HallLayout.Height };

    /// <summary>
    /// The third stretch runs from one to two tiles, so 1.5 is its middle; that is the stretch
    /// which Leaving keeps nearly empty.
    /// </summary>
    static readonly Vector2 elevator = new(1.5f * HallLayout.Tile, SalonLayout.Elevator.Y);

    static readonly FloorPlan plan = new(CabinetType.RECEPTION_FLOOR_I, layout, Zones: [], elevator, "room",
        Arrivals: [new(2.9f, 15.2f), new(-2.2f, 15.3f), new(-0.4f, 15.5f), new(1.2f, 15.9f)]);

    protected override void Build()
    {
        var hall = Root.Add("Hall");
        // The order here is the order from left to right, and each method's name becomes the name
        // of its node. A fourth entry would need a wider layout.
        Action<Stretch>[] parts = [Resting, Working, Leaving];
        for (var i = 0; i < parts.Length; i++)
        {
            var part = new Stretch(hall.Add(parts[i].Method.Name), "floor1", new(layout.Left + i * HallLayout.Tile, layout.Ceiling));
            part.Back("room/hall-wall", 0, FloorDepth.Wall);
            part.Back("room/hall-skirting", 592, FloorDepth.Wall + 1);
            part.Back("room/hall-floor", 640, FloorDepth.Floor);
            parts[i](part);
        }
        // It is handed the whole hall, so it comes after the loop has put the furniture there.
        Furnishings.BringToLife(hall, CabinetType.RECEPTION_FLOOR_I, SalonThings.All);
        var scripts = Root.AddFloor(new ReceptionController { Plan = plan, parentForDollPerfab = Root.Add("Persons") });
        // The lock hangs on the elevator controller, which is reached through what AddFloor
        // returns, so it can only be added afterwards. The line counts on that controller being
        // there.
        scripts.floorController.elevatorController!.AddLock(elevator + new Vector2(2.8f, -2));
        AddRooms(Root.Add("Rooms", elevator + new Vector2(-3, 2)));
    }

    /// <summary>A tap on the crown spreads the icons of the rooms around it.</summary>
    static void AddRooms(Node crown)
    {
        // The icons get a container of their own, which is what GoToSelectRoom receives below.
        // They all start at the crown's place, one order behind it, so the crown covers them.
        var icons = crown.Add("Icons");
        foreach (var room in (string[])["icons/scissors", "icons/lipstick", "icons/nail-polish", "icons/dress"])
            icons.Add(room).Add(new Sprite(room) { SortingOrder = FloorDepth.Seated + 4 }).Node.Scale = new(3);
        crown.Add("Crown").Add(new Sprite("icons/crown") { SortingOrder = FloorDepth.Seated + 5 }).Node.Scale = new(4);
        crown.Add(new CircleCollider(1) { IsTrigger = true });
        crown.Add(new GoToSelectRoom { perent = icons });
    }

    static void Resting(Stretch part)
    {
        part.Hang("tv", 430, 330);
        part.Hang("lamp-on", 140, 330);
        part.Stand("coffee-machine", 760, 716);
        part.Stand("chair", 120, 800);
        // Stand returns the table, and the magazine and cookie are laid on it with positions
        // counted from the table, one to each side.
        var table = part.Stand("table", 300, 840);
        part.Item("magazine", table, -48, 100);
        part.Item("cookie", table, 54, 112, 0.6f);
        part.Seat("room/armchair", 570, 830);
        part.Stand("soft-chair", 250, 1010);
        part.SideTable(520, 1000, "remote-tv", "fan", "kettle-off");
    }

    static void Working(Stretch part)
    {
        var board = part.Stand("blackboard", 160, 730);
        part.Item("chalk", board, 56, 102, 0.6f);
        part.Seat("room/wash-chair", 400, 740);
        // The bath chair is kept because two more pictures go on it: water at Seated + 2 and foam
        // one step higher, so that the foam covers the water.
        var bath = part.Seat("bath-chair", 800, 780);
        part.On(bath, "water", "bath-chair-water", FloorDepth.Seated + 2);
        part.On(bath, "water", "bath-chair-foam", FloorDepth.Seated + 3);
        var table = part.Stand("side-table", 770, 1010, 1.5f);
        part.Item("decanter-1", table, 8, 96);
        part.Item("bubbles-2", table, 64, 100);
        part.Stand("garbage-1", 480, 1010);
        part.Stand("trash", 620, 760);
        part.Stand("trash-reception", 560, 950);
    }

    /// <summary>An elevator whose key has to be found.</summary>
    static void Leaving(Stretch part) => part.Hang("lamp-on", 140, 330);
}
