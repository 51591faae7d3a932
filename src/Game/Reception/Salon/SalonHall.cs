/*
 * Furnishes the salon's common hall: five tiles side by side between the cabinets, and one more
 * beyond the last cabinet at either end. Build works out the left edge of each tile, Tile lays
 * wall, skirting and floor there, and a furnishing method then places its things in pixels of that
 * tile. The names of the pictures matter beyond their looks, since SalonThings.All is keyed by
 * them and ReceptionFloor1Scene applies that table to the hall after Build.
 */
using Game.Reception.Halls;

namespace Game.Reception.Salon;

/// <summary>What stands between the cabinets and beyond them.</summary>
static class SalonHall
{
    public static void Build(Node hall)
    {
        var left = -SalonLayout.HallHalf;
        // Listed from left to right. As HallHalf is 2.5 tiles, they begin at -2.5, -1.5, -0.5, 0.5
        // and 1.5 tiles, which centres the Elevator tile on x 0, where SalonLayout.Elevator is;
        // another order would part the two.
        Action<Stretch>[] parts = [Reception, Drinks, Elevator, Lounge, Playing];
        foreach (var furnish in parts)
        {
            // The method's own name becomes the name of the tile's node, so renaming a method
            // renames the node too.
            furnish(Tile(hall, furnish.Method.Name, left));
            left += HallLayout.Tile;
        }
        // Relies on the order of SalonLayout.Rooms: 2 and 5 are the outermost cabinets, whose left
        // edges lie at -5.5 and 4.5 tiles, so the corners begin at -6.5 and 5.5.
        TeaCorner(Tile(hall, "Tea", SalonLayout.Rooms[2].Left - HallLayout.Tile));
        ReadingCorner(Tile(hall, "Reading", SalonLayout.Rooms[5].Left + HallLayout.Tile));
        // The pillars stand where two tiles of the hall meet, where the hall meets the first
        // cabinets (2.5) and where the last cabinets meet the corners (5.5). The joints between
        // two cabinets, at 3.5 and 4.5, get none.
        foreach (var x in (ReadOnlySpan<float>)[-5.5f, -2.5f, -1.5f, -0.5f, 0.5f, 1.5f, 2.5f, 5.5f])
            new Stretch(hall, "room", new(x * HallLayout.Tile, SalonLayout.Hall.Ceiling)).Put("pillar", 0, 640, FloorDepth.OnWall + 500);
    }

    static Stretch Tile(Node hall, string name, float left)
    {
        var tile = new Stretch(hall.Add(name), "floor1", new(left, SalonLayout.Hall.Ceiling));
        // The hall's backs stay 9 or 10 below FloorDepth.Wall and FloorDepth.Floor, the depths at
        // which SalonRooms puts a cabinet's background and floor; the skirting is one above the
        // wall it covers.
        tile.Back("room/hall-wall", 0, FloorDepth.Wall - 10);
        tile.Back("room/hall-skirting", 592, FloorDepth.Wall - 9);
        tile.Back("room/hall-floor", 640, FloorDepth.Floor - 10);
        return tile;
    }

    static void Window(Stretch part, float x)
    {
        part.Hang("room/window", x, 460);
        // One step above the rugs, so that a rug does not cover the light.
        part.Put("room/window-light", x + 60, 800, FloorDepth.Rug + 1);
    }

    static void Reception(Stretch part)
    {
        part.CeilingLight(720);
        part.Put("doors-outside", 310 - 140, 644 - 372, FloorDepth.OnWall);
        // The opening spans x 170 to 450 and y 272 to 644: its middle is the 310 of the doors, and
        // it ends at the height where they stand. The leaves' depth, OnWall + 1, lies between the
        // view outside and the doors' own picture.
        AddLeaves(part, part.Opening(170, 272, 280, 372), 170, 272);
        part.Put("doors", 310, 644, FloorDepth.OnWall + 2);
        part.Hang("lamp-on", 592, 360);
        part.Hang("lamp-on", 808, 360);
        var desk = part.Stand("reception-desk", 690, 840);
        part.On(desk, "bell", "bell");
        part.Stand("trash-reception", 904, 850);
    }

    /// <summary>Puts the two leaves of the doors side by side into the opening.</summary>
    static void AddLeaves(Stretch part, Mask opening, float x, float y)
    {
        foreach (var picture in (string[])["floor1/doors-left", "floor1/doors-right"])
        {
            var leaf = part.Put(picture, x, y, FloorDepth.OnWall + 1, anchor: Vector2.Zero).Require<Sprite>();
            leaf.Mask = opening;
            // The second leaf starts where the first one's picture ends, so the widths of the
            // pictures decide where they meet.
            x += leaf.Picture!.Size.X;
        }
    }

    /// <summary>
    /// Furnishes the corner for drinks. The machine stands so far from the elevator that in a floor's first view no button covers the
    /// machine's own.
    /// </summary>
    static void Drinks(Stretch part)
    {
        part.CeilingLight(565);
        Window(part, 720);
        part.Stand("coffee-machine", 236, 716);
        part.Stand("chair", 500, 820, Stretch.ForDolls);
        var table = part.Stand("table", 660, 900, 1.2f);
        part.Item("magazine", table, -48, 100);
        part.Item("cookie", table, 54, 106);
        part.Stand("soft-chair", 330, 965, Stretch.ForDolls);
    }

    static void Elevator(Stretch part)
    {
        part.Hang("lamp-on", 170, 340);
        part.Hang("lamp-on", 790, 340);
        part.Plant(190, 716, 0.9f);
        part.Plant(770, 716, 0.9f);
        part.Put("room/rug", 480, 850, FloorDepth.Rug);
    }

    static void Lounge(Stretch part)
    {
        part.CeilingLight(480);
        part.Hang("tv", 480, 390);
        part.Put("room/rug", 480, 930, FloorDepth.Rug);
        part.Seat("room/sofa", 480, 930);
        part.Stand("room/floor-lamp", 110, 840);
        part.SideTable(860, 930, "remote-tv", "fan");
    }

    static void Playing(Stretch part)
    {
        part.CeilingLight(700);
        Window(part, 260);
        var board = part.Stand("blackboard", 260, 780);
        // In SalonThings the chalk names floor1/blackboard as what it draws on, so the two belong
        // together.
        part.Item("chalk", board, 56, 102, 0.9f);
        var automat = part.Stand("balls-automat", 700, 740);
        // The automat's script takes its knob from the parts placed on it, so the knob must be
        // there before the hall is brought to life.
        part.On(automat, "knob", "balls-automat-knob");
        part.Seat("room/armchair", 480, 930);
        part.Stand("trash", 870, 770);
        part.Stand("garbage-2", 760, 870);
        part.Stand("garbage-1", 690, 950);
        part.Stand("garbage-3", 880, 930);
    }

    static void TeaCorner(Stretch part)
    {
        Window(part, 560);
        part.Plant(355, 716, 0.8f);
        var counter = part.Stand("room/coffee-counter", 720, 800);
        // The fixture in SalonThings is registered under the picture of the kettle switched off,
        // which is therefore the one to place.
        part.Item("kettle-off", counter, 78, 176);
        part.Item("cup-coffe-3", counter, -130, 180);
        part.Stand("room/stool", 540, 900, Stretch.ForDolls);
        part.Stand("room/stool", 770, 930, Stretch.ForDolls);
    }

    static void ReadingCorner(Stretch part)
    {
        Window(part, 330);
        part.Plant(610, 716, 0.9f);
        part.Seat("room/armchair", 300, 870);
        part.Stand("room/floor-lamp", 432, 800);
        part.SideTable(520, 950, "flowers", "magazine");
    }
}
