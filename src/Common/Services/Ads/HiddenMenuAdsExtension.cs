/*
 * Adds advert tools to the hidden menu: a line of build information, a switch for debugging, and a
 * page with a section for each kind of advert. OnCreateMenu makes the page and keeps it in current
 * until OnClosedMenu lets it go. While it is open, Follow subscribes it to the news of the advert
 * source and of the banner, and Take passes each item to the AdFormat of its kind, which updates
 * the labels. The page sets the interval between interstitials to 0, so closing must run to bring
 * the old value back.
 */
using System.Text;

namespace Common.Services;

/// <summary>The page of the hidden menu for trying every kind of advert. While it is open, adverts may follow each other at once.</summary>
public sealed class HiddenMenuAdsExtension : CanvasConstructor
{
    const float RowHeight = 75, TextHeight = 32, TextSize = 26, BannerShare = 0.17f;

    static HiddenMenuAdsExtension? current;

    readonly Node content;
    /// <summary>
    /// Indexed by the number of the AdType, so those numbers must lie between 0 and 2. An entry is
    /// null until CreateFormatScope has built its section.
    /// </summary>
    readonly AdFormat?[] adFormats = new AdFormat?[3];
    /// <summary>
    /// Kept from the start, so that Follow(false) unsubscribes from the same source as Follow(true)
    /// used, even if AdsManager.current has become null since.
    /// </summary>
    readonly IMediationManager? adManager = AdsManager.current;
    /// <summary>
    /// Read while the object is created, before OnCreateMenuInstance overwrites the setting with 0.
    /// </summary>
    readonly float interstitialInterval = Settings.InterstitialInterval;
    Toggle bannerToggle = null!, bannerDownToggle = null!;

    HiddenMenuAdsExtension(Node content) : base("Ads Manager", content) => this.content = content;

    static AdsSettings Settings => ServiceSettings.Current.Ads;

    [HiddenMenuExtension(HiddenMenuExtension.BuildInfo, priority = 100)]
    public static void AddAdsInfo(StringBuilder text) => text.Append(
        $"CAS: <b>{(AdsManager.current == null ? "none" : "stand-in")}</b>" +
        $"|Audience:<b>{(Settings.IsForChildren ? "Children" : "All")}</b>|Inter delay:<b>{Settings.InterstitialInterval}</b>" +
        $"|Banner refresh:<b>{Settings.BannerRefresh}</b>|Consent:<b>{Settings.Consent}</b>\n");

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddDebugModeToggle(Node panel) => AddToggle(panel, "Debug Ads", Settings.IsDebugged, (_, on) =>
    {
        OvraDebug.ADS.SetEnabled(on);
        // Stored as well, because AdsManager reads it to set up the log whenever phone mode
        // begins.
        Settings.IsDebugged = on;
    });

    [HiddenMenuExtension(HiddenMenuExtension.GUIBlock, priority = -100)]
    public static float OnCreateMenu(Node panel, float height)
    {
        // Outside phone mode the height goes back unchanged, so the page takes no room in the
        // menu.
        if (!Phone.IsOn) return height;
        current = new(panel);
        return current.OnCreateMenuInstance(height);
    }

    [HiddenMenuExtension(HiddenMenuExtension.OnClosed)]
    public static void OnClosedMenu()
    {
        current?.OnClosedInstance();
        current = null;
    }

    /// <summary>
    /// Builds the page from the given height on and returns where the next block may start. The
    /// heading takes 32, the interstitial and rewarded sections 117 each, the banner's 192 and the
    /// tools 75, so the result is 533 more than the argument.
    /// </summary>
    float OnCreateMenuInstance(float height)
    {
        Settings.InterstitialInterval = 0;
        baseObject.Active = false; // hidden, because the page's own parts lie on the menu's content
        MakeRoomForBanner(isBelow: AdsManager.GetAdPos() > AdPosition.TopRight);
        AddLine("- - - ADS - - -", height);
        height += TextHeight;
        height = CreateFormatScope(AdType.Interstitial, height,
            row => AddButton(row, "Interstitial", () => Try(AdsManager.ShowInterstitial)));
        height = CreateFormatScope(AdType.Rewarded, height,
            row => AddButton(row, "Rewarded", () => Try(() => AdsManager.ShowRewardedVideoAd())));
        height = CreateFormatScope(AdType.Banner, height,
            row => bannerToggle = AddToggle(row, "Banner", AdsManager.GetBannerVisible(), (_, on) => SwitchBanner(on)));
        var tools = AddHorizontal(content, RowHeight, height);
        for (var i = 0; i < Settings.ManagerIds.Length; i++)
        {
            // Chosen when the page is built: button 0 opens the debugger of the main source, any
            // other that of promo. Without a source, a click does nothing.
            var manager = i == 0 ? AdsManager.current : AdsManager.promo;
            AddButton(tools, $"Open Debugger {i}", () => manager?.TryOpenDebugger());
        }
        AddButton(tools, "ValidateAd", () =>
            Log.Info($"Adverts: {Settings.ManagerIds.Count(id => id != "")} of {Settings.ManagerIds.Length} identifiers have a value."));
        // Comes last, because the handlers use the switches and labels that the sections have just
        // created.
        Follow(true);
        return height + RowHeight;
    }

    /// <summary>
    /// Builds one section: a row with the control and two status labels, for the banner a second
    /// row with its places, and a line for the last network.
    /// </summary>
    float CreateFormatScope(AdType type, float height, Action<Node> addControl)
    {
        var row = AddHorizontal(content, RowHeight, height);
        addControl(row);
        var format = new AdFormat(type, Small(AddText(row)), Small(AddText(row)));
        height += RowHeight;
        if (type == AdType.Banner)
        {
            var places = AddHorizontal(content, RowHeight, height);
            bannerDownToggle = AddToggle(places, "Ad Bot|Top", AdsManager.GetAdPos() >= AdPosition.BottomCenter, (_, _) => ChangeSide());
            AddButton(places, "Ad Left", () => Place(AdPosition.TopLeft));
            AddButton(places, "Ad Center", () => Place(AdPosition.TopCenter));
            AddButton(places, "Ad Right", () => Place(AdPosition.TopRight));
            height += RowHeight;
        }
        format.LastNetwork = AddLine("", height);
        format.UpdateLastNetwork();
        // The advert may have loaded before the page began to listen, so its readiness is shown as
        // if the news came now.
        if (adManager?.IsReady(type) == true) format.Show(new(type, AdMoment.Loaded));
        adFormats[(int)type] = format;
        return height + TextHeight + 10;
    }

    Label AddLine(string text, float height) => Small(AddText(text, content, TextHeight, height));

    static Label Small(Label label)
    {
        (label.Color, label.Size) = (Color.White, TextSize);
        return label;
    }

    /// <summary>Hides the menu until the advert has ended.</summary>
    void Try(Action show)
    {
        SetMenu(false);
        // Subscribed before the request, so that its end cannot be missed. A request that finds no
        // advert also ends in one of these events, in the next frame, which brings the menu back.
        AdsManager.OnInterstitialClosed += Return;
        AdsManager.OnRewardedClosed += Return;
        show();

        void Return()
        {
            // Either event ends the trial, so both subscriptions go; otherwise a later advert
            // would call Return again.
            AdsManager.OnInterstitialClosed -= Return;
            AdsManager.OnRewardedClosed -= Return;
            SetMenu(true);
            foreach (var format in adFormats) format?.UpdateLastNetwork();
        }
    }

    void SetMenu(bool isShown)
    {
        // The page may be gone by the time the advert ends.
        if (content.IsAlive) content.Parent!.Active = isShown;
    }

    static void SwitchBanner(bool on)
    {
        // ShowBanner and HideBanner set the switch to match the banner. If that calls back here,
        // the states already agree and the circle ends.
        if (on == AdsManager.GetBannerVisible()) return;
        if (on) AdsManager.ShowSmallBanner();
        else AdsManager.HideSmallBanner();
    }

    /// <summary>
    /// Moves the banner to the other edge and keeps its column. This relies on AdPosition listing
    /// the three top places before the three bottom ones in the same order, so that BottomCenter
    /// minus 3 is TopCenter.
    /// </summary>
    void ChangeSide()
    {
        var position = AdsManager.GetAdPos();
        var isBelow = position > AdPosition.TopRight;
        if (isBelow == bannerDownToggle.On) return;
        AdsManager.SetBannerPosition(position + (isBelow ? -3 : 3));
        // isBelow still holds the old side, hence the negation.
        MakeRoomForBanner(!isBelow);
    }

    void Place(AdPosition above) => AdsManager.SetBannerPosition(above + (bannerDownToggle.On ? 3 : 0));

    void MakeRoomForBanner(bool isBelow)
    {
        // Leaves 17% of the height free at the banner's edge: the view spans 0.17 to 1 with the
        // banner below, and 0 to 0.83 with it above.
        var view = content.Parent!.Frame;
        (view.AnchorMin, view.AnchorMax) = (new(0, isBelow ? BannerShare : 0), new(1, isBelow ? 1 : 1 - BannerShare));
    }

    void Follow(bool on)
    {
        if (adManager == null) return;
        if (on)
        {
            adManager.Happened += Take;
            AdsManager.OnBannerShown += ShowBanner;
            AdsManager.OnBannerHidden += HideBanner;
            return;
        }
        adManager.Happened -= Take;
        AdsManager.OnBannerShown -= ShowBanner;
        AdsManager.OnBannerHidden -= HideBanner;
    }

    void Take(AdNews news) => adFormats[(int)news.Type]?.Show(news);

    /// <summary>Shows the banner and updates its switch, because the opening menu hides the banner without the switch.</summary>
    void ShowBanner()
    {
        bannerToggle.Set(true);
        Take(new(AdType.Banner, AdMoment.Impression));
    }

    void HideBanner()
    {
        bannerToggle.Set(false);
        Take(new(AdType.Banner, AdMoment.Closed));
    }

    /// <summary>Restores the settings and the banner's rule when the page is closed.</summary>
    void OnClosedInstance()
    {
        Settings.InterstitialInterval = interstitialInterval;
        Follow(false);
        AdsManager.ResetLastInterstitialTime();
        // Drops the visibility and position that the page's controls have forced, one second after
        // closing.
        DelayedCallHandler.DelayedCallScaled(AdsManager.RefreshSmallBannerForCurrentScene, 1);
    }

    /// <summary>The page's state of one kind of advert.</summary>
    sealed class AdFormat(AdType type, Label adReadyInfo, Label adStatus)
    {
        bool completeCalled;

        public Label LastNetwork { get; set; } = null!;

        public void Show(AdNews news)
        {
            // Set by Completed, cleared by the next Impression and kept through other news.
            // Impression, Completed, Closed therefore ends in "Reward received", but Impression,
            // Closed in "Reward failed".
            completeCalled = news.Moment == AdMoment.Completed || (completeCalled && news.Moment != AdMoment.Impression);
            switch (news.Moment)
            {
                case AdMoment.Loaded: adReadyInfo.Text = "Ready"; break;
                case AdMoment.FailedToLoad: adReadyInfo.Text = "Failed: " + news.Error; break;
                case AdMoment.Impression: adStatus.Text = "Visible"; break;
                case AdMoment.FailedToShow: adStatus.Text = "Show failed: " + news.Error; break;
                case AdMoment.Closed:
                    adStatus.Text = type != AdType.Rewarded ? "Completed" : completeCalled ? "Reward received" : "Reward failed";
                    break;
                default: adStatus.Text = news.Moment.ToString(); break;
            }
            if (news.Impression != null) UpdateLastNetwork();
        }

        public void UpdateLastNetwork()
        {
            var last = AdsManager.GetInfoLastActiveAd(type);
            LastNetwork.Text = last == "" ? $"Last {type} information not found" : $"Last {type}: {last}";
        }
    }
}
