namespace Spares.Services;

/// <summary>Shows the small banner again, if the scene's own rule allows it, when its node is tapped.</summary>
public sealed class ShowBanner : PointerClickBase
{
    protected override void Click(PointerEvent e) => AdsManager.RefreshSmallBannerForCurrentScene();
}

/// <summary>Hides the small banner for the rest of the scene when its node is enabled.</summary>
public sealed class OnEnableHideSmallBanner : Component
{
    protected override void OnEnable() => AdsManager.HideSmallBanner();
}
