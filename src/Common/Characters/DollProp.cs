namespace Common.Characters;

/// <summary>A thing that dolls hold or have on them. Its picture has the place of the grip in the middle.</summary>
/// <param name="Slots">The skeleton's slots that show the picture.</param>
/// <param name="Name">The picture's name among the doll's props; "*" stands for the number of the variant.</param>
sealed record DollProp(string[] Slots, string Name, int Variants = 1)
{
    static readonly string[] near = ["prop_near"], far = ["prop_far"], both = ["prop_near", "prop_far"];

    static readonly Dictionary<ActivityType, DollProp> things = new()
    {
        [ActivityType.BOTTLE] = new(far, "drink-bottle-*", 3),
        [ActivityType.CUP_COFFE] = new(far, "cup-*", 3),
        [ActivityType.CUP_TEA] = new(far, "cup-*", 3),
        [ActivityType.MAGAZINE] = new(near, "magazine-*", 3),
        [ActivityType.FAN] = new(near, "fan"),
        [ActivityType.REMOTE_TV] = new(near, "remote"),
        [ActivityType.COOKIE] = new(near, "snack-*", 2),
        [ActivityType.DECANTER] = new(near, "decanter-*", 4),
        [ActivityType.DRINK_GLASS] = new(near, "drink-glass-*", 3),
        [ActivityType.DRINK_BOTTLE] = new(near, "drink-bottle-*", 3),
        [ActivityType.WEIGHT] = new(near, "weight"),
        [ActivityType.DRINK_PACKS] = new(near, "drink-packs-*", 4),
        [ActivityType.DRINK_SODA] = new(far, "drink-soda-*", 4),
        [ActivityType.DRINK_FRESH] = new(near, "drink-fresh-*", 4),
        [ActivityType.DUMBBELL] = new(both, "dumbbell-*", 3),
        [ActivityType.HAND_CREAM] = new(near, "hand-cream"),
        [ActivityType.COSMETIC_HAND_CREAM] = new(near, "hand-cream"),
        [ActivityType.PERFUME] = new(near, "atomizer-*", 3),
        [ActivityType.PERFUME_FLASK] = new(near, "perfume-*", 6) { Inside = "perfume-liquid-*" },
        [ActivityType.EATING_ICE_CREAM] = new(near, "ice-cream-*", 3),
        [ActivityType.EATING_POP_CORN] = new(near, "pop-corn-*", 3),
        [ActivityType.SHAVED_ICE_EATING] = new(near, "shaved-ice-*", 3),
        [ActivityType.BUBBLE_GUN] = new(near, "bubble-gun"),
        [ActivityType.WATERING_CAN] = new(near, "watering-can"),
        [ActivityType.BONSAI_SPRAY] = new(near, "spray-*", 2),
        [ActivityType.SOIL_PACK] = new(far, "soil"),
        [ActivityType.COSMETIC_POWDER] = new(near, "powder"),
        [ActivityType.COSMETIC_EYE_SHADOW] = new(near, "eye-shadow"),
        [ActivityType.COSMETIC_LIPSTICK] = new(near, "lipstick"),
        [ActivityType.COSMETIC_BLUSH] = new(near, "blush"),
        [ActivityType.COSMETIC_MIRROR] = new(near, "mirror"),
        [ActivityType.MASSAGE_MASK] = new(["mask"], "massage-mask"),
    };

    /// <summary>Places whose machine stands on the floor and stays in sight, such as bicycles, steppers and massage chairs.</summary>
    static readonly Dictionary<TakerType, DollProp> places = new()
    {
        [TakerType.SELFIE] = new(far, "phone"),
        [TakerType.FOAM_ZONE] = new(["hat"], "foam"),
    };

    /// <summary>The picture of the contents that show through the prop and can be coloured.</summary>
    public string Inside { get; init; } = "";

    public static DollProp? For(ActivityType activity) => things.GetValueOrDefault(activity);

    public static DollProp? For(TakerType place) => places.GetValueOrDefault(place);

    /// <summary>The picture for an item's number, counted from 0; numbers beyond the last variant start again at the first.</summary>
    public Picture PictureOf(int index) => Load(Name, index);

    public Picture? PictureInside(int index) => Inside == "" ? null : Load(Inside, index);

    Picture Load(string name, int index) =>
        Picture.Load("doll/props/" + name.Replace("*", ((index % Variants + Variants) % Variants + 1).ToString()));
}
