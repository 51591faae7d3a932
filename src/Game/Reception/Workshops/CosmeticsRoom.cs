/*
 * Places wall, lantern, hangings, table, chair and tea table of a cosmetics workshop at fixed
 * coordinates on the given stretch, without any items on the tables.
 */
using Game.Reception.Halls;

namespace Game.Reception.Workshops;

/// <summary>A big mirror, and everything that makes beautiful.</summary>
static class CosmeticsRoom
{
    public static void Build(Stretch room)
    {
        room.Wall("cosmetics", 480);
        room.Lantern(2, 96, 0.7f);
        room.Hang("cosmetic-shelf", 776, 300);
        room.Hang("window", 214, 320, 0.56f);
        room.Stand("cosmetic-table", 480, 742);
        room.Seat("cosmetic-chair", 480, 910);
        room.Stand("tea-table", 780, 950);
    }
}
