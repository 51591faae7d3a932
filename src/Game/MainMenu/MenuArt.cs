namespace Game.MainMenu;

/// <summary>Where a visitor stands on the menu's picture, in its pixels from the upper left; a negative size mirrors it.</summary>
/// <param name="Look">The number of a ready-made doll.</param>
/// <param name="Pose">The name of an animation in the doll's front view.</param>
readonly record struct VisitorPlace(int Look, float X, float Y, float Size, int Order, string Pose = "idle_0")
{
    /// <summary>Whether the visitor is in or beside the water and wears a swimsuit.</summary>
    public bool Swims { get; init; }

    /// <summary>
    /// The seconds of the animation at which photographs are taken: several for a pose that moves the arms, such as waving.
    /// </summary>
    public float[] Moments => Pose switch
    {
        "wave" => [0.35f, 0.6f],
        "cheer" => [0.3f, 0.55f],
        _ => [0.2f],
    };
}

/// <summary>
/// The picture of the street and the building, in the pieces that move on their own: 1920 x 1080, the pavement at the bottom.
/// </summary>
static class MenuArt
{
    public const float Width = 19.2f, Height = 10.8f;
    public static readonly Vector2 Size = new(Width, Height);

    /// <summary>The middle of each room, from the ground floor to the roof terrace.</summary>
    public static readonly Vector2[] Rooms = [new(1363, 883), new(1363, 717), new(1363, 551), new(1363, 385)];

    /// <summary>The lift's stops behind the glass, from the ground floor up.</summary>
    public const float LiftX = 859;
    public static readonly float[] LiftStops = [890, 724, 558, 392];

    public static readonly Vector2[] Lamps = [new(700, 1004), new(1880, 1010)];

    /// <summary>The city's windows that light up and go out.</summary>
    public static readonly Vector2[] Windows =
    [
        new(94, 832), new(193, 660), new(245, 626), new(271, 762), new(336, 832), new(388, 662), new(414, 696), new(510, 787),
        new(613, 805), new(702, 745), new(728, 847), new(1896, 770), new(1827, 740),
    ];

    public static readonly (string Name, float X, float Y)[] Clouds =
        [("0", 243, 298), ("1", 703, 185), ("2", 1264, 115), ("3", 64, 555), ("4", 723, 553), ("5", 1843, 412)];

    /// <summary>The pictures that cover the lower part of visitors in the rooms: water, counters, railings.</summary>
    public static readonly (string Name, float X, float Y, int Order)[] Fronts =
    [
        ("front-1-0", 833, 596, 2), ("front-1-1", 1368, 474, 2), ("front-1-2", 1368, 741, 2), ("front-1-3", 1458.5f, 378.5f, 2),
        ("front-1-4", 1516, 346.5f, 2), ("front-2-0", 1367, 241, 4), ("front-2-1", 1368, 680, 4), ("front-3-0", 1376, 198, 6),
    ];

    public static readonly VisitorPlace[] InLift = [new(0, -13, 52, -0.92f, 1, "wave"), new(1, 17, 52, 0.84f, 1)];

    public static readonly VisitorPlace[] InHouse =
    [
        new(2, 1228, 946, 0.86f, 1), new(3, 1276, 949, -1, 1), new(4, 1398, 946, 0.86f, 1, "wave"), new(5, 1556, 949, 1, 1, "cheer"),
        new(6, 1098, 778, -1, 1), new(7, 1240, 778, 1, 1), new(8, 1436, 778, -1, 1), new(9, 1616, 778, 1.02f, 3, "cheer"),
        new(10, 1078, 552, 0.66f, 1, "sit_idle_0") { Swims = true }, new(11, 1270, 624, 1.02f, 1, "cheer") { Swims = true },
        new(12, 1422, 634, 1.02f, 3, "wave") { Swims = true }, new(13, 1566, 625, -1.02f, 1, "cheer") { Swims = true },
        new(14, 1166, 444, -0.98f, 1), new(15, 1300, 444, 1.02f, 1, "wave"), new(16, 1470, 430, 0.95f, 1, "sit_idle_1"),
        new(17, 1564, 444, 0.93f, 3),
        new(18, 1098, 291, 0.98f, 5, "cheer"), new(19, 1226, 291, -0.98f, 5, "wave"), new(20, 1458, 291, 0.98f, 5),
        new(21, 1610, 291, 0.98f, 5, "wave"),
        new(22, 1398, 291, 1, 5, "cheer"),
    ];

    public static readonly VisitorPlace[] OnStreet =
        [new(23, 1180, 1052, -1.24f, 1, "wave"), new(24, 1322, 1058, -1.2f, 1), new(25, 1640, 1056, 1.24f, 1, "cheer"),
            new(26, 930, 1050, 1.2f, 1, "wave")];

    /// <summary>Converts pixels of the picture to world units, whose origin is the middle of the picture's lower edge.</summary>
    public static Vector2 Place(float x, float y) => new((x - 960) / 100, (1080 - y) / 100);

    public static Sprite AddPiece(this Node node, string picture, float x, float y, int order)
    {
        var piece = node.Add(picture, Place(x, y));
        return piece.Add(new Sprite("ui/menu/" + picture, order));
    }
}
