/*
 * Plays the adverts' library without a network. Load marks an enabled type as loaded after a
 * second, Show uses that mark up and covers the screen with a plate, and the plate's buttons
 * report the outcome through Happened. A button that ends the advert goes through End, which
 * closes the plate, tells the listeners and loads the type anew. The banner is a single node that
 * is built at once and then only switched on and off.
 */
namespace Common.Services;

/// <summary>Replaces the adverts' company for tests: plain plates that a developer closes, watches to the end or makes fail.</summary>
sealed class PlaceholderAds : IMediationManager
{
    const float LoadSeconds = 1;

    static readonly Vector2 bannerPlate = new(640, 100);
    static readonly Color plate = Color.Hex("#52616B");

    readonly AdsSettings settings;
    readonly HashSet<AdType> enabled = [], loaded = [];
    readonly Node banner;
    Node? shown;
    bool hasAdverts = true, isDisposed, wasPaused;

    public PlaceholderAds(AdsSettings settings, AdTypeFlags kinds)
    {
        this.settings = settings;
        var face = ServiceContainer.canvas.AddFrame("Banner", size: bannerPlate);
        banner = face.Node;
        banner.SiblingIndex = 0;
        banner.Add(new Image { Tint = plate });
        CanvasConstructor.AddText(banner, "A banner").Color = Color.White;
        banner.Active = false;
        BannerPosition = AdPosition.BottomCenter;
        // The flag of a type is the bit at its number, so Rewarded, which is 2, is looked up as 1
        // << 2 = 4.
        foreach (var type in Enum.GetValues<AdType>()) Enable(type, kinds.HasFlag((AdTypeFlags)(1 << (int)type)));
    }

    public event Action<AdNews>? Happened;

    public AdPosition BannerPosition
    {
        get;
        set
        {
            field = value;
            // The anchor is also the pivot, so the plate touches its edge or corner from inside
            // the screen. Positions that AnchorOf doesn't name, such as MiddleCenter, end at the
            // bottom left.
            var anchor = AnchorOf(value);
            (banner.Frame.Anchor, banner.Frame.Pivot, banner.Frame.Position) = (anchor, anchor, default);
        }
    }

    public bool IsBannerVisible
    {
        get => banner.Active;
        set
        {
            if (value == banner.Active) return;
            banner.Active = value;
            if (value) Tell(AdType.Banner, AdMoment.Impression, impression: Impression(AdType.Banner));
        }
    }

    public Vector2 BannerSize => bannerPlate * banner.GetInParents<Canvas>()!.ScreenScale;

    /// <summary>Returns the anchor of a banner's position on the screen.</summary>
    internal static Vector2 AnchorOf(AdPosition position) => position switch
    {
        AdPosition.TopCenter => At.Top,
        AdPosition.TopLeft => At.TopLeft,
        AdPosition.TopRight => At.TopRight,
        AdPosition.BottomCenter => At.Bottom,
        AdPosition.BottomRight => At.BottomRight,
        _ => At.BottomLeft,
    };

    /// <summary>
    /// Being loaded isn't enough for an interstitial: the interval since the last one, which End
    /// restarts, must be over too.
    /// </summary>
    public bool IsReady(AdType type) =>
        loaded.Contains(type) && (type != AdType.Interstitial || Time.RealNow >= settings.LastInterstitial + settings.InterstitialInterval);

    public void Enable(AdType type, bool isEnabled)
    {
        // Add returns false for a type that is already enabled, so a repeated call starts no
        // second load.
        if (isEnabled && enabled.Add(type)) Load(type);
        if (isEnabled) return;
        enabled.Remove(type);
        loaded.Remove(type);
    }

    void Load(AdType type) => DelayedCallHandler.DelayedCall(() =>
    {
        // A second has passed since the call, so the type may have been disabled or the object
        // disposed meanwhile.
        if (isDisposed || !enabled.Contains(type)) return;
        if (hasAdverts) loaded.Add(type);
        Tell(type, hasAdverts ? AdMoment.Loaded : AdMoment.FailedToLoad, hasAdverts ? "" : AdNews.NoFill);
    }, LoadSeconds);

    /// <summary>Shows the plate, and pauses the game meanwhile, as on a phone.</summary>
    public void Show(AdType type)
    {
        loaded.Remove(type);
        // Read before the pause is set; otherwise Hide couldn't tell that the game was paused
        // already, and would wake it or leave it paused wrongly.
        wasPaused = PauseManager.IsPaused();
        PauseManager.SetPause(true);
        shown = new CanvasConstructor("Advert").baseObject;
        shown.Add(new Image { Tint = plate });
        CanvasConstructor.AddText(type == AdType.Rewarded ? "A film that brings a reward" : "An advert between scenes", shown, 300, 200)
            .Color = Color.White;
        var row = CanvasConstructor.AddHorizontal(shown, 160, 700);
        if (type == AdType.Rewarded)
            CanvasConstructor.AddButton(row, "Watch to the end", () => End(type, AdMoment.Completed, AdMoment.Closed));
        CanvasConstructor.AddButton(row, "Close the advert", () => End(type, AdMoment.Closed));
        CanvasConstructor.AddButton(row, "Fail", () => End(type, AdMoment.FailedToShow));
        CanvasConstructor.AddButton(row, "Tap the advert", () => Tell(type, AdMoment.Clicked));
        Tell(type, AdMoment.Impression, impression: Impression(type));
    }

    void End(AdType type, params AdMoment[] moments)
    {
        // The plate goes first: a listener of Tell may show the next advert at once, and a later
        // Hide would destroy that one instead.
        Hide();
        if (type == AdType.Interstitial) settings.RestartInterval();
        foreach (var moment in moments) Tell(type, moment, moment == AdMoment.FailedToShow ? "A developer wanted it so" : "");
        Load(type);
    }

    void Hide()
    {
        // Dispose also comes here when no advert is open, and then the pause must stay untouched.
        if (shown == null) return;
        shown.Destroy();
        shown = null;
        if (!wasPaused) PauseManager.SetPause(false);
    }

    /// <summary>Switches between having adverts and having none.</summary>
    public void TryOpenDebugger()
    {
        hasAdverts = !hasAdverts;
        // Old adverts are dropped at once, while the new answer for an enabled type, Loaded or a
        // NoFill failure, follows after the usual second.
        loaded.Clear();
        foreach (var type in enabled) Load(type);
        Log.Info(hasAdverts ? "The stand-in has adverts again." : "The stand-in has no adverts now.");
    }

    static AdImpression Impression(AdType type) => new("Placeholder", type.ToString(), Cpm: 1);

    void Tell(AdType type, AdMoment moment, string error = "", AdImpression? impression = null) =>
        Happened?.Invoke(new(type, moment, error, impression));

    public void Dispose()
    {
        isDisposed = true;
        Hide();
        banner.Destroy();
    }
}
