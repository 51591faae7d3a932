namespace Spares.Characters.Looks;

/// <summary>Lets developers put a new doll together part by part, and saves it.</summary>
public sealed class CreateAvatarEdtor : Component
{
    SkinController Look => field ??= Node.Get<SkinController>() ?? Node.Add<SkinController>();
    SkeletonData Data => Node.Require<Skeleton>().Data;

    public void SetEquip(params (ItemType Type, string Skin)[] parts)
    {
        foreach (var (type, skin) in parts) Look.Equip(skin, type);
        Look.ApplySkin();
    }

    /// <summary>Sets the hair by its index among all hairs.</summary>
    public void SetHair(int index) => SetEquip((ItemType.Hair, SkinNames.All(Data, ItemType.Hair)[index]));

    public void RandomDress() =>
        SetEquip((ItemType.Dress, Chance.Pick(SkinNames.All(Data, ItemType.Dress))),
            (ItemType.Shoes, Chance.Pick(SkinNames.All(Data, ItemType.Shoes))));

    /// <summary>Sets a whole look, in the order of <see cref="LookEntry"/>.</summary>
    public void SetSettings(params string[] skins)
    {
        Array.Copy(skins, Look.Look.Skins, Math.Min(skins.Length, Look.Look.Skins.Length));
        Look.ApplySkin();
    }

    public void Reset() => SetSettings(SkinVariant.Default.Skins);

    /// <returns>The number of the new doll.</returns>
    public int Save()
    {
        var id = SaveManager.GetFreeId();
        SaveManager.SetSkinVariant(new(id, [.. Look.Look.Skins]));
        return id;
    }
}
