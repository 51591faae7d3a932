using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Arcade;

/// <summary>Where everything is on the second floor, from the game room to the gym.</summary>
public static class ArcadeLayout
{
    /// <summary>Left edges of the rooms, in pixels of the drawing of the whole floor.</summary>
    public const float Games = 0, Dancing = 1920, Bar = 3840, Gym = 5760, End = 7680;

    /// <summary>The left end of the floor. With it, 0 lies in the middle of the dance floor, where a visit from the menu begins.</summary>
    const float Left = -(Dancing + 960) / 100;

    static readonly HallLayout empty = new(Left, Left + End / 100);

    /// <summary>The hall, with the bar as a basin, because guests behind it would be hidden.</summary>
    public static readonly HallLayout Hall = empty with { Basins = [new(empty.At(Bar + 430, 866), empty.At(Bar + 1370, 690))] };

    public static readonly CabinetData[] Zones =
    [
        Hall.Zone(CabinetType.GAME_ROOM, Games, Dancing), Hall.Zone(CabinetType.RECEPTION_FLOOR_II, Dancing, Bar),
        Hall.Zone(CabinetType.FRESH_BAR, Bar, Gym), Hall.Zone(CabinetType.GYM, Gym, End),
    ];

    /// <summary>Where the elevator touches the floor.</summary>
    public static readonly Vector2 Elevator = At(Dancing + 312, 650);

    /// <summary>Where dolls stand when the floor starts.</summary>
    public static readonly Vector2[] Arrivals = [At(Dancing + 400, 930), At(Dancing + 110, 960), At(Dancing + 1180, 780),
        At(Bar + 620, 1000), At(Games + 1420, 900)];

    public static readonly FloorPlan Plan = new(CabinetType.RECEPTION_FLOOR_II, Hall, Zones, Elevator, "floor2", Arrivals, "arcade");

    /// <summary>Converts a point of the drawing to the world.</summary>
    public static Vector2 At(float x, float y) => Hall.At(x, y);
}
