using static Game.Reception.Hub.CabinetType;

namespace Game.Reception.Hub.Transition;

/// <summary>One of several games of a room.</summary>
/// <param name="Dish">Where the games are dishes of one kitchen: which one.</param>
public sealed record RoomGame(string Picture, CabinetType Cabinet, DishType? Dish = null);

/// <summary>A room with several games.</summary>
public sealed record TransitionRoom(CabinetType Cabinet, string Wall, string Floor, params RoomGame[] Games)
{
    /// <summary>Hangs above the games.</summary>
    public string? Sign { get; private init; }

    /// <summary>Behind the windows.</summary>
    public Color Sky { get; private init; } = Color.Hex("#321458");

    public static readonly TransitionRoom[] All =
    [
        new(GAME_ROOM, "floor2/game-room-background", "floor2/game-room-floor",
            new("floor2/air-hockey", AIR_HOCKEY), new("floor2/pachinko", PACHINKO), new("floor2/falling-blocks", FALLING_BLOCKS),
            new("floor2/pinball", PINBALL), new("floor2/connect-pair", CONNECT_PAIR)) { Sign = "floor2/game-room-sign" },
        new(POOL, "floor3/pool-background", "floor3/hall-floor",
            new("floor3/water-aerobics-sign", WATER_AEROBICS), new("floor3/water-volleyball-sign", WATER_WOLLEYBALL), new("floor3/swimming-competition-sign", WATER_COMPETITION)) { Sky = Color.Hex("#8FDCFA") },
        new(FRESH_BAR, "floor2/fresh-bar-background", "floor2/fresh-bar-floor",
            new("icons/beverage-box", FRESH_BAR, DishType.Fresh), new("icons/green-salad", FRESH_BAR, DishType.Salads), new("icons/sandwich", FRESH_BAR, DishType.Sandwich),
            new("icons/tropical-drink", FRESH_BAR, DishType.Smoothie), new("icons/shortcake", FRESH_BAR, DishType.Cake), new("icons/cookie", FRESH_BAR, DishType.Cookie)) { Sign = "floor2/fresh-bar-sign" },
    ];
}
