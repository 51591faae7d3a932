namespace Common.Characters.Creation;

/// <summary>Turns what was bought into a doll of the player, with a card in the row.</summary>
public sealed class SaveBuyDolls : Component
{
    public required TestDollList DollList { get; init; }
    public required VisualDollSettings Rare { get; init; }
    public required VisualDollSettings Uncommon { get; init; }

    /// <summary>The doll that the player dresses.</summary>
    public required DollsSkinController Common { get; init; }

    public void SaveRareDoll() => DollList.CreateDoll(Rare.Save(), DollTypeBuy.Rare);

    public void SaveUncommonDoll() => DollList.CreateDoll(Uncommon.Save(), DollTypeBuy.Uncommon);

    public void SaveCommonDoll()
    {
        var id = SaveManager.GetFreeId();
        SaveManager.SetSkinVariant(new(id, [.. Common.GetSkinVariant().Skins]));
        SaveManager.DeleteSkinVariant(Common.SkinIndex);
        Common.SkinIndex = -1;
        DollList.CreateDoll(id, DollTypeBuy.Common);
    }
}
