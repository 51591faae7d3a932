using Game.Reception.Halls;

namespace Game.Reception.Arcade;

/// <summary>Machines to train on, and a carpet for those who like it quiet.</summary>
static class Gym
{
    public static void Build(Stretch room)
    {
        room.Sign("gym");
        room.Spotlights(480, 800, ArcadeColors.Grape, ArcadeColors.Ice);
        room.Spotlights(1560, 800, ArcadeColors.Lemon, ArcadeColors.Pink);
        room.Hang("gym-mirror", 632, 390, 0.72f);
        room.Hang("neon-dumbbell-on", 1260, 240);
        room.Hang("neon-bolt-on", 1800, 250);
        room.Put("gym-carpet", 1000, 940, Depth.Rug);
        room.Stand("ladder-gym", 300, 716);
        room.Stand("dumbbell-rack", 650, 720);
        room.Stand("treadmill", 1040, 752);
        room.Stand("bike", 1400, 750);
        room.Stand("fitness-ball", 1700, 720, 0.74f);
        room.Stand("trampoline", 380, 960);
        room.Put("yoga-stand", 800, 940, Depth.Rug + 10);
        room.Stand("step", 1190, 966);
        var table = room.Stand("fresh-bar-table", 1700, 930);
        room.Item("drink-soda-1", table, -44, 132, 0.62f);
        room.Item("drink-packs-2", table, 30, 128, 0.62f);
    }
}
