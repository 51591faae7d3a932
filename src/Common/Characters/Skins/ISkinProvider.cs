namespace Common.Characters.Skins;

/// <summary>Loads clothes that are stored apart from the dolls' art, for as long as somebody wears them.</summary>
public interface ISkinProvider
{
    Catalog Catalog { get; }

    SkinData GetSkin(int id);

    /// <summary>Call it once for each <see cref="GetSkin"/>. An ID that isn't loaded is ignored.</summary>
    void ReleaseSkin(int id);
}
