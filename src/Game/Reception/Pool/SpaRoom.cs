/*
 * Furnishes the spa by placing pictures only; bath, solarium and whirlpool get their behaviour
 * from PoolThings by name.
 */
using Game.Reception.Halls;

namespace Game.Reception.Pool;

/// <summary>The spa, with a bath, a solarium and a whirlpool for three.</summary>
static class SpaRoom
{
    public static void Build(Stretch room)
    {
        room.Wall("spa-background");
        // Two walls of 960 pixels fill the 1920 of this part; PoolHall sets a pillar on the joint.
        room.Wall("spa-background", 960);
        room.Sign("spa", 480);
        room.Hang("spa-shelf", 770, 310, 0.86f);
        room.Hang("spa-mirror", 1560, 320, 0.94f);
        room.Put("bath-mat-2", 500, 900, FloorDepth.Rug, 0.96f);
        room.Stand("spa-screen", 196, 730);
        room.Seat("spa-bath", 500, 880);
        var table = room.Stand("spa-table", 850, 810, 1.2f);
        // Puts the four at -72, -24, 24 and 72, at heights of 112 and 102 in turn.
        for (var i = 0; i < 4; i++) room.Item($"floor1/bubbles-{i + 1}", table, -72 + i * 48, 112 - i % 2 * 10, 0.8f);
        room.Stand("solarium-back", 1160, 770);
        room.Seat("whirlpool", 1570, 930);
        room.Stand("decor-0-floor-3", 1770, 720, 0.86f);
        room.SideTable(110, 980, "icons/sponge", "towel-folded-1");
        room.SideTable(1250, 1000, "towel-folded-3");
    }
}
