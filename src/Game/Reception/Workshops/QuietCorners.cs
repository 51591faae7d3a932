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
        part.Hang("scroll", 190, 220, 0.8f);
        part.Bamboo(820, 724);
        part.Seat("bench", 470, 800);
        part.Seat("cane-chair", 150, 900);
        part.Stand("tea-table", 400, 985);
        part.Stand("pouf", 690, 950);
    }

    public static void TeaParty(Stretch part)
    {
        part.Lantern(1, 470, 0.7f);
        part.Lantern(3, 910);
        part.Hang("hall-shelf", 250, 250, 0.92f);
        part.Hang("window", 700, 300, 0.8f);
        part.Seat("swing-chair", 140, 780);
        part.Stand("easel", 390, 750);
        part.Put("rug", 330, 950, Depth.Rug, 0.72f);
        part.Stand("tea-table", 330, 960);
        part.Seat("bench", 730, 800);
        part.Bamboo(950, 730);
        part.Seat("cane-chair", 640, 970);
        part.Stand("pouf", 870, 960);
    }
}
