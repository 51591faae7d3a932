namespace Common.Services;

/// <summary>What the scene loader does with adverts. It lies below them and can't know them itself.</summary>
public static class SceneLoaderAds
{
    extension(SceneLoader)
    {
        /// <summary>
        /// Covers the screen, calls back, and uncovers it; the scene stays. An advert comes in between only if one is ready, never on a
        /// desktop.
        /// </summary>
        public static TransitionHandler? SimulateTransition(Action? on_screen_obscured, bool show_ads, float override_duration = -1) =>
            SceneLoaderBase.SimulateTransition(on_screen_obscured,
                show_ads && AdsManager.IsAdReady(AdType.Interstitial) ? AdsManager.ShowInterstitial : null, override_duration);

        /// <summary>For the rest of the scene. Without <paramref name="visible"/> the small banner only moves.</summary>
        public static void OverrideBannerSettings(bool? visible, AdPosition pos)
        {
            AdsManager.SetBannerPosition(pos);
            if (visible == true) AdsManager.ShowSmallBanner();
            if (visible == false) AdsManager.HideSmallBanner();
        }
    }
}
