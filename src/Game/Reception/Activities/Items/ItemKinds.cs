/*
 * Maps values of ActivityType to ItemKind records: the wish a thing meets, what a doll does with
 * it, and how it looks and sounds in the player's hand. Helpers such as Drink, Snack, Beauty and
 * Gardening build entries from the values that differ, and some entries adjust the result using
 * "with". The table is built once, so things of the same type share one record. Find is the way
 * in: PersonageActivitiesSatesController turns the Use it finds into a state, and PersonageTaker
 * refuses things without a Use.
 */
using Game.Reception.Dolls.Wishes;
using Game.Reception.Roof.Items;
using Game.Reception.Workshops.Bonsai;

namespace Game.Reception.Activities.Items;

/// <summary>The table of everything that can be dragged on the floors. A new thing is a new entry.</summary>
public static class ItemKinds
{
    /// <summary>
    /// Sound and animation are chosen separately: DRINK_BOTTLE plays Cup with the Sipping
    /// animations, and DRINK_SODA plays Straw with those of Left.
    /// </summary>
    const string Cup = "sfx_drinking_from_a_cup", Straw = "sfx_drinking_drink";

    /// <summary>
    /// Has to stand above the table: static fields are initialised from top to bottom, and the
    /// table reads sound names from this one while it is built. Further down it would still be null
    /// then, and the class would fail to load.
    /// </summary>
    static readonly Floor4SoundData workshops = Floor4SoundData.Sounds;

    /// <summary>
    /// Burst 0 with Rate 14 makes a steady trail instead of one puff. BRUSH and VACUUM_CLEANER
    /// share it, so a change here shows on both; Effects.Puff itself stays as it is, because "with"
    /// makes a copy.
    /// </summary>
    static readonly ParticleEffect dust =
        Effects.Puff with { Burst = 0, Rate = 14, Loops = true, Size = (0.15f, 0.35f), Area = new(0.5f, 0.1f), StaysBehind = true };
    /// <summary>
    /// The trace of DRYER, which sets no WorksOn and so blows over anything, unlike SHAMPOO, whose
    /// bubbles need somebody below.
    /// </summary>
    static readonly ParticleEffect breeze = Effects.Steam with
    {
        Rate = 12,
        StartsFull = false,
        Life = (0.4f, 0.8f),
        Speed = (1.5f, 2.5f),
        Direction = 180,
        Size = (0.2f, 0.5f),
        StaysBehind = true,
    };
    /// <summary>
    /// Beauty has no parameter for a trace, so the PERFUME entry adds this one to the finished
    /// record.
    /// </summary>
    static readonly ParticleEffect scent =
        Effects.Sparkles with { Rate = 12, StartsFull = false, Area = new(0.6f), Size = (0.3f, 0.6f), StaysBehind = true };

    /// <summary>
    /// The order matters, as eatingFood is a copy of eatingCake and keeps its 2.8 seconds, its
    /// sound and the delay of 0.9. Cake leaves Prop null, for which UseItemState puts the thing
    /// itself in the doll's hand. Food sets NONE, which isn't null and so replaces the thing's own
    /// type.
    /// </summary>
    static readonly ItemUse
        eatingCake = new(2.8f, a => a.cakeEatingStand, a => a.cakeEatingSit) { Sound = "sfx_eat_cookies", SoundDelay = 0.9f },
        eatingFood = eatingCake with
        {
            Standing = a => a.drinkStandLfHandAnimations,
            Seated = a => a.drinkSitLfHandAnimations,
            Prop = ActivityType.NONE,
        };

    /// <summary>
    /// A second entry for the same key would silently replace the first, as the indexer doesn't
    /// throw on duplicates. Piece.Thing relies on an entry for the type it is given, and fails on a
    /// missing one when it creates the thing. Without a Use, a doll gets the lowest drop priority
    /// for the thing and can't use it. Where a Use has Play, as for BUBBLE_GUN, that state runs
    /// instead of UseItemState, so its 0 seconds don't cut anything short.
    /// </summary>
    static readonly Dictionary<ActivityType, ItemKind> kinds = new()
    {
        // Drinks
        [ActivityType.BOTTLE] = Drink(Left, Cup, 0.5f),
        [ActivityType.CUP_COFFE] = Drink(Left, Cup, 0.5f),
        [ActivityType.CUP_TEA] = Drink(Left, Cup, 0.5f),
        [ActivityType.DRINK_BOTTLE] = Drink(Sipping, Cup),
        [ActivityType.DRINK_GLASS] = Drink(Sipping, Straw, 0.5f),
        [ActivityType.DRINK_PACKS] = Drink(Sipping, Straw),
        [ActivityType.DRINK_SODA] = Drink(Left, Straw, 0.5f),
        [ActivityType.DRINK_FRESH] = Drink(Right, Straw),
        [ActivityType.DECANTER] = new(WishActivityType.DRINK,
            new(3, a => a.drinkFromDecanterStayAnimations, a => a.drinkFromDecanterSitAnimations) { Sound = "SFX_drinking_juce" }),

        // Food
        [ActivityType.COOKIE] = new(WishActivityType.EAT, eatingCake) { PickUpSound = "sfx_drag_cookies" },
        [ActivityType.FOOD] = new(WishActivityType.EAT, eatingFood)
        {
            StaysInSight = true, Held = (new(0.1f, -0.3f), 0), HeldScale = 0.6f
        },
        [ActivityType.EATING_ICE_CREAM] = Snack(WishActivityType.ICE_CREAM, 3.6f, "cream", "lick_ice"),
        [ActivityType.EATING_POP_CORN] = Snack(WishActivityType.POP_CORN, 5.6f, "crunch", "munch_corn"),
        [ActivityType.SHAVED_ICE_EATING] = Snack(WishActivityType.ICE_CREAM, 2.8f, "ice-cubes", "slurp_ice"),

        // Pastimes
        [ActivityType.BUBBLE_GUN] = new(WishActivityType.BUBBLE_GUN,
            new(0, _ => ["bubbles"]) { Play = doll => new BubblePistolActivityState(doll) }),
        [ActivityType.MAGAZINE] = new(WishActivityType.READ, new(4, a => a.magazineStandAnimations, a => a.magazineSitAnimations)),
        [ActivityType.FAN] = new(WishActivityType.HOT, new(4, a => a.fanStandAnimations, a => a.fanSitAnimations)),
        [ActivityType.REMOTE_TV] = new(WishActivityType.TV, new(4, a => a.remoteTVStandAnimations)),
        [ActivityType.TV] = new(WishActivityType.TV,
            new(4, a => a.posingAnimation, a => a.idleAnimationsSits) { Prop = ActivityType.NONE }),
        [ActivityType.WIND] = new(WishActivityType.HOT,
            new(4, a => a.posingAnimation, a => a.idleAnimationsSits) { Prop = ActivityType.NONE }),
        [ActivityType.DUMBBELL] = new(WishActivityType.TRAINER, new(4, a => a.dumbbellAnimations)),
        [ActivityType.WEIGHT] = new(WishActivityType.TRAINER, new(4, a => a.weightAnimations)),

        // Things that dolls hold while they do something else
        [ActivityType.BACKGROUND_ITEM] = Carried,
        [ActivityType.ASSENTIAL_OIL] = Carried,
        [ActivityType.SAUNA_SPOON] = Carried with { Held = (default, 123) },

        // Cosmetics
        [ActivityType.POWDER] = Beauty(3.4f, "powder", "powder", ActivityType.COSMETIC_POWDER),
        [ActivityType.PERFUME] = Beauty(3.8f, "perfume", "mist") with { Trace = scent },
        [ActivityType.CREMA] = Beauty(5, "cream", "cream", ActivityType.HAND_CREAM),
        [ActivityType.PERFUME_FLASK] = Beauty(3.83f, "perfume", workshops.SmellPerfumeSound.Name,
            wish: WishActivityType.PERFUME_FROM_VALVE),
        [ActivityType.MASSAGE_MASK] = new(WishActivityType.MASSAGE_MASK,
            new(4, _ => ["relax"], a => a.idleAnimationsSitsOnSofa) { TakesOff = ItemType.Glasses }),
        [ActivityType.COSMETIC_POWDER] = Beauty(3.4f, "powder", workshops.PowderUseSound.Name, wish: WishActivityType.COSMETICS_POWDER),
        [ActivityType.COSMETIC_EYE_SHADOW] = Beauty(5.5f, "eyeshadow", workshops.EyeShadowUseSound.Name,
            wish: WishActivityType.COSMETICS_EYE_SHADOW, takesOff: ItemType.Glasses),
        [ActivityType.COSMETIC_HAND_CREAM] = Beauty(5, "cream", workshops.CreamUseSound.Name, wish: WishActivityType.COSMETICS_HAND_CREAM),
        [ActivityType.COSMETIC_LIPSTICK] = Beauty(3.3f, "lipstick", workshops.LipstickUseSound.Name,
            wish: WishActivityType.COSMETICS_LIPSTICK),
        [ActivityType.COSMETIC_BLUSH] = Beauty(4.15f, "blush", workshops.BlushUseSound.Name, wish: WishActivityType.COSMETICS_BLUSH),
        [ActivityType.COSMETIC_MIRROR] = Beauty(3.6f, "mirror", "", wish: WishActivityType.COSMETICS_MIRROR),

        // Tools for drawing
        [ActivityType.CHALK] = new() { IsOnlyForPlayer = true, CarriedTilt = -42 },
        [ActivityType.LIPSTICK] = new() { IsOnlyForPlayer = true },

        // Tools for the little tree
        [ActivityType.WATERING_CAN] = Gardening(WishActivityType.BONSAI_WATERING, "water_plants"),
        [ActivityType.BONSAI_SPRAY] = Gardening(WishActivityType.BONSAI_SPRAY, "spray"),
        [ActivityType.SOIL_PACK] = Gardening(WishActivityType.BONSAI_SOIL, "pour_soil"),

        // Things for baths, bins and masters
        [ActivityType.BUBBLES] = new() { GivenSound = "sfx_water_splash" },
        [ActivityType.GARBAGE] = new() { GivenSound = "drop" },
        [ActivityType.TOWEL] = Tool with { CarriedPicture = "floor1/towel-unfolded", CarriedSound = "rustling", WorksOn = IsSomebody },
        [ActivityType.BRUSH] = new()
        {
            IsOnlyForPlayer = true, Trace = dust, CarriedTilt = -115, Rubs = true,
            WorksOn = below => below.Owner<WorkSurface>() != null
        },
        [ActivityType.VACUUM_CLEANER] = new() { Trace = dust, CarriedSound = "machine-hum" },
        [ActivityType.DRYER] = Tool with { Trace = breeze, CarriedSound = "sfx_dryer" },
        [ActivityType.SHAMPOO] = Tool with
        {
            Trace = Effects.Bubbles with { StartsFull = false, Area = new(0.3f, 0.1f), Size = (0.15f, 0.4f), StaysBehind = true },
            CarriedSound = "bubbles",
            WorksOn = IsSomebody,
        },
        [ActivityType.COLOR_BOTTLE] = Tool,
        [ActivityType.HAIRBRUSH] = Tool,
        [ActivityType.SCISSORS] = Tool,
        [ActivityType.CURLING_IRON] = Tool,
        [ActivityType.GLASSES] = Tool,
        [ActivityType.TWISTED] = Tool,
        [ActivityType.METER] = Tool,
    };

    /// <summary>
    /// For WorksOn: false over a collider without an ActivityTaker, since null matches neither
    /// type, and over takers such as furniture.
    /// </summary>
    static bool IsSomebody(Collider below) => below.Owner<ActivityTaker>()?.TakerType is TakerType.PERSONAGE or TakerType.MASTER;

    /// <summary>
    /// Has no Use, so a doll never takes it as a gift. Entries extend it using "with", which leaves
    /// IsWelcome set.
    /// </summary>
    static ItemKind Tool => new() { IsWelcome = true };

    /// <summary>
    /// IsCarried leads to CarryItemState instead of UseItemState, and makes PersonageTaker put the
    /// thing at backgroundItemActivityPosition instead of in the hand, which stays free for
    /// something else.
    /// </summary>
    static ItemKind Carried =>
        new(Use: new(3, a => a.stayWithBaseItemAnimations, a => a.sitWithBaseItemAnimations) { IsCarried = true }) { StaysInSight = true };

    /// <summary>The ways of drinking: from a cup in the left hand, from a beaker in the right one, or through a straw.</summary>
    static DrinkingWay Left => new(a => a.drinkStandLfHandAnimations, a => a.drinkSitLfHandAnimations);
    /// <summary>
    /// Only DRINK_FRESH is held this way.
    /// </summary>
    static DrinkingWay Right => new(a => a.drinkStandRtHandAnimations, a => a.drinkSitRtHandAnimations);
    static DrinkingWay Sipping => new(a => a.drinkDrinksStandAnimations, a => a.drinkDrinksSitAnimations);

    /// <summary>
    /// Holds functions instead of names, because the animations are looked up in the
    /// PersonageAnimations of the doll that drinks. Both are required, so a seated doll needn't get
    /// up for a Drink.
    /// </summary>
    sealed record DrinkingWay(Func<PersonageAnimations, string[]> Stand, Func<PersonageAnimations, string[]> Sit);

    /// <summary>
    /// Each such drink takes 4 seconds, the delay of the sound included: with 0.5, it is heard for
    /// about 3.5. DECANTER takes 3 and is therefore written out in the table.
    /// </summary>
    static ItemKind Drink(DrinkingWay how, string sound, float soundDelay = 0) =>
        new(WishActivityType.DRINK, new(4, how.Stand, how.Sit) { Sound = sound, SoundDelay = soundDelay });

    /// <summary>
    /// The seated animation is found by name: "lick_ice" needs a "lick_ice_sit" beside it. The
    /// names ignore the doll's own PersonageAnimations, so dolls need animations under exactly
    /// these names.
    /// </summary>
    static ItemKind Snack(WishActivityType wish, float seconds, string sound, string animation) =>
        new(wish, new(seconds, _ => [animation], _ => [animation + "_sit"]) { Sound = sound, SoundDelay = 0.7f });

    /// <summary>
    /// Needs a "_sit" animation too, as Snack does. Without a prop, the doll holds the thing
    /// itself; POWDER passes COSMETIC_POWDER and so shows that one instead. Without a wish, the
    /// doll still uses the thing, but no wish is named for it.
    /// </summary>
    static ItemKind Beauty(float seconds, string animation, string sound, ActivityType? prop = null,
        WishActivityType wish = WishActivityType.NONE, ItemType? takesOff = null) =>
        new(wish, new(seconds, _ => [animation], _ => [animation + "_sit"]) { Prop = prop, TakesOff = takesOff, Sound = sound });

    /// <summary>A tool for the little tree, which dolls use only near it.</summary>
    static ItemKind Gardening(WishActivityType wish, string animation) => new(wish, new(0, _ => [animation])
    {
        IsRefusedAt = feet => !Floor4GameplayIndents.IsPositionNearBonsaiCabinet(feet), Area = Floor4GameplayIndents.BonsaiTree,
        Play = doll => new BonsaiItemActivityState(doll, animation),
    });

    /// <summary>The data of a kind; null for things that can't be dragged.</summary>
    public static ItemKind? Find(ActivityType type) => kinds.GetValueOrDefault(type);
}
