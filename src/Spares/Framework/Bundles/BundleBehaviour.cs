namespace Spares.Framework;

/// <summary>A component that needs a content pack. If the settings allow no packs, it removes itself.</summary>
public abstract class BundleBehaviour : Component
{
    /// <summary>The pack's index in the list of packs.</summary>
    public int bundle { get; init; }

    protected override void OnCreate()
    {
        if (OvraSettings.AllowedAssetBundles()) Init();
        else Destroy();
    }

    protected virtual void Init() { }
}
