namespace Spares.Services;

/// <summary>A tap on its node lets the scene's own rule for the small banner count again.</summary>
public sealed class ShowBanner : PointerClickBase
{
    protected override void Click(PointerEvent e) => AdsManager.RefreshSmallBannerForCurrentScene();
}

/// <summary>While its node comes on stage, the small banner goes for the rest of the scene.</summary>
public sealed class OnEnableHideSmallBanner : Component
{
    protected override void OnEnable() => AdsManager.HideSmallBanner();
}
