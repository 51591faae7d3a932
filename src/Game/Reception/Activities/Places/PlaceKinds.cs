/*
 * Maps each type of place to the data that steer a doll's stay there. OnPlaceState, EntryState and
 * LeavePlaceState read these data for posture, animation, sounds and leaving, and kinds that need
 * more carry factories for states of their own. Most entries start from Stand, Sport or Entry and
 * change single values using with, which copies the record and leaves the template as it was.
 */
using Game.Reception.Pool.Water;
using Game.Reception.Roof.Places;
using Game.Reception.Workshops.Rocks;

namespace Game.Reception.Activities.Places;

/// <summary>The table of all kinds of places for dolls. A new place is a new entry.</summary>
public static class PlaceKinds
{
    /// <summary>Where the head of a doll that lies is, from the middle of its place.</summary>
    const float Pillow = -0.85f;

    /// <summary>
    /// An entry written twice for one type would silently replace the first, as index initialisers
    /// don't throw on duplicates. The table is shared by all dolls, so Play and Break hold
    /// functions that make a new state for each doll, not states. As an example, SELFIE takes
    /// Stand, adds a prop, fills the wish in 1 second instead of the default 4, and plays
    /// sfx_camera when the animation reports make_selfie.
    /// </summary>
    static readonly Dictionary<TakerType, PlaceKind> kinds = new()
    {
        // Seats
        [TakerType.CHAIR] = new(Posture.Sits, Leaving.GetsUp),
        [TakerType.ARMCHAIR] = new(Posture.Sits, Leaving.GetsUp),
        [TakerType.SOFT_CHAIR] = new(Posture.SitsDeep, Leaving.GetsUp),
        [TakerType.DRYER_CHAIR] = new(Posture.Sits, Leaving.GetsUp),
        [TakerType.BATH_CHAIR] = new(Posture.Sits, Leaving.GetsUp) { TakesShoesOff = true },
        [TakerType.BATH] = new(Posture.Sits, Leaving.GetsUp) { TakesShoesOff = true, Sound = "sfx_water_splash" },
        [TakerType.CHAISE_LOUNGE] = new(Posture.SitsDeep, Leaving.GetsUp) { HeadX = Pillow },

        // Sports
        [TakerType.BIKE] = new(Posture.Sits, Leaving.GetsUp) { Animation = a => a.bikeAnimations, HasProp = true },
        [TakerType.STEP] = Sport(a => a.stepAnimations) with { HasProp = true },
        [TakerType.TRAMPOLINE] = Sport(a => a.trampolineAnimations),
        [TakerType.TREADMILL] = Sport(a => a.treadmillAnimations),
        [TakerType.LADDER_GYM] = Sport(a => a.ladderAnimations),
        [TakerType.YOGA_STAND] = Sport(a => a.yogaAnimations) with { Pause = 2.5f },

        // Rest and play
        [TakerType.SOLARIUM] = Stand,
        [TakerType.MASSAGE_COUCH] = new(Posture.SitsDeep, Leaving.GetsUp) { HeadX = Pillow, IsQuiet = true, Sound = "" },
        [TakerType.RECORD_PLAYER] = Stand with { IsQuiet = true },
        [TakerType.FOAM_ZONE] = Stand with { HasProp = true, IsQuiet = true },
        [TakerType.SELFIE] = Stand with { HasProp = true, WishSeconds = 1, Heard = ("make_selfie", "sfx_camera") },
        [TakerType.ROOF_PODIUM_WALK] =
            Stand with { Leaving = Leaving.WalksOn, KeepsGuests = true, Play = doll => new RoofPodiumWalkTakerState(doll) },
        [TakerType.DOORS] = Stand with { Animation = a => [a.funAnimations[3]], Stay = 4 },

        // Cabinets
        [TakerType.ENTRY_CHAIR] = Entry(Posture.Sits),
        [TakerType.WASH_CHAIR] = Entry(Posture.SitsDeep),
        [TakerType.COSMETIC_CHAIR] = Entry(Posture.Sits),
        [TakerType.MASSAGE_CHAIR] = Entry(Posture.SitsDeep) with { Leaving = Leaving.StepsOff, PlayDelay = 5 },
        [TakerType.ENTRY_STAND] = Entry(Posture.Stands),
        [TakerType.PERFUME_TABLE] = Entry(Posture.Stands),
        [TakerType.BONSAI_TABLE] = Entry(Posture.Stands),
        [TakerType.ROCK_GARDEN] = Entry(Posture.Stands),
        [TakerType.CART_ON_ROOF] = Entry(Posture.Stands),
        [TakerType.FASHION_PODIUM_ON_ROOF] = Entry(Posture.Stands),

        [TakerType.ROCK_JUMPING] = Stand with { Leaving = Leaving.WalksOn, Play = doll => new RockJumpActivityTakerState(doll) },
        [TakerType.POOL] = Stand with
        {
            KeepsGuests = true,
            Delights = true,
            Play = doll => new PoolState(doll),
            Break = doll => new LeavePoolState(doll),
        },
        [TakerType.ELEVATOR] =
            Stand with { KeepsGuests = true, Play = doll => new ElevatorState(doll), Break = doll => new LeaveElevatorState(doll) },
    };

    /// <summary>
    /// Computed on each call rather than stored: a static field down here would still be null while
    /// the table above is being built. The empty sound replaces the record's default, the sofa,
    /// which would not suit a standing doll.
    /// </summary>
    static PlaceKind Stand => new(Posture.Stands, Leaving.StepsOff) { Sound = "" };

    /// <summary>
    /// Inherits silence and StepsOff from Stand. Pause stays 0 unless the entry sets it, as
    /// YOGA_STAND does with 2.5, so the animation is set without delay.
    /// </summary>
    static PlaceKind Sport(Func<PersonageAnimations, string[]> animation) => Stand with { Animation = animation };

    /// <summary>
    /// WalksOn means that LeavePlaceState only resets the parent, with no getting up. MASSAGE_CHAIR
    /// overrides this with StepsOff and so ends in GoEndStand, although its doll sits deep.
    /// </summary>
    static PlaceKind Entry(Posture posture) =>
        new(posture, Leaving.WalksOn) { IsEntry = true, Delights = true, Sound = posture == Posture.Stands ? "" : "sfx_sit_on_the_sofa" };

    /// <summary>The data of a kind; null for places that take no dolls.</summary>
    public static PlaceKind? Find(TakerType type) => kinds.GetValueOrDefault(type);
}
