using Game.Reception.Halls;

namespace Game.Reception.Arcade;

/// <summary>The gym: machines to train on, and a carpet for those who like it quiet.</summary>
static class Gym
{
    /// <summary>The scale of machines with bars and pedals, so that a doll's hands and feet reach them.</summary>
    const float Fitting = 1.24f;

    /// <summary>The scale of machines on which dolls only stand.</summary>
    const float Machine = 1.5f;

    public static void Build(Stretch room)
    {
        room.Sign("gym");
        room.Spotlights(480, 800, ArcadeColors.Grape, ArcadeColors.Ice);
        room.Spotlights(1560, 800, ArcadeColors.Lemon, ArcadeColors.Pink);
        room.Hang("gym-mirror", 632, 390, 0.72f);
        room.Hang("neon-dumbbell-on", 1260, 240);
        room.Hang("neon-bolt-on", 1800, 250);
        room.Put("gym-carpet", 900, 950, FloorDepth.Rug);
        room.Stand("ladder-gym", 300, 716);
        room.Stand("dumbbell-rack", 650, 730, 1.25f);
        room.Stand("treadmill", 1190, 800, Fitting);
        room.Stand("bike", 1460, 790, Fitting);
        room.Stand("fitness-ball", 1670, 770);
        room.Stand("trampoline", 330, 960, Machine);
        room.Put("yoga-stand", 730, 950, FloorDepth.Rug + 10, Machine);
        room.Stand("step", 1010, 980, Machine);
        var table = room.Stand("fresh-bar-table", 1790, 965, 1.15f);
        room.Item("drink-soda-1", table, -40, 132, 0.86f);
        room.Item("floor1/drink-bottle-2", table, -8, 112, 0.9f);
        room.Item("drink-packs-2", table, 38, 128, 0.86f);
    }
}
