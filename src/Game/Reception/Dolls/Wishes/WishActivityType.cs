namespace Game.Reception.Dolls.Wishes;

/// <summary>The kinds of items that a doll can wish for. Nobody ever wishes for <see cref="NONE"/>.</summary>
public enum WishActivityType
{
    NONE = 0, READ = 1, DRINK = 2, HOT = 3, TV = 4, EAT = 5, TRAINER = 6, BONSAI_SOIL = 7, BONSAI_SPRAY = 8, BONSAI_WATERING = 9,
    COSMETICS_HAND_CREAM = 10, MASSAGE_MASK = 11, BUBBLE_GUN = 12, PERFUME_FROM_VALVE = 13, COSMETICS_POWDER = 14,
    COSMETICS_EYE_SHADOW = 15, COSMETICS_LIPSTICK = 17, COSMETICS_BLUSH = 18, COSMETICS_MIRROR = 19, ICE_CREAM = 20, POP_CORN = 21,
}
