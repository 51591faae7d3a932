using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna;

/// <summary>The doll that the child has brought, barefoot and in a bathrobe.</summary>
sealed class Avatar : Component
{
    const float Size = 0.95f;

    /// <summary>The places of the doll's lap and of the cloud beside her head, from her feet.</summary>
    static readonly Vector2 lap = new(0.2f, 3.4f), besideHead = new(2.65f, 5);

    public required Skeleton Doll { get; init; }
    public required SaunaAnimationSkeletalController SkeletalStateController { get; init; }
    public required EmojiCloud WishCloud { get; init; }

    /// <summary>The middle of the doll's face.</summary>
    public Vector2 Face => Doll.BoneToWorld("head", new(0, -80));

    /// <summary>The zone where the doll can be wiped.</summary>
    public InteractiveZone Zone { get; private set; } = null!;

    public static Avatar AddTo(Node root, Vector2 feet)
    {
        var skin = root.AddDoll(MainGameController.Instance?.currentDollSkin ?? 0, feet, size: Size);
        skin.Equip("outfit/bathrobe", ItemType.Dress);
        skin.Equip(SkinVariant.Nothing, ItemType.Shoes);
        skin.Doll.SortingOrder = Layers.Doll;
        var cloud = root.Add("Wish", feet + besideHead);
        cloud.Scale = new(1.5f);
        var avatar = skin.Node.Add(new Avatar
        {
            Doll = skin.Doll, SkeletalStateController = skin.Node.Add(new SaunaAnimationSkeletalController(skin.Doll)),
            WishCloud = cloud.Add(new EmojiCloud { SortingOrder = Layers.Cloud + 10 }),
        });
        avatar.Zone = InteractiveZone.AddTo(root, InteractiveType.Avatar, feet + lap, new(2.6f, 5.4f));
        return avatar;
    }
}
