using Game.Reception.Halls;
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Hub.Transition;

/// <summary>One of several games of a room.</summary>
/// <param name="Dish">The kitchen's dish, if the games of the room are dishes of one kitchen.</param>
public sealed record RoomGame(string Picture, CabinetType Cabinet, DishType? Dish = null)
{
    /// <summary>The feast during which the game can be chosen; none for a game of all year.</summary>
    public Event Feast { get; init; }

    /// <summary>A feast's dish, which has a kitchen of its own.</summary>
    public Dishes FeastDish { get; init; }

    public string Name => $"{Cabinet}{Dish}{(FeastDish == Dishes.None ? "" : FeastDish)}";
}

/// <summary>A room with several games, furnished for the player who chooses one.</summary>
public sealed record TransitionRoom(CabinetType Cabinet, Action<Stretch> Furnish, params RoomGame[] Games)
{
    public required GameCards Cards { get; init; }

    /// <summary>The cards for days on which a feast brings so many games that one row is too short.</summary>
    public GameCards? CardsInTwoRows { get; private init; }

    /// <summary>The height at which the player's doll stands, in pixels from the ceiling.</summary>
    public float Floor { get; private init; } = 1030;

    public bool NeedsSwimsuit { get; private init; }

    public static readonly TransitionRoom[] All =
    [
        new(GAME_ROOM, TransitionStages.GameRoom,
            new("floor2/air-hockey", AIR_HOCKEY), new("floor2/pachinko", PACHINKO), new("floor2/falling-blocks", FALLING_BLOCKS),
            new("floor2/pinball", PINBALL), new("floor2/connect-pair", CONNECT_PAIR))
        {
            Cards = new(new(266, 452), 686, "choosing/bay-1", "choosing/bay-2", "choosing/bay-3")
            {
                Picture = new(244, 356), Foot = 56, Gap = 6,
            },
        },
        new(POOL, TransitionStages.Pool,
            new("floor3/water-aerobics-sign", WATER_AEROBICS), new("floor3/water-volleyball-sign", WATER_WOLLEYBALL),
            new("floor3/swimming-competition-sign", WATER_COMPETITION))
        {
            Cards = new(new(400, 464), 440) { Gap = 50, TouchesBelow = 370 }, NeedsSwimsuit = true, Floor = 1062,
        },
        new(FRESH_BAR, TransitionStages.FreshBar,
            [new("icons/beverage-box", FRESH_BAR, DishType.Fresh), new("icons/green-salad", FRESH_BAR, DishType.Salads),
                new("icons/sandwich", FRESH_BAR, DishType.Sandwich),
            new("icons/tropical-drink", FRESH_BAR, DishType.Smoothie),
            new("easter/dish-cake", FRESH_BAR, DishType.Cake) { Feast = Event.Easter },
            .. new[] { Dishes.Cookies, Dishes.Cupcake, Dishes.Juces, Dishes.Pumpkins,
                Dishes.Sweetmeats }.Select(dish => OfFeast(Event.Halloween, dish)),
            .. new[] { Dishes.WinterCookies, Dishes.WinterJuecs, Dishes.WinterCupcake, Dishes.WinterSweet,
                Dishes.WinterCandy }.Select(dish => OfFeast(Event.WinterHolidays, dish))])
        {
            Cards = new(new(262, 280), 560, "choosing/shelf") { Picture = new(190, 190), Foot = 58 },
            CardsInTwoRows = new(new(222, 180), 604, "choosing/shelf") { Picture = new(150, 114), Foot = 42 },
            Floor = 960,
        },
    ];

    static RoomGame OfFeast(Event feast, Dishes dish) =>
        new($"{feast.Pack}/dish-{dish.ToString().Replace("Winter", "").ToLowerInvariant()}", FRESH_BAR) { Feast = feast, FeastDish = dish };
}

/// <summary>The measures of the cards that show a room's games, in pixels of the layout.</summary>
/// <param name="LowerEdge">The lower edge of the lowest row, from the upper edge of the screen.</param>
/// <param name="Backs">The pictures behind the games, in turn. Without one, a game's own picture is its card.</param>
public sealed record GameCards(Vector2 Size, float LowerEdge, params string[] Backs)
{
    /// <summary>The largest size of the game's picture on its card.</summary>
    public Vector2 Picture { get; init; }

    /// <summary>The distance from the card's lower edge up to the game's picture.</summary>
    public float Foot { get; init; }

    /// <summary>The height of the area below the card that can be touched, too, because what is seen there belongs to the card.</summary>
    public float TouchesBelow { get; init; }

    /// <summary>The gap between two cards.</summary>
    public float Gap { get; init; } = 4;
}
