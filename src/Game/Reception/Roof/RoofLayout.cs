using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Roof;

/// <summary>Where everything is on the roof: five parts, each as wide as a screen.</summary>
public static class RoofLayout
{
    public const float Part = 2 * HallLayout.Tile;

    /// <summary>
    /// The left end of the roof. With it, 0 lies between the fountain and the heart of roses, where a visit from the menu begins.
    /// </summary>
    const float Left = -49.8f;

    public static readonly HallLayout Hall = new(Left, Left + 5 * Part);

    /// <summary>Where the elevator touches the floor.</summary>
    public static readonly Vector2 Elevator = At(1, 960, 650);

    /// <summary>Which part of the terrace belongs to which kitchen or stage, from left to right.</summary>
    public static readonly CabinetData[] Zones =
    [
        Hall.Zone(MAKING_ICE_CREAM, 0, 680), Hall.Zone(MAKING_COFFEE, 680, 1320), Hall.Zone(CARBONATED_DRINKS, 1320, 1920),
        Hall.Zone(COOKING_POPCORN, 1920, 2560),
        Hall.Zone(RECEPTION_FLOOR_ROOF, 2560, 5760), Hall.Zone(FASHION_SHOW, 5760, 6640), Hall.Zone(RECEPTION_FLOOR_ROOF, 6640, 9600),
    ];

    /// <summary>Where dolls stand when the floor starts.</summary>
    public static readonly Vector2[] Arrivals = [At(1, 760, 860), At(1, 1180, 900), At(2, 760, 985), At(1, 1440, 960), At(1, 980, 980)];

    public static readonly FloorPlan Plan = new(RECEPTION_FLOOR_ROOF, Hall, Zones, Elevator, "roof", Arrivals, "Salon Music 3 Loop");

    /// <summary>A point of a part, in pixels of the art from its upper left corner.</summary>
    public static Vector2 At(int part, float x, float y) => Hall.At(part * Part * 100 + x, y);

    public static CabinetType CabinetAt(float x) => Array.Find(Zones, zone => x < zone.posxMax)?.cabinetType ?? RECEPTION_FLOOR_ROOF;

    /// <summary>Where dolls stand that come back from a kitchen or from the show.</summary>
    public static readonly (CabinetType Cabinet, Vector2 Place)[] Returns =
    [
        (MAKING_ICE_CREAM, At(0, 400, 900)), (MAKING_COFFEE, At(0, 1000, 900)), (CARBONATED_DRINKS, At(0, 1620, 910)),
        (COOKING_POPCORN, At(1, 360, 910)), (FASHION_SHOW, At(3, 780, 930)),
    ];
}
