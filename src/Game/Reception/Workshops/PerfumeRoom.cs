/*
 * Places wall, shelf, two lanterns, two tables and a jar of a perfume workshop at fixed
 * coordinates on the given stretch.
 */
using Game.Reception.Halls;

namespace Game.Reception.Workshops;

/// <summary>Three extractors fill flasks with scents.</summary>
static class PerfumeRoom
{
    public static void Build(Stretch room)
    {
        room.Wall("perfume", 455);
        room.Hang("perfume-shelf", 420, 306);
        room.Lantern(2, 96);
        room.Lantern(2, 810);
        room.Stand("perfume-table", 420, 756);
        room.Stand("perfume-flask-table", 424, 958);
        room.Stand("decor-jar", 828, 806);
    }
}
