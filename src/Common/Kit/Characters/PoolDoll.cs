namespace Common.Kit.Characters;

/// <summary>Adds dolls in swimsuits: the one that the child has brought, and others to play with.</summary>
public static class PoolDoll
{
    /// <summary>
    /// The height from the feet to the water's surface, in units of the doll's art: for a doll that stands, and for one that swims.
    /// </summary>
    public const float Standing = 3.3f, Swimming = 1.96f;

    const int Apart = 7;

    /// <param name="guest">0 for the child's own doll; each other number is another guest.</param>
    public static AvatarSkeletalStateController AddTo(Node parent, Vector2 feet, float size, int order, int guest = 0,
        bool looksLeft = false)
    {
        var skin = guest == 0 ? parent.AddDoll(PlayerId, feet, size: size) : parent.AddDoll(LookOf(guest), feet, size: size);
        if (guest == 0) skin.Node.Add<PlayerSwimsuitSetter>();
        else
        {
            skin.Equip(SwimsuitOf(skin, guest), ItemType.Dress);
            skin.Equip(SkinVariant.Nothing, ItemType.Shoes);
        }
        if (looksLeft) skin.Node.Scale = new(-size, size);
        skin.Doll.SortingOrder = order;
        return skin.Node.Add(new AvatarSkeletalStateController(skin.Doll));
    }

    public static SkinVariant LookOf(int guest) => guest == 0
        ? new(PlayerId, SaveManager.GetSkinVariant(PlayerId).Skins)
        : ReadyDolls.Look((PlayerId + guest * Apart) % ReadyDolls.Count);

    /// <summary>Guests don't wear what the child's doll wears, so that the child finds its own doll at a glance.</summary>
    static string SwimsuitOf(DollsSkinController doll, int guest)
    {
        var own = MainGameController.Instance?.GetCurrentSwimsuitSkin();
        string[] others = [.. Swimwear.Fitting(doll.GetCurrentSkinByItemType(ItemType.Dress)).Where(swimsuit => swimsuit != own)];
        return others[guest % others.Length];
    }

    static int PlayerId => MainGameController.Instance?.currentDollSkin ?? 0;
}
