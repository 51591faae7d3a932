using Game.Reception.Activities;
using Game.Reception.Activities.Places;

namespace Game.Reception.Dolls.Wishes;

/// <summary>Places that a doll never takes by itself: there the player begins a game.</summary>
public static class PersonageRaycastWishProvider
{
    static readonly HashSet<WishTakerType> exceptions =
    [
        WishTakerType.NONE, WishTakerType.BARBER, WishTakerType.MAKE_UP, WishTakerType.CREATE_DRESS, WishTakerType.NAILS,
        WishTakerType.FITTING,
        WishTakerType.CREATE_ACCESSORY, WishTakerType.GAME, WishTakerType.POOL, WishTakerType.SAUNA, WishTakerType.FOOT_BATH,
        WishTakerType.MASSAGE,
        WishTakerType.ROCK_GARDEN, WishTakerType.BONSAI_GROWING, WishTakerType.COSMETIC_CREATION, WishTakerType.PERFUME_CREATION,
        WishTakerType.MAKING_ICE_CREAM, WishTakerType.CARBONATED_DRINKS, WishTakerType.MAKING_COFFEE, WishTakerType.COOKING_POPCORN,
        WishTakerType.FASHION_SHOW,
    ];

    public static bool IsRaycastException(ActivityTaker taker) =>
        exceptions.Contains(taker.WishTakerType) || PlaceKinds.Find(taker.TakerType) is { IsEntry: true };
}
