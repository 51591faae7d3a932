namespace Spares.Characters.Looks;

/// <summary>Puts a look together part by part, for whoever makes new dolls for the game, and saves it as one more doll.</summary>
public sealed class CreateAvatarEdtor : Component
{
    SkinController Look => field ??= Node.Get<SkinController>() ?? Node.Add<SkinController>();
    SkeletonData Data => Node.Require<Skeleton>().Data;

    public void SetEquip(params (ItemType Type, string Skin)[] parts)
    {
        foreach (var (type, skin) in parts) Look.Equip(skin, type);
        Look.ApplySkin();
    }

    /// <summary>By its place among all hairs.</summary>
    public void SetHair(int index) => SetEquip((ItemType.Hair, SkinNames.All(Data, ItemType.Hair)[index]));

    public void RandomDress() =>
        SetEquip((ItemType.Dress, Chance.Pick(SkinNames.All(Data, ItemType.Dress))),
            (ItemType.Shoes, Chance.Pick(SkinNames.All(Data, ItemType.Shoes))));

    /// <summary>Wears a whole look, in the order of <see cref="LookEntry"/>.</summary>
    public void SetSettings(params string[] skins)
    {
        Array.Copy(skins, Look.Look.Skins, Math.Min(skins.Length, Look.Look.Skins.Length));
        Look.ApplySkin();
    }

    /// <summary>The usual look, to begin anew.</summary>
    public void Reset() => SetSettings(SkinVariant.Default.Skins);

    /// <returns>The number of the new doll.</returns>
    public int Save()
    {
        var id = SaveManager.GetFreeId();
        SaveManager.SetSkinVariant(new(id, [.. Look.Look.Skins]));
        return id;
    }
}
