using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Workshops;

/// <summary>A part of the floor between two posts.</summary>
/// <param name="Cabinet">The workshop's cabinet; the floor's own value for a place to rest.</param>
/// <param name="Start">The part's left edge in the drawing of the whole floor, in pixels.</param>
public sealed record WorkshopRoom(CabinetType Cabinet, float Start, float End)
{
    public Vector2 Corner => WorkshopsLayout.At(Start, 0);
    public float Left => Corner.X;
    public float Right => WorkshopsLayout.At(End, 0).X;
    public float Middle => (Left + Right) / 2;
}

/// <summary>
/// Where everything is on the fourth floor. The rooms stand where the camera looks for them, see <see cref="Floor4CameraIndents"/>.
/// </summary>
public static class WorkshopsLayout
{
    /// <summary>The world's middle, in the drawing of the whole floor.</summary>
    static readonly Vector2 zero = new(2510, 600);

    public static readonly WorkshopRoom
        Garden = new(CabinetType.RECEPTION_FLOOR_IV, -960, 0),
        Massage = new(CabinetType.MASSAGE_ROOM, 0, 1010),
        Perfume = new(CabinetType.PERFUME_CREATION, 1010, 1920),
        Bonsai = new(CabinetType.BONSAI_GROWING, 1920, 2880),
        Rocks = new(CabinetType.ROCK_GARDEN, 2880, 3840),
        Elevator = new(CabinetType.RECEPTION_FLOOR_IV, 3840, 4280),
        Cosmetics = new(CabinetType.COSMETIC_CREATION, 4280, 5240),
        Tea = new(CabinetType.RECEPTION_FLOOR_IV, 5240, 6340);

    public static readonly WorkshopRoom[] Rooms = [Garden, Massage, Perfume, Bonsai, Rocks, Elevator, Cosmetics, Tea];

    public static readonly HallLayout Hall = new(Garden.Left, Tea.Right) { Ground = (zero.Y - 1080) / 100 };

    /// <summary>Where dolls stand when the floor starts: around the elevator, whose way out stays free.</summary>
    public static readonly Vector2[] Arrivals = [At(4300, 870), At(3700, 735), At(4460, 960), At(2790, 1010), At(4900, 1030)];

    public static readonly FloorPlan Plan = new(CabinetType.RECEPTION_FLOOR_IV, Hall,
        [.. Rooms.Select(room => new CabinetData(room.Cabinet, room.Left, room.Right))], At(4040, 650), "floor4", Arrivals, "workshops");

    /// <summary>The place where a doll stands between the little tree and the bamboo.</summary>
    public static readonly Vector2 BesideBonsai = At(2650, 740);

    /// <summary>Converts a point of the drawing to the world.</summary>
    public static Vector2 At(float x, float y) => new Vector2(x - zero.X, zero.Y - y) / 100;
}
