namespace Spares.Framework;

/// <summary>Shows a picture from a pack as soon as the pack is loaded.</summary>
public sealed class ImageFromBundle : BundleBehaviour
{
    public required string sprite_name { get; init; }

    protected override void OnEnable()
    {
        LocalizationManager.OnLanguageLoaded += Refresh;
        Refresh(Languages.Language.None);
    }

    protected override void OnDisable() => LocalizationManager.OnLanguageLoaded -= Refresh;

    void Refresh(Languages.Language language)
    {
        if (OvraSettings.AllowedAssetBundles() && BundlesManager.GetBundle(bundle).TryLoadAsset(sprite_name, out var picture))
            Node.Require<Image>().Picture = picture;
    }
}
