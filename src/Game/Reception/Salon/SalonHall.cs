using Game.Reception.Halls;

namespace Game.Reception.Salon;

/// <summary>What stands between the cabinets and beyond them.</summary>
static class SalonHall
{
    public static void Build(Node hall)
    {
        var left = -SalonLayout.HallHalf;
        Action<Stretch>[] parts = [Reception, Drinks, Elevator, Lounge, Playing];
        foreach (var furnish in parts)
        {
            furnish(Tile(hall, furnish.Method.Name, left));
            left += HallLayout.Tile;
        }
        BeyondAccessories(Tile(hall, "Beyond accessories", SalonLayout.Hall.Left - 0.8f));
        BeyondBarber(Tile(hall, "Beyond barber", SalonLayout.Hall.Right - HallLayout.Tile + 0.8f));
        foreach (var x in (ReadOnlySpan<float>)[-2.5f, -1.5f, -0.5f, 0.5f, 1.5f, 2.5f])
            new Stretch(hall, "room", new(x * HallLayout.Tile, SalonLayout.Hall.Top)).Put("pillar", 0, 640, Depth.OnWall + 500);
    }

    static Stretch Tile(Node hall, string name, float left)
    {
        var tile = new Stretch(hall.Add(name), "floor1", new(left, SalonLayout.Hall.Top));
        tile.Back("room/hall-wall", 0, Depth.Wall - 10);
        tile.Back("room/hall-skirting", 592, Depth.Wall - 9);
        tile.Back("room/hall-floor", 640, Depth.Floor - 10);
        return tile;
    }

    static void CeilingLight(Stretch part, float x) => part.Put("room/ceiling-light", x, 0, Depth.OnWall + 600, 0.8f);

    static void Reception(Stretch part)
    {
        CeilingLight(part, 720);
        part.Put("doors-outside", 310 - 140, 644 - 372, Depth.OnWall);
        part.Hang("doors", 310, 644);
        part.Hang("room/window", 712, 460);
        var desk = part.Stand("reception-desk", 690, 840);
        part.On(desk, "bell", "bell");
        part.Stand("trash-reception", 904, 850);
    }

    static void Drinks(Stretch part)
    {
        CeilingLight(part, 720);
        part.Hang("room/window", 310, 460);
        part.Stand("coffee-machine", 720, 716);
        part.Stand("chair", 150, 820);
        part.Stand("table", 320, 900);
        part.Stand("soft-chair", 550, 960);
    }

    static void Elevator(Stretch part)
    {
        part.Put("room/elevator-cabin", 480 - 110, 304, Depth.OnWall, anchor: Vector2.Zero);
        part.Put("room/elevator-frame", 480 - 200, 204, Depth.OnWall + 10, anchor: Vector2.Zero);
        part.Hang("lamp-on", 170, 340);
        part.Hang("lamp-on", 790, 340);
        part.Stand("room/plant", 170, 716, 0.9f);
        part.Stand("room/plant", 790, 716, 0.9f);
        part.Put("room/rug", 480, 850, Depth.Rug);
    }

    static void Lounge(Stretch part)
    {
        CeilingLight(part, 480);
        part.Hang("tv", 480, 340);
        part.Put("room/rug", 480, 930, Depth.Rug);
        part.Seat("room/sofa", 480, 930);
        part.Stand("room/floor-lamp", 130, 900);
        part.Stand("side-table", 850, 930);
    }

    static void Playing(Stretch part)
    {
        CeilingLight(part, 560);
        part.Hang("room/window", 260, 460);
        part.Stand("blackboard", 260, 780);
        var automat = part.Stand("balls-automat", 680, 740);
        part.On(automat, "knob", "balls-automat-knob");
        part.Seat("room/armchair", 460, 930);
        part.Stand("trash", 850, 770);
    }

    static void BeyondAccessories(Stretch part)
    {
        CeilingLight(part, 420);
        part.Hang("room/window", 420, 460);
        part.Stand("room/plant", 170, 740, 0.9f);
        part.Seat("room/armchair", 420, 880);
    }

    static void BeyondBarber(Stretch part)
    {
        CeilingLight(part, 540);
        part.Hang("room/window", 540, 460);
        part.Stand("room/plant", 790, 740, 0.9f);
        part.Seat("room/armchair", 540, 880);
    }
}
