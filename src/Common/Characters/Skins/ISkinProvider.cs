namespace Common.Characters.Skins;

/// <summary>Loads clothes that lie apart for as long as somebody wears them.</summary>
public interface ISkinProvider
{
    Catalog Catalog { get; }

    SkinData GetSkin(int id);

    /// <summary>Once for each <see cref="GetSkin"/>. One that isn't loaded changes nothing.</summary>
    void ReleaseSkin(int id);
}
