namespace Common.Characters.Skins;

/// <summary>
/// Dresses one skeleton by the names of a saved look. Always in this order: release all, set each skin, apply.
/// </summary>
public interface ISkinSetter
{
    void SetSkin(string skin);

    /// <summary>Shows exactly the skins that were set.</summary>
    void ApplySkin();

    void ReleaseAllSkins();
}
