using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Pool;

/// <summary>Where everything is on the third floor, from the sauna to the spa.</summary>
public static class PoolLayout
{
    /// <summary>Left edges of the parts, in pixels of the drawing of the whole floor.</summary>
    public const float Sauna = 0, Entrance = 960, Showers = 1920, Terrace = 2880, Pool = 3840, Spa = 5760, End = 7680;

    /// <summary>The y of the great pool's front edge, in pixels of the drawing.</summary>
    public const float PoolFront = 975;

    static readonly HallLayout dry = new(-End / 200, End / 200) { Edge = 0.4f };

    public static readonly HallLayout Hall = dry with { Basins = [new(dry.At(Pool - 80, PoolFront + 14), dry.At(Spa + 80, 690))] };

    public static readonly CabinetData[] Zones =
    [
        Hall.Zone(CabinetType.SAUNA, Sauna, Entrance), Hall.Zone(CabinetType.RECEPTION_FLOOR_III, Entrance, Pool),
        Hall.Zone(CabinetType.POOL, Pool, Spa), Hall.Zone(CabinetType.SPA, Spa, End),
    ];

    /// <summary>Where the elevator touches the floor.</summary>
    public static readonly Vector2 Elevator = At(Entrance + 310, 650);

    /// <summary>Where dolls stand when the floor starts.</summary>
    public static readonly Vector2[] Arrivals = [At(Entrance + 470, 900), At(Entrance + 140, 930), At(Showers + 520, 880),
        At(Terrace + 470, 930), At(Entrance + 900, 1000)];

    public static readonly FloorPlan Plan = new(CabinetType.RECEPTION_FLOOR_III, Hall, Zones, Elevator, "floor3", Arrivals, "pool");

    /// <summary>Converts a point of the drawing to the world.</summary>
    public static Vector2 At(float x, float y) => Hall.At(x, y);
}
