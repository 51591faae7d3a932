using Game.Reception.Halls;
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Hub.Transition;

/// <summary>One of several games of a room.</summary>
/// <param name="Dish">Where the games are dishes of one kitchen: which one.</param>
public sealed record RoomGame(string Picture, CabinetType Cabinet, DishType? Dish = null)
{
    /// <summary>It can be chosen only while this feast is on.</summary>
    public Event Feast { get; init; }

    /// <summary>A dish that has a kitchen of its own.</summary>
    public Dishes FeastDish { get; init; }

    public string Name => $"{Cabinet}{Dish}{(FeastDish == Dishes.None ? "" : FeastDish)}";
}

/// <summary>A room with several games, furnished for the player who chooses one.</summary>
public sealed record TransitionRoom(CabinetType Cabinet, Action<Stretch> Furnish, params RoomGame[] Games)
{
    /// <summary>Of the cards with the games.</summary>
    public Vector2 CardSize { get; private init; } = new(276, 330);

    /// <summary>Where the player stands, in pixels from the ceiling.</summary>
    public float Floor { get; private init; } = 1010;

    public bool NeedsSwimsuit { get; private init; }

    public static readonly TransitionRoom[] All =
    [
        new(GAME_ROOM, TransitionStages.GameRoom,
            new("floor2/air-hockey", AIR_HOCKEY), new("floor2/pachinko", PACHINKO), new("floor2/falling-blocks", FALLING_BLOCKS),
            new("floor2/pinball", PINBALL), new("floor2/connect-pair", CONNECT_PAIR)) { CardSize = new(276, 410) },
        new(POOL, TransitionStages.Pool,
            new("floor3/water-aerobics-sign", WATER_AEROBICS), new("floor3/water-volleyball-sign", WATER_WOLLEYBALL),
            new("floor3/swimming-competition-sign", WATER_COMPETITION)) { CardSize = new(360, 420), NeedsSwimsuit = true },
        new(FRESH_BAR, TransitionStages.FreshBar,
            [new("icons/beverage-box", FRESH_BAR, DishType.Fresh), new("icons/green-salad", FRESH_BAR, DishType.Salads),
                new("icons/sandwich", FRESH_BAR, DishType.Sandwich),
            new("icons/tropical-drink", FRESH_BAR, DishType.Smoothie),
            new("easter/dish-cake", FRESH_BAR, DishType.Cake) { Feast = Event.Easter },
            .. new[] { Dishes.Cookies, Dishes.Cupcake, Dishes.Juces, Dishes.Pumpkins,
                Dishes.Sweetmeats }.Select(dish => OfFeast(Event.Halloween, dish)),
            .. new[] { Dishes.WinterCookies, Dishes.WinterJuecs, Dishes.WinterCupcake, Dishes.WinterSweet,
                Dishes.WinterCandy }.Select(dish => OfFeast(Event.WinterHolidays, dish))]) { Floor = 960 },
    ];

    static RoomGame OfFeast(Event feast, Dishes dish) =>
        new($"{feast.Pack}/dish-{dish.ToString().Replace("Winter", "").ToLowerInvariant()}", FRESH_BAR) { Feast = feast, FeastDish = dish };
}
