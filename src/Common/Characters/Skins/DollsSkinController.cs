namespace Common.Characters.Skins;

/// <summary>
/// The look of one doll: loads it by the doll's number, shows it from either side, puts things on and off, and saves it. A doll that
/// is to face the other way has its node mirrored; its clothes need no pieces of their own for that.
/// </summary>
public sealed class DollsSkinController : Component
{
    const int ReadBack = (int)LookEntry.Masks + 1;

    /// <summary>The look's names, indexed by <see cref="LookEntry"/>.</summary>
    string[] skins = [.. SkinVariant.Default.Skins, SkinVariant.Nothing, SkinVariant.Nothing];
    List<string> shown = [];
    ISkinSetter? skinSetter;
    SkinVariant currentSkinVariant = new();

    public DollsSkinController() => this[LookEntry.Hair] = "3_4_hair/3_4_hair_11";

    /// <summary>The doll's number in the save file; -1 for one without a saved look.</summary>
    public int SkinIndex { get; set; } = -1;

    /// <summary>The swimsuit that the doll wears in the pool; it isn't part of the saved look.</summary>
    public string? SwimsuitSkin { get; set; }

    /// <summary>The view that the next change of the look will use. <see cref="Front"/> turns the doll at once.</summary>
    public bool IsFront { get; set; }

    public DollTypeBuy DollTypeBuy { get; private set; } = DollTypeBuy.Common;

    /// <summary>The doll's skeleton; by default the one on the same node.</summary>
    public Skeleton Doll { get => field ??= Node.Require<Skeleton>(); init; }

    /// <summary>The area of the face of a doll on a floor.</summary>
    public Box Face => Box.Around(Doll.BoneToWorld("head", new(0, -110)), new(0.8f, 0.7f));

    public ISkinSetter SkinSetter => skinSetter ??= AvatarSkinFactory.Create(Doll);

    string this[LookEntry entry] { get => skins[(int)entry]; set => skins[(int)entry] = value; }

    protected override void OnCopied(Component original)
    {
        skinSetter = null;
        SetCurrentSkin();
    }

    protected override void OnDestroy() => skinSetter?.ReleaseAllSkins();

    public void SetBuyDollType(DollTypeBuy type) => DollTypeBuy = type;

    public void SetSkinIndex(int id)
    {
        SkinIndex = id;
        Init();
    }

    /// <summary>Loads the saved look, or the default one, and shows it.</summary>
    public void Init()
    {
        if (SkinIndex != -1) Take(SaveManager.GetSkinVariant(SkinIndex).Skins);
        UpdateCharacterSkin();
    }

    /// <summary>Puts on a whole look and takes over its doll's number, without saving.</summary>
    public void Wear(SkinVariant look)
    {
        SkinIndex = look.ID;
        Take(look.Skins);
        UpdateCharacterSkin();
    }

    public void Front(bool isFront)
    {
        IsFront = isFront;
        UpdateCharacterSkin();
    }

    /// <summary>Puts one thing on, or "null" to take it off, without saving.</summary>
    public void Equip(string itemSkin, ItemType itemType)
    {
        if (itemType == ItemType.Decanter) this[LookEntry.DecanterJuice] = this[LookEntry.DecanterGlassJuice] = itemSkin;
        else if (Enum.IsDefined(itemType)) this[itemType.ToEntry()] = itemSkin;
        if (itemType == ItemType.Skin) this[LookEntry.Body] = SkinNames.BodyFor(itemSkin);
        UpdateCharacterSkin();
    }

    /// <summary>Takes a hat, earrings, glasses or a mask off until the look changes the next time.</summary>
    public void RemoveSkin(ItemType itemType)
    {
        if (itemType is ItemType.Hat or ItemType.Earring or ItemType.Glasses or ItemType.Masks)
            Doll.Wear(SkinNames.PartOf(itemType.ToEntry()), "");
    }

    public string GetCurrentSkinByItemType(ItemType itemType) => this[itemType == ItemType.Skin ? LookEntry.Body : itemType.ToEntry()];

    /// <summary>
    /// Takes things off for the time of a game. Giving them back only readies the record for <see cref="SaveSkin"/>: the doll shows them
    /// again when its look is loaded the next time.
    /// </summary>
    public void HideSkin(int[] skinIndex, bool hide)
    {
        var saved = SaveManager.GetSkinVariant(SkinIndex);
        foreach (var index in skinIndex) currentSkinVariant.Skins[index] = hide ? SkinVariant.Nothing : saved[(LookEntry)index];
        if (!hide) return;
        Take(currentSkinVariant.Skins);
        UpdateCharacterSkin();
    }

    /// <summary>Saves the look in a copy, so that what a game takes off later stays saved.</summary>
    public void SaveSkin() => SaveManager.SetSkinVariant(new(SkinIndex, [.. currentSkinVariant.Skins]));

    public SkinVariant GetSkinVariant() => currentSkinVariant;

    /// <summary>Returns the names of all that the doll wears, in a list that the caller may change.</summary>
    public List<string> GetSkinsList() => Utils.CopyList(shown);

    /// <summary>Reads the names of a saved look. Records of older versions are shorter; entries that they lack stay as they are.</summary>
    void Take(string[] names)
    {
        for (var i = 0; i < Math.Min(names.Length, ReadBack); i++) skins[i] = names[i] ?? SkinVariant.Nothing;
    }

    void UpdateCharacterSkin()
    {
        for (var i = 0; i < skins.Length; i++) skins[i] = SkinNames.InView(skins[i], IsFront);
        SetCurrentSkin();
        shown =
        [
            .. Worn(LookEntry.Hat, LookEntry.Glasses, LookEntry.Beads, LookEntry.Masks), SkinNames.Base,
            this[LookEntry.Body], this[LookEntry.Dress], this[LookEntry.Mouth], this[LookEntry.Hair], this[LookEntry.Iris],
            this[LookEntry.Shoes], this[LookEntry.Brows], this[LookEntry.Head], .. Worn(LookEntry.Earrings),
        ];
        Doll.View = IsFront ? "front" : "3_4";
        SkinSetter.ReleaseAllSkins();
        foreach (var skin in shown) SkinSetter.SetSkin(skin);
        SkinSetter.ApplySkin();
        NailPolish.Show(Doll, SkinIndex);
    }

    IEnumerable<string> Worn(params LookEntry[] entries) => entries.Select(entry => this[entry]).Where(skin => skin != SkinVariant.Nothing);

    void SetCurrentSkin() => currentSkinVariant = new(SkinIndex, [.. skins]);
}
