namespace Common.Characters.Skins;

/// <summary>
/// The look of one doll: loads it by the doll's number, shows it from either side, puts things on and off, and saves it. A doll that
/// is to face the other way has its node mirrored; its clothes need no pieces of their own for that.
/// </summary>
public sealed class DollsSkinController : Component
{
    const int ReadBack = (int)LookEntry.Masks + 1;

    /// <summary>By <see cref="LookEntry"/>.</summary>
    string[] skins = [.. SkinVariant.Default.Skins, SkinVariant.Nothing, SkinVariant.Nothing];
    List<string> shown = [];
    ISkinSetter? skinSetter;
    SkinVariant currentSkinVariant = new();

    public DollsSkinController() => this[LookEntry.Hair] = "3_4_hair/3_4_hair_11";

    /// <summary>The doll's number in the save file; -1 for one without a saved look.</summary>
    public int SkinIndex { get; set; } = -1;

    /// <summary>What the doll wears in the pool. It is no part of the saved look.</summary>
    public string? SwimsuitSkin { get; set; }

    /// <summary>Takes effect with the next change of the look. <see cref="Front"/> turns the doll at once.</summary>
    public bool IsFront { get; set; }

    public DollTypeBuy DollTypeBuy { get; private set; } = DollTypeBuy.Common;

    /// <summary>The skeleton on the same node, unless it was set.</summary>
    public Skeleton Doll { get => field ??= Node.Require<Skeleton>(); init; }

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

    /// <summary>Loads the saved look, or the usual one if none is saved, and shows it.</summary>
    public void Init()
    {
        if (SkinIndex != -1) Take(SaveManager.GetSkinVariant(SkinIndex).Skins);
        UpdateCharacterSkin();
    }

    /// <summary>Wears a look that need not be saved yet, and is that doll from now on.</summary>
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

    /// <summary>Puts one thing on, or "null" to take it off. It is not saved yet.</summary>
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

    /// <summary>What a game takes off later stays in the record.</summary>
    public void SaveSkin() => SaveManager.SetSkinVariant(new(SkinIndex, [.. currentSkinVariant.Skins]));

    public SkinVariant GetSkinVariant() => currentSkinVariant;

    /// <summary>The names of all that the doll wears. The caller may change the list.</summary>
    public List<string> GetSkinsList() => Utils.CopyList(shown);

    /// <summary>Older records are shorter; what they lack stays as it is.</summary>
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
