namespace Spares.Characters.Looks;

public enum StandingPose { ThreeQuarters, Front }

/// <summary>
/// Dresses a skeleton from a copy of a saved look. Changes are shown by <see cref="ApplySkin"/> and saved by <see cref="SaveSkin"/>, never
/// by themselves. Dolls on a floor have their <see cref="DollsSkinController"/> instead.
/// </summary>
public sealed class SkinController : Component
{
    ISkinSetter? skinSetter;

    /// <summary>Clothes that the scene puts on every doll.</summary>
    public IReadOnlyList<(ItemType Type, string Skin)> Equipments { get; init; } = [];

    public SkinVariant Look { get; private set; } = SkinVariant.Default;

    Skeleton Doll => Node.Require<Skeleton>();

    /// <summary>The doll's number. Setting it copies that doll's saved look.</summary>
    public int SkinIndex
    {
        get;
        set
        {
            field = value;
            var saved = SaveManager.GetSkinVariant(value);
            Look = new(saved.ID, [.. saved.Skins]);
        }
    } = -1;

    public void Equip(string skin, ItemType type)
    {
        Look.Skins[(int)type.ToEntry()] = skin;
        if (type == ItemType.Skin) Look.Skins[(int)LookEntry.Body] = SkinNames.BodyFor(skin);
    }

    protected override void OnDestroy() => skinSetter?.ReleaseAllSkins();

    public void EquipItemTypes()
    {
        foreach (var (type, skin) in Equipments) Equip(skin, type);
    }

    public void SetStanding(StandingPose pose)
    {
        for (var i = 0; i < Look.Skins.Length; i++) Look.Skins[i] = SkinNames.InView(Look.Skins[i], pose == StandingPose.Front);
    }

    /// <summary>Turns the doll to the other side; clothes and hair are drawn for both.</summary>
    public void Flip() => Node.Scale = Node.Scale with { X = -MathF.Abs(Node.Scale.X) };

    public void ResetFlip() => Node.Scale = Node.Scale with { X = MathF.Abs(Node.Scale.X) };

    public void ApplySkin()
    {
        Doll.View = Look.Skins.Any(skin => skin.Contains(SkinNames.Front)) ? "front" : "3_4";
        skinSetter ??= AvatarSkinFactory.Create(Doll);
        skinSetter.ReleaseAllSkins();
        foreach (var skin in Look.Skins.Where(skin => skin != SkinVariant.Nothing)) skinSetter.SetSkin(skin);
        skinSetter.ApplySkin();
    }

    public void SaveSkin() => SaveManager.SetSkinVariant(Look);
}
