namespace Spares.Framework;

/// <summary>A button that loads all packs anew, once.</summary>
public sealed class UpdateAssetBundlesButton : BundleBehaviour, IPointerClick
{
    bool isUsed;

    public void OnPointerClick(PointerEvent e)
    {
        if (!isUsed) BundlesManager.UpdateAndReloadAllBundles();
        isUsed = true;
    }
}
