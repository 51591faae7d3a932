/*
 * Builds each of the salon's six cabinets as a node below the hall, with its furniture, its master
 * and what keeps it closed. Build lays the backs, lets Furnish choose the method that fills the
 * room, brings the furniture to life, and only then adds the master, the ball, the front and the
 * door, since each of these needs something made before it. Positions are given in pixels of the
 * room and turned into places on the floor by a Stretch that starts at the room's upper left
 * corner. The result is a CabinetNodes, from which ReceptionFloor1Scene wires up the floor's
 * scripts.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Indicators;

namespace Game.Reception.Salon;

/// <summary>A cabinet of the salon, with what opens it.</summary>
/// <param name="Return">Where a doll stands that comes back from the cabinet.</param>
/// <param name="Play">The place of the play button: beside the doll that waits for the game to begin, and clear of its cloud.</param>
sealed record CabinetNodes(SalonRoom Room, MasterController Master, RoomBlockerController Blocker, Node Ball, Node Return, Node Play);

/// <summary>Builds the six cabinets, which are closed until the player opens them.</summary>
static class SalonRooms
{
    /// <summary>The area in which a master strolls, in front of the furniture, in pixels of the room.</summary>
    static readonly Box strolling = new(new(130, 945), new(830, 1005));

    /// <summary>
    /// The height at which masters talk with dolls that come back, and the distance between the two, in pixels of the room.
    /// </summary>
    const float TalkHeight = 965, TalkDistance = 170;

    /// <summary>
    /// Expects to be called once for each room, as it adds a new set of nodes each time. Whether
    /// the cabinet was opened earlier only matters near the end, where the saved state hides the
    /// front and the ball; everything is built in either case.
    /// </summary>
    public static CabinetNodes Build(Node hall, SalonRoom room)
    {
        var node = hall.Add(room.Art);
        var corner = new Vector2(room.Left, SalonLayout.Hall.Ceiling);
        var place = new Stretch(node, "floor1", corner);
        place.Back("room/hall-floor", 640, FloorDepth.Floor);
        place.Back($"{room.Art}-background", 0, FloorDepth.Wall);
        var sign = place.Back($"{room.Art}-sign", HallLayout.FirstRow - 36, FloorDepth.Sign);
        place.Lamps(sign, "sign-lamp");
        // The sign's disc is a toy of its own: it has no pictures to switch between, so a tap
        // shows only through its sound and the stars at its place.
        var disc = sign.Add("Disc", new(4.8f, -1.28f));
        disc.Add(new BoxCollider(2.3f, 2.3f) { IsTrigger = true });
        disc.Add(new Fixture { Sound = "right", CountsEachTap = true }).Switched += _ => Particles.Show(Effects.Stars, disc.WorldPosition);

        // The furniture gets a node of its own because the blocker takes it as hiddenObjects; the
        // backs, the sign and the master hang outside it.
        var inside = node.Add("Inside");
        // Furnish only returns the method; the second pair of brackets calls it, with a Stretch
        // that has the same corner as place but adds below inside.
        Furnish(room.Cabinet)(new(inside, "floor1", corner));
        // Has to follow Furnish, whose pieces it works on, and precede AddMaster, which collects
        // the ActivityTakers that are below inside at that moment.
        Furnishings.BringToLife(inside, room.Cabinet, SalonThings.All);
        var role = MasterRole.Of(room.Cabinet);
        var master = AddMaster(node, inside, place, role);
        var ball = node.Add("Ball", place.At(480, 900)).Add(new MasterBallController { Room = room, Master = master.Node });
        ball.Node.Add<MasterBallIndicationHelper>();
        // The ball comes first because RoomFront passes Ball.Offer to its spotlight. That
        // spotlight, NextMark, is set when the front is placed, so the blocker below can be given
        // it only after this line.
        var front = node.Add("Front", corner).Add(new RoomFront { Room = room, Ball = ball });
        var door = node.Add("Door", new(room.Door, SalonLayout.Hall.CameraY));
        // Door and master both start switched off, and nothing in this method switches them on
        // again.
        door.Active = master.Node.Active = false;
        // The door's node is at the cabinet's edge towards the hall, so the collider is shifted by
        // half a tile to cover the whole room: for FITTING the edge is at -2.5 tiles and the
        // middle at -3, an offset of -0.5; on the right the offset is 0.5.
        door.Add(new BoxCollider(HallLayout.Tile, HallLayout.Height) { IsTrigger = true, Offset = new(room.Middle - room.Door, 0) });
        var blocker = door.Add(new RoomBlockerController
        {
            cabinetType = room.Cabinet,
            order = room.Order,
            hiddenObjects = [inside],
            NextMark = front.NextMark,
        });
        // A cabinet that is active in the save needs neither curtain nor ball. They are switched
        // off, not left out, so Ball and NextMark still refer to nodes; a front that is off does
        // not listen for opened balls.
        if (SaveManager.ActiveCabinet((int)room.Cabinet)) front.Node.Active = ball.Node.Active = false;
        // A returning doll stands at role.Talk, and AddMaster puts the master's place for the talk
        // TalkDistance, 170 pixels, to the right at the same height.
        return new(room, master, blocker, ball.Node, node.Add("Return", place.At(role.Talk, TalkHeight)),
            node.Add("Play", place.At(role.Entry - 225, 590)));
    }

    /// <summary>
    /// Puts the master at its place of work, below the cabinet's node and not below inside, so that
    /// it is switched on and off apart from the furniture. Needs the furniture to be alive already,
    /// because the seats are gathered here once.
    /// </summary>
    static MasterController AddMaster(Node node, Node inside, Stretch place, MasterRole role)
    {
        var work = inside.Add("Work", place.At(role.Work.X, role.Work.Y));
        var master = node.Add("Master", work.Position);
        // The offset of 1.575 is half the height of 3.15, so the collider reaches from the
        // master's position upwards.
        master.Add(new BoxCollider(1.5f, 3.15f) { Offset = new(0, 1.575f), IsTrigger = true });
        master.Add(new MasterActivity());
        // Can be added before the MasterController on which it depends, because it looks for that
        // only when it first uses it.
        master.Add(new MasterTaker(role) { InActivityPosition = master.Add("Hand", new(0.53f, 1.3f)) });
        master.Add(new BackFromSalonDataHolder
        {
            positions = [new(role.Cabinet,
            inside.Add("Talks", place.At(role.Talk + TalkDistance, TalkHeight)))]
        });
        // Seats holds the takers among the furniture but not the master's own MasterTaker, which
        // is outside inside. The corners of the area are crossed because y grows downwards in a
        // room's pixels and upwards on the floor: it runs from (130, 1005) to (830, 945).
        return master.Add(new MasterController(role)
        {
            ActionPoses = [work],
            Seats = [.. inside.AllBelow<ActivityTaker>()],
            Area = new(place.At(strolling.Min.X, strolling.Max.Y), place.At(strolling.Max.X, strolling.Min.Y)),
        });
    }

    /// <summary>
    /// Any cabinet without a case of its own gets the furniture of CREATE_ACCESSORY instead of an
    /// error, so a new room needs its case here.
    /// </summary>
    static Action<Stretch> Furnish(CabinetType cabinet) => cabinet switch
    {
        CabinetType.NAILS => Nails,
        CabinetType.MAKE_UP => MakeUp,
        CabinetType.BARBER => Barber,
        CabinetType.FITTING => Fitting,
        CabinetType.CREATE_CLOTH => CreateCloth,
        _ => CreateAccessory,
    };

    static void Nails(Stretch room)
    {
        room.Hang("nails-shelf", 690, 388);
        room.Hang("nails-picture", 296, 372, 0.88f);
        room.Stand("nails-stand", 116, 736, 1.2f);
        room.Plant(872, 716, 0.8f);
        room.Put("room/rug", 370, 872, FloorDepth.Rug, 0.8f);
        room.Stand("room/manicure-chair", 370, 800, Stretch.ForDolls);
        var table = room.Stand("room/manicure-table", 370, 872, Stretch.ForDolls);
        room.Item("glasses", table, 12, 150);
        var bath = room.Seat("bath-chair", 735, 880);
        // Water and foam have rising depths, Seated + 2 and Seated + 3, so the foam lies on the
        // water.
        room.On(bath, "water", "bath-chair-water", FloorDepth.Seated + 2);
        room.On(bath, "water", "bath-chair-foam", FloorDepth.Seated + 3);
        room.SideTable(110, 975, "bubbles-3", "color-bottle-1", "brush");
        room.Stand("vacuum-cleaner", 905, 985);
    }

    static void MakeUp(Stretch room)
    {
        room.Put("mirror-shine", 420, 430, FloorDepth.OnWall);
        var mirror = room.Stand("mirror", 420, 724);
        room.Lamps(mirror, "mirror-lamp");
        // The first drawer starts open and the other two closed. Both pictures have the same
        // script in SalonThings, so each can start in either state.
        for (var i = 0; i < 3; i++) room.On(mirror, "drawers", i == 0 ? "drawer-open" : "drawer-closed", index: i);
        // The lipstick draws on the glass of floor1/mirror, as SalonThings sets it up, so it needs
        // this mirror in the room.
        room.Item("lipstick", mirror, -62, 130);
        room.Hang("make-up-shelf", 770, 330, 1.16f);
        room.Hang("lamp-on", 120, 340);
        room.Stand("make-up-lipstick", 900, 740, 0.62f);
        room.Plant(96, 716, 0.7f);
        room.Seat("entry-chair-make-up", 420, 900);
        room.SideTable(770, 930, "powder", "perfume", "crema");
    }

    static void Barber(Stretch room)
    {
        room.Hang("barber-mirror", 470, 404);
        Pole(room, 150);
        Pole(room, 800);
        room.Seat("room/wash-chair", 300, 860);
        var dryer = room.Seat("dryer-chair", 640, 850);
        // The wind is one step below the hood, which therefore covers its upper end where they
        // overlap.
        room.On(dryer, "wind", "dryer-chair-wind", FloorDepth.Seated + 1);
        room.On(dryer, "hood", "dryer-chair-hood", FloorDepth.Seated + 2);
        room.Stand("barber-trolley", 860, 790, 1.22f);
        room.SideTable(84, 985, "shampoo", "towel-folded", "dryer");
    }

    static void Pole(Stretch room, float x)
    {
        room.Hang("barber-pole", x, 330);
        var stripes = room.Put("barber-pole-stripes", x - 30, 222, FloorDepth.OnWall + 1, anchor: Vector2.Zero);
        stripes.Add(new Rolls(repeat: 1.08f, speed: 0.5f));
        // Shows the rolling stripes only within the pole. For x 150 the opening covers x 120 to
        // 180 and y 222 to 438; its middle, (150, 330), is the point at which the pole hangs, so
        // these numbers have to change together.
        stripes.Require<Sprite>().Mask = room.Opening(x - 30, 222, 60, 216);
    }

    static void Fitting(Stretch room)
    {
        var cabin = room.Stand("fitting-room", 196, 690);
        for (var side = 0; side < 2; side++)
        {
            // One picture serves for both curtains: side picks the place on the cabin, and the
            // second curtain is mirrored by a scale of -1.
            var curtain = room.On(cabin, "curtains", "fitting-room-curtain-open", 2, side);
            curtain.Scale = new(side == 0 ? 1 : -1, 1);
            curtain.Add(new SwayWhenBrushed { Hangs = true, Most = 25 });
        }
        room.Stand("fitting-mirror", 478, 704, 0.78f);
        var rail = room.Stand("clothes-rail", 764, 744, 0.92f);
        // The pictures are numbered from 1 while i runs from 0, and the dresses hang 75 pixels
        // apart, at -113, -38, 37 and 112 from the rail's own point.
        for (var i = 0; i < 4; i++)
            room.Part(rail, $"hanger-dress-{i + 1}", new(-113 + i * 75, -211), anchor: new(70, 64)).Scale = new(1.3f);
        room.Stand("entry-stand", 540, 900, Stretch.ForDolls);
        room.Stand("photo-camera", 100, 930, 0.86f);
        room.SideTable(318, 985, "twisted", "scissors", "meter");
        var wind = room.Stand("wind", 872, 960, 0.8f);
        // The blades are a separate part because the wind's fixture spins them; the grille, one
        // step higher, stays still in front of them.
        room.On(wind, "blades", "wind-blades", 1);
        room.On(wind, "blades", "wind-grille", 2);
    }

    static void CreateCloth(Stretch room)
    {
        room.Hang("create-cloth-shelf", 730, 390);
        room.Stand("create-cloth-dummy", 150, 734);
        room.Seat("entry-chair-create-cloth", 270, 900);
        var table = room.Stand("sewing-table", 660, 840, 1.1f);
        var machine = room.On(table, "machine", "sewing-machine", 1);
        machine.Scale = new(0.9f);
        // Needle and wheel are put on the machine, not on the table, because the machine's fixture
        // looks for both among its own parts.
        room.On(machine, "needle", "sewing-machine-needle");
        room.On(machine, "wheel", "sewing-machine-wheel");
        room.SideTable(640, 980, "meter", "scissors", "twisted");
    }

    static void CreateAccessory(Stretch room)
    {
        var shelf = room.Hang("create-accessory-shelf", 274, 404);
        room.On(shelf, "doors", "shelf-door-open");
        room.On(shelf, "doors", "shelf-door-closed", index: 1);
        room.Hang("lamp-on", 760, 350);
        room.Stand("create-accessory-table", 590, 780);
        room.Seat("entry-chair-create-accessory", 250, 912);
        room.Plant(888, 716, 0.74f);
        var table = room.Stand("side-table", 800, 950, 1.5f);
        room.Item("decanter-1", table, 8, 96); // with room for its fruit at the left
        room.Item("cake", table, 64, 100);
        // The gift is made from components here, not from a picture with an entry in SalonThings,
        // so it brings its own collider and fixture.
        var gift = room.Root.Add("Gift", room.At(668, 965));
        gift.Scale = new(0.34f);
        // The order is worked out once from the gift's height on the floor, so it has to be set
        // anew if the gift is ever moved up or down.
        gift.Add(new ReceptionBoxSkinSetter { SortingOrder = FloorDepth.At(gift.WorldPosition.Y) });
        gift.Add(new BoxCollider(4.2f, 4.6f) { Offset = new(0, 2.2f), IsTrigger = true });
        gift.Add(new Fixture { Sound = "boing", CountsEachTap = true });
    }
}
