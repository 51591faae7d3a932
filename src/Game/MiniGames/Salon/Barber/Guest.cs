using Game.MiniGames.Salon.Barber.Hair;

namespace Game.MiniGames.Salon.Barber;

/// <summary>The doll at the barber's. Things can be put on her head, and move with it.</summary>
sealed class Guest : ServedDoll
{
    const int Rests = 0, IsDyed = 1, IsBlown = 2;

    /// <summary>Glasses and hat, which are taken off for the game.</summary>
    static readonly int[] inTheWay = [(int)LookEntry.Glasses, (int)LookEntry.Hat];

    public PersonageGamesAnimationsController Moves { get; private set; } = null!;
    public ScenePartsInitializator Shadow { get; private set; } = null!;

    /// <param name="pose">The pose in which the doll sits.</param>
    /// <param name="chin">The place of the doll's chin in this pose.</param>
    public static Guest AddTo(Node root, Vector2 chin, float size, bool front = true, string pose = "chair_freeze")
    {
        var skin = root.AddDoll(BarberController.Visit.currentDollSkin, front: front, size: size);
        skin.Doll.Play(pose, mix: 0);
        skin.Node.WorldPosition += chin - skin.Doll.BoneToWorld("head");
        var guest = Serve<Guest>(skin, inTheWay);
        guest.Shadow = skin.Node.Add(new ScenePartsInitializator(skin.Doll));
        guest.Moves = skin.Node.Add(new PersonageGamesAnimationsController
        {
            freezeAnimations = [pose], idleAnimations = [pose],
            activeAnimations = ["chair_active", "chair_special"], specialAnimations = [pose, "chair_dyed", "chair_blown"],
        });
        return guest;
    }

    public void Rest() => Moves.PlaySpecialAnimations(Rests);

    public void FeelBrush() => Moves.PlaySpecialAnimations(IsDyed);

    public void FeelWind() => Moves.PlaySpecialAnimations(IsBlown);

    /// <summary>Converts a place in the world to pixels of the doll's art from the middle of her chin.</summary>
    public Vector2 ToHead(Vector2 world)
    {
        const float far = 100;
        var from = Doll.BoneToWorld("head");
        Vector2 x = Doll.BoneToWorld("head", new(far, 0)) - from, y = Doll.BoneToWorld("head", new(0, far)) - from;
        return new Vector2(Vector2.Dot(world - from, x) / x.LengthSquared(), Vector2.Dot(world - from, y) / y.LengthSquared()) * far;
    }

    /// <summary>Adds foam to all of the doll's hair, still to grow.</summary>
    /// <param name="spacing">The distance between two bubbles, in pixels of the doll's art.</param>
    /// <param name="size">The size of a bubble, in proportion to the doll.</param>
    public FoamController AddFoam(float spacing = 46, float size = 0.34f)
    {
        var node = On(default, "Foam");
        var places = HairShape.Places(Doll, spacing).Select(place => node.FromWorld(Doll.BoneToWorld("head", place)));
        var foam = FoamController.AddTo(node, places, BarberScene.Art["foam-0"], size * Doll.Node.Scale.Y, order: 10);
        var other = Picture.Load(BarberScene.Art["foam-1"]);
        for (var i = 0; i < foam.AllBubbles.Count; i += 2) foam.AllBubbles[i].Node.Require<Sprite>().Picture = other;
        foreach (var bubble in foam.AllBubbles) bubble.Node.Require<Sprite>().Tint = BarberController.Visit.FoamColor;
        return foam;
    }

    /// <summary>Gives the doll wet hair, which clings to the head, in its own colours.</summary>
    public void WearWetHair()
    {
        var dye = HairDye.Split(Skin.GetCurrentSkinByItemType(ItemType.Hair)).Dye ?? new(HairDye.Nearest(Doll)) { Density = 2 };
        Doll.Wear("hair", Hairstyles.Short.Contains(BarberController.Visit.hairOldIndex) ? "wet_1" : "wet_0");
        dye.Show(Doll);
        Shadow.Initialization();
    }

    /// <summary>Gives the doll her own hair back, dry.</summary>
    public void WearDryHair()
    {
        var hair = Skin.GetCurrentSkinByItemType(ItemType.Hair);
        if (HairDye.Split(hair).Dye == null) Doll.Repaint("hair", null); // only wet hair was painted
        Skin.Equip(hair, ItemType.Hair);
        Shadow.Initialization();
    }

    /// <summary>Whether the doll's hair was long before the barber cut it.</summary>
    public static bool HasLongHair => BarberController.Visit.IsLongHairs(BarberController.Visit.hairOldIndex);

    public void PutOnCape() => PutOnCape(BarberScene.Art["cape"]);

    /// <summary>Saves the doll with her new hair and her glasses. The hat stays off, because it would hide the work.</summary>
    public void SaveChanges(HairsData hair, HairDye dye)
    {
        Skin.Equip(dye.NameFor(hair.SkinName), ItemType.Hair);
        dye.Show(Doll); // paints the dye again, sharp enough for this scene
        Skin.HideSkin([(int)LookEntry.Glasses], hide: false);
        var skins = Skin.GetSkinVariant().Skins;
        for (var i = 0; i < skins.Length; i++) skins[i] = SkinNames.InView(skins[i], front: false);
        Skin.SaveSkin();
    }
}
