using Game.Reception.Halls;

namespace Game.Reception.Workshops;

/// <summary>Couch and chair for tired dolls, scents in the air, and music to dance to.</summary>
static class MassageRoom
{
    public static void Build(Stretch room)
    {
        room.Wall("massage", 505);
        room.Hang("massage-shelf", 300, 296);
        room.Hang("window", 700, 286, 0.78f);
        room.Lantern(1, 110);
        room.Lantern(3, 905);
        room.Stand("aroma-machine", 104, 744);
        room.Seat("massage-couch", 296, 816);
        room.Seat("massage-chair", 620, 872);
        room.Stand("record-player", 886, 742);
        room.Put("dance-floor", 880, 984, Depth.Rug);
        room.Stand("tea-table", 330, 980);
    }
}
