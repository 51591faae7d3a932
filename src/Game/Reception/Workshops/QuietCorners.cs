using Game.Reception.Halls;

namespace Game.Reception.Workshops;

/// <summary>The two ends of the floor, where dolls sit, look out and have tea.</summary>
static class QuietCorners
{
    public static void WindowSeats(Stretch part)
    {
        part.Lantern(3, 130);
        part.Lantern(2, 850);
        part.Hang("moon-window", 480, 300, 0.72f);
        part.Hang("scroll", 250, 160, 0.8f).Add(new SwayWhenBrushed { Hangs = true, Most = 20 });
        part.Bamboo(830, 724);
        part.Seat("bench", 480, 800);
        part.Seat("cane-chair", 150, 880);
        part.Tea(400, 985);
        part.Stand("pouf", 690, 960);
    }

    public static void TeaParty(Stretch part)
    {
        part.Lantern(1, 480, 0.7f);
        part.Hang("scroll", 900, 190, 0.8f).Add(new SwayWhenBrushed { Hangs = true, Most = 20 });
        part.Hang("hall-shelf", 250, 250, 0.92f);
        part.Hang("window", 700, 300, 0.8f);
        part.Seat("swing-chair", 140, 780);
        part.Stand("easel", 390, 750);
        part.Put("rug", 410, 950, Depth.Rug, 0.72f);
        part.Tea(410, 960);
        part.Seat("bench", 720, 800);
        part.Stand("pouf", 680, 985);
        part.Seat("cane-chair", 112, 1005);
    }

    /// <summary>A low table with tea for two.</summary>
    static void Tea(this Stretch part, float x, float y)
    {
        var table = part.Stand("tea-table", x, y);
        part.Item("floor1/cup-coffe-2", table, -88, 62, 0.6f);
        part.Item("icons/teapot", table, -26, 88, 2);
        part.Item("floor1/cookie", table, 36, 62, 0.56f);
        part.Item("floor1/cake", table, 92, 66, 0.56f);
    }
}
