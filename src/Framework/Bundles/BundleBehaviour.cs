namespace Ovra;

/// <summary>Something in a scene that needs a content pack. Without packs in the settings it takes itself away.</summary>
public abstract class BundleBehaviour : Component
{
    /// <summary>Its place in the list of packs.</summary>
    public int bundle { get; init; }

    protected override void OnCreate()
    {
        if (OvraSettings.AllowedAssetBundles()) Init();
        else Destroy();
    }

    protected virtual void Init() { }
}
