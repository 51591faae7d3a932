namespace Game.Reception.Salon;

/// <summary>Something that a master does with a thing, now and then.</summary>
/// <param name="Skin">What the master holds or wears meanwhile.</param>
/// <param name="Fun">The number of the movement.</param>
public sealed record MasterRoutine(ActivityType Item, string Skin, int Fun);

/// <summary>Who a master is, and what belongs to the trade.</summary>
public sealed record MasterRole(CabinetType Cabinet, string Outfit)
{
    public static readonly MasterRole[] All =
    [
        new(CabinetType.BARBER, "master_barber")
        {
            Work = new(426, 885), Entry = 300, Wish = WishTakerType.BARBER,
            Look = [("tone", "white"), ("hair", "hair_21"), ("shoes", "shoes_2"), ("mouth", "mouth_basic")],
            Fun =
            [
                "barber_open_tap", "barber_close_tap", "barber_wash", "barber_shower", "barber_towel", "barber_towel_off", "wave",
                "barber_shampoo", "barber_brush", "barber_snip", "barber_dry", "barber_curl",
            ],
            Hello = 6,
            Routines =
            [
                new(ActivityType.SHAMPOO, "bottle_shampoo", 7), new(ActivityType.DRYER, "hair_dryer", 10),
                new(ActivityType.HAIRBRUSH, "hairbrush", 8),
                new(ActivityType.SCISSORS, "scissors", 9), new(ActivityType.CURLING_IRON, "curlingHair", 11),
            ],
        },
        new(CabinetType.NAILS, "master_nails")
        {
            Work = new(570, 820), Entry = 370, Wish = WishTakerType.NAILS,
            Look = [("tone", "brown"), ("hair", "hair_26"), ("shoes", "shoes_1"), ("mouth", "mouth_0")],
            Fun = ["wave", "nails_vacuum", "nails_glasses"],
            Routines = [new(ActivityType.VACUUM_CLEANER, "", 1), new(ActivityType.GLASSES, "glasses", 2)],
        },
        new(CabinetType.MAKE_UP, "master_makeup")
        {
            Work = new(620, 860), Entry = 420, Wish = WishTakerType.MAKE_UP,
            Look = [("tone", "middle"), ("hair", "hair_12"), ("shoes", "shoes_11"), ("mouth", "mouth_2")],
            Fun = ["wave", "cream", "powder", "perfume"],
            Routines = [new(ActivityType.CREMA, "handCream", 1), new(ActivityType.POWDER, "powder", 2),
                new(ActivityType.PERFUME, "perfume", 3)],
        },
        new(CabinetType.FITTING, "master_fitting")
        {
            Work = new(770, 945), Entry = 540, Talk = 470, Wish = WishTakerType.FITTING,
            Look = [("tone", "dark"), ("hair", "hair_8"), ("shoes", "shoes_7"), ("glasses", "glasses_3")],
            Fun = ["wave", "tailor_thread", "tailor_cut", "tailor_measure"],
            Routines = [new(ActivityType.TWISTED, "twisted", 1), new(ActivityType.SCISSORS, "textile", 2),
                new(ActivityType.METER, "meter", 3)],
        },
        new(CabinetType.CREATE_CLOTH, "master_clothes")
        {
            Work = new(420, 770), Entry = 270, Talk = 160, Wish = WishTakerType.CREATE_DRESS,
            Look = [("tone", "light"), ("hair", "hair_5"), ("shoes", "shoes_4")],
            Fun = ["wave", "tailor_thread", "tailor_cut", "tailor_measure"],
            Routines = [new(ActivityType.TWISTED, "twisted", 1), new(ActivityType.SCISSORS, "textile", 2),
                new(ActivityType.METER, "meter", 3)],
        },
        new(CabinetType.CREATE_ACCESSORY, "master_accessories")
        {
            Work = new(450, 870), Entry = 250, Wish = WishTakerType.CREATE_ACCESSORY,
            Look = [("tone", "brown"), ("hair", "hair_18"), ("shoes", "shoes_10"), ("earrings", "earrings_1"), ("mouth", "mouth_1")],
            Fun = ["wave", "cake", "jug"],
            Routines = [new(ActivityType.COOKIE, "cake", 1), new(ActivityType.DECANTER, "decanter", 2)],
        },
    ];

    /// <summary>Parts of the doll and what is worn there; "tone" is the colour of the skin.</summary>
    public (string Part, string Name)[] Look { get; init; } = [];

    /// <summary>The animations of the special movements, in the order of their numbers.</summary>
    public string[] Fun { get; init; } = [];

    public int Hello { get; init; }

    /// <summary>The wish that dolls have for this cabinet.</summary>
    public WishTakerType Wish { get; init; }

    public MasterRoutine[] Routines { get; init; } = [];

    /// <summary>Where the master stands at work, in pixels of the room.</summary>
    public Vector2 Work { get; init; }

    /// <summary>The client's distance from the left edge of the room, in pixels.</summary>
    public float Entry { get; init; }

    /// <summary>
    /// Where a doll that comes back stands and talks with the master, who is to the right of it; in pixels from the room's left edge.
    /// </summary>
    public float Talk { get; init; } = 390;

    public static MasterRole Of(CabinetType cabinet) => Array.Find(All, role => role.Cabinet == cabinet)
        ?? throw new ArgumentException($"{cabinet} has no master.");

    internal void Dress(Skeleton doll)
    {
        doll.Wear("outfit", Outfit);
        foreach (var (part, name) in Look)
        {
            if (part == "tone") doll.WearTone(name);
            else doll.Wear(part, name);
        }
    }
}
