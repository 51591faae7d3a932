namespace Common.Services;

/// <summary>Connects the scene loader, which can't know adverts, with them.</summary>
public static class SceneLoaderAds
{
    extension(SceneLoader)
    {
        /// <summary>
        /// Covers the screen, calls back, and uncovers it again, while the scene stays. An advert comes in between if one is ready, which
        /// is never so on a desktop.
        /// </summary>
        public static TransitionHandler? SimulateTransition(Action? on_screen_obscured, bool show_ads, float override_duration = -1) =>
            SceneLoaderBase.SimulateTransition(on_screen_obscured,
                show_ads && AdsManager.IsAdReady(AdType.Interstitial) ? AdsManager.ShowInterstitial : null, override_duration);

        /// <summary>
        /// Overrides the scene's rule for the small banner until the scene ends. If <paramref name="visible"/> is null, the banner only
        /// moves.
        /// </summary>
        public static void OverrideBannerSettings(bool? visible, AdPosition pos)
        {
            AdsManager.SetBannerPosition(pos);
            if (visible == true) AdsManager.ShowSmallBanner();
            if (visible == false) AdsManager.HideSmallBanner();
        }
    }
}
