using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Salon;

/// <summary>A cabinet with a master.</summary>
/// <param name="Art">The first part of the names of the cabinet's pictures.</param>
/// <param name="Side">-1 for the left of the hall, 1 for the right.</param>
/// <param name="Order">The cabinet's turn to be opened on its side, from 0.</param>
public sealed record SalonRoom(CabinetType Cabinet, string Art, int Side, int Order)
{
    /// <summary>The x of the cabinet's edge towards the hall, where the way ends while the cabinet is closed.</summary>
    public float Door => Side * (SalonLayout.HallHalf + Order * HallLayout.Tile);

    /// <summary>The icon for what is done in the cabinet.</summary>
    public string Icon { get; init; } = "";

    public bool IsLast => Order == 2;

    public float Left => Side > 0 ? Door : Door - HallLayout.Tile;
    public float Middle => Left + HallLayout.Tile / 2;
}

/// <summary>Where everything is on the salon's floor.</summary>
public static class SalonLayout
{
    /// <summary>Half the width of the hall between the cabinets.</summary>
    public const float HallHalf = 2.5f * HallLayout.Tile;

    public static readonly SalonRoom[] Rooms =
    [
        new(CabinetType.FITTING, "fitting", -1, 0) { Icon = "dress" },
        new(CabinetType.CREATE_CLOTH, "create-cloth", -1, 1) { Icon = "thread" },
        new(CabinetType.CREATE_ACCESSORY, "create-accessory", -1, 2) { Icon = "ring" },
        new(CabinetType.NAILS, "nails", 1, 0) { Icon = "nail-polish" },
        new(CabinetType.MAKE_UP, "make-up", 1, 1) { Icon = "lipstick" },
        new(CabinetType.BARBER, "barber", 1, 2) { Icon = "scissors" },
    ];

    const float End = HallHalf + 2 * HallLayout.Tile + CabinetsActivationController.BeyondLastDoor;

    public static readonly HallLayout Hall = new(-End, End);

    public static readonly CabinetData[] Zones =
        [new(CabinetType.RECEPTION_FLOOR_I, -HallHalf, HallHalf),
            .. Rooms.Select(room => new CabinetData(room.Cabinet, room.Left, room.Left + HallLayout.Tile))];

    /// <summary>Where the elevator's frame meets the floor.</summary>
    public static readonly Vector2 Elevator = new(0, Hall.Ceiling - 6.5f), ElevatorKey = Elevator + new Vector2(2.8f, -2);

    /// <summary>The way through the doors to the left end of the reception desk, clear of the laptop and the Easter basket.</summary>
    public static readonly Vector2[] WayToDesk = [new(-20.9f, Threshold + 0.1f), new(-20.9f, 18), new(-19.7f, 16.7f)];

    /// <summary>The floor's upper end at the doors; dolls that stand higher are still outside.</summary>
    public const float Threshold = 18.8f;

    /// <summary>Where dolls stand when the floor starts.</summary>
    public static readonly Vector2[] Arrivals = [new(-2.1f, 15.7f), new(2.2f, 15.5f), new(-4.25f, 16), new(4.4f, 15.5f), new(0.5f, 15.6f)];

    public static readonly FloorPlan Plan =
        new(CabinetType.RECEPTION_FLOOR_I, Hall, Zones, Elevator, "room", Arrivals, "Salon Music 0 Loop");

    public static SalonRoom Room(CabinetType cabinet) => Array.Find(Rooms, room => room.Cabinet == cabinet)
        ?? throw new ArgumentException($"The salon has no room for {cabinet}.");
}
