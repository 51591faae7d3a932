using Game.Reception.Activities;
using Game.Reception.Activities.Places;

namespace Game.Reception.Dolls.Wishes;

/// <summary>Lists the places that a doll never takes by itself, because the player begins a game there.</summary>
public static class PersonageRaycastWishProvider
{
    public static bool IsRaycastException(ActivityTaker taker) =>
        taker.WishTakerType is WishTakerType.NONE or WishTakerType.GAME or WishTakerType.POOL or WishTakerType.FOOT_BATH
        || GameRecords.Find(taker.WishTakerType) != null || PlaceKinds.Find(taker.TakerType) is { IsEntry: true };
}
