/*
 * Furnishes two resting corners with seats, lanterns, hangings and tea. WindowSeats and TeaParty
 * each fill their own stretch, and both use the Tea extension for the same laid table at different
 * coordinates.
 */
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
        part.Hang("scroll", 250, 200, 0.8f).Add(new SwayWhenBrushed { Hangs = true, Most = 20 });
        part.Bamboo(830, 724);
        part.Seat("bench", 480, 800);
        part.Seat("cane-chair", 150, 880);
        part.Tea(400, 985);
        // This pouf and the one in TeaParty are given Stretch.ForDolls, unlike the other stands
        // here.
        part.Stand("pouf", 850, 960, Stretch.ForDolls);
    }

    public static void TeaParty(Stretch part)
    {
        part.Lantern(1, 480, 0.7f);
        part.Hang("scroll", 900, 220, 0.8f).Add(new SwayWhenBrushed { Hangs = true, Most = 20 });
        part.Hang("hall-shelf", 250, 300, 0.92f);
        part.Hang("window", 700, 300, 0.8f);
        part.Seat("swing-chair", 140, 780, 1.05f);
        part.Stand("easel", 420, 750);
        // Shares its X of 410 with the tea table and uses the rug depth, so it belongs under the
        // table.
        part.Put("rug", 410, 950, FloorDepth.Rug, 0.72f);
        part.Tea(410, 960);
        part.Seat("bench", 790, 800, 1.05f);
        part.Stand("pouf", 700, 985, Stretch.ForDolls);
        part.Seat("cane-chair", 100, 1005);
    }

    /// <summary>Adds a low table with tea for two.</summary>
    static void Tea(this Stretch part, float x, float y)
    {
        // The items are placed by offsets on this table, from -92 to 100, so the whole setting
        // moves along with x and y.
        var table = part.Stand("tea-table", x, y, 1.15f);
        part.Item("floor1/cup-coffe-2", table, -92, 62, 0.84f);
        part.Item("icons/teapot", table, -28, 88, 2.8f);
        part.Item("floor1/cookie", table, 40, 62, 0.84f);
        part.Item("floor1/cake", table, 100, 66, 0.84f);
    }
}
