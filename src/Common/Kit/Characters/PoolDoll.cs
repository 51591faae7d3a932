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
            skin.Equip(SwimsuitOf(guest), ItemType.Dress);
            skin.Equip(SkinVariant.Nothing, ItemType.Shoes);
        }
        if (looksLeft) skin.Node.Scale = new(-size, size);
        skin.Doll.SortingOrder = order;
        return skin.Node.Add(new AvatarSkeletalStateController(skin.Doll));
    }

    public static SkinVariant LookOf(int guest) => guest == 0
        ? new(PlayerId, SaveManager.GetSkinVariant(PlayerId).Skins)
        : ReadyDolls.Look((PlayerId + guest * Apart) % ReadyDolls.Count);

    /// <summary>
    /// Returns a swimsuit that suits the guest. Nobody wears that of the child's doll, so that the child finds her at a glance, nor that of
    /// a guest with a smaller number, as long as there are enough.
    /// </summary>
    static string SwimsuitOf(int guest)
    {
        var own = MainGameController.Instance?.GetCurrentSwimsuitSkin() is { Length: > 0 } chosen ? chosen : Swimwear.All[0];
        return Swimwear.ForAll(Enumerable.Range(1, guest).Select(other => LookOf(other)[LookEntry.Dress]), taken: own).Last();
    }

    static int PlayerId => MainGameController.Instance?.currentDollSkin ?? 0;
}
