/*
 * Turns the scene's rule and the wishes of other code into one decision about the banner. Show,
 * Hide and SetPositionInternal store overrides, which last until the screen next begins to get
 * dark or RefreshForCurrentScene clears them. While the screen is dark, they are only stored, and
 * RestoreImpression applies them once it is fully visible. ShowInternal only enters this object
 * among the ordered views; OnVisibilityChanged then switches the banner on or off through
 * AdsManager.
 */
namespace Common.Services;

/// <summary>
/// Decides when the small banner shows. The rule is made by scene, and a scene can override it. The banner never shows while scenes change
/// or another panel lies on top.
/// </summary>
public class BaseBannerLifecycle : IFadeCallbackReceiver, IOrderedView
{
    AdPosition positionByAPI = AdPosition.Undefined;
    /// <summary>
    /// Null leaves the decision to the scene's rule; true and false override it.
    /// </summary>
    bool? visibleByAPI;
    /// <summary>
    /// shouldVisible is what is wanted, visibleNow what the order of the views has allowed.
    /// </summary>
    bool screenIsFaded, shouldVisible;

    /// <param name="previous">The lifecycle that this one replaces, and whose state it takes over.</param>
    public BaseBannerLifecycle(BaseBannerLifecycle? previous = null)
    {
        if (previous != null)
        {
            // The replaced lifecycle must stop receiving fades, because its HideInternal would
            // still switch off the shared banner.
            ServiceFade.RemoveReceiver(previous);
            previous.RemoveView();
            (visibleNow, shouldVisible, visibleByAPI, positionByAPI) = (previous.visibleNow, previous.shouldVisible, previous.visibleByAPI,
                previous.positionByAPI);
        }
        // The new object registers itself, so a caller need not keep it.
        AdsManager.bannerLifecycle = this;
        ServiceFade.AddReceiver(this);
    }

    public bool visibleNow { get; private set; }

    protected virtual bool IsVisibleOnScene(string scene) => true;

    protected virtual AdPosition GetPositionOnScene(string scene) => AdPosition.BottomCenter;

    /// <summary>The banner's place while scenes change; with Undefined, it is hidden.</summary>
    protected virtual AdPosition GetPositionOnScreenFade() => AdPosition.Undefined;

    protected virtual void OnPositionChanged(AdPosition position) { }

    /// <summary>The banner's order among the ordered views: below all others.</summary>
    protected virtual int GetVisibleOrder() => int.MinValue;

    public void Show()
    {
        visibleByAPI = true;
        OvraDebug.ADS.Log("Force show banner until end of scene");
        if (!screenIsFaded) ShowInternal();
    }

    public void Hide()
    {
        visibleByAPI = false;
        OvraDebug.ADS.Log("Force hide banner until end of scene");
        if (!screenIsFaded) HideInternal();
    }

    public void SetPositionInternal(AdPosition position)
    {
        positionByAPI = position;
        OvraDebug.ADS.Log($"Force change banner position to {position} until end of scene");
        if (!screenIsFaded) SetPositionNative(position);
    }

    public void RefreshForCurrentScene()
    {
        (visibleByAPI, positionByAPI) = (null, AdPosition.Undefined);
        RestoreImpression();
    }

    /// <summary>Shows or hides the banner as the scene's rule, or its code, wants.</summary>
    public void RestoreImpression()
    {
        if (screenIsFaded) return;
        var scene = SceneLoaderBase.GetCurrentSceneName();
        if (!IsVisible(scene))
        {
            HideInternal();
            return;
        }
        // The position is set first, so that the banner appears in its right place.
        SetPositionNative(GetPosition(scene));
        ShowInternal();
    }

    public bool IsVisible(string scene)
    {
        // An override wins even on zero_scene; without one, the banner stays hidden there whatever
        // IsVisibleOnScene returns.
        if (visibleByAPI ?? (scene != SceneLoaderBase.zero_scene && IsVisibleOnScene(scene))) return true;
        OvraDebug.ADS.Log(visibleByAPI == null ? $"Banner not visible: Scene {scene} in lifecycle black list"
            : "Banner not visible: lifecycle is overridden until end of scene.");
        return false;
    }

    public AdPosition GetPosition(string? scene) =>
        positionByAPI != AdPosition.Undefined ? positionByAPI : scene == null ? AdsManager.GetAdPos() : GetPositionOnScene(scene);

    /// <summary>Whether the banner may show now. A lifecycle that was replaced never shows it.</summary>
    bool IsAllowedToShow()
    {
        // Null means allowed, an empty text a refusal that is not logged, and other text a refusal
        // with its reason.
        var reason = AdsManager.bannerLifecycle != this ? ""
            : !Phone.IsOn ? "current runtime platform not supported!"
            : AdsManager.current == null ? "Ad view not created yet."
            : World.Scene?.Root.GetBelow<BannerAdObject>(inactiveToo: false) != null ? "found BannerAdObject on scene."
            : !AdsManager.IsAdsEnabled(AdTypeFlags.Small) ? "CAS manager is disabled!" : null;
        if (reason is { Length: > 0 }) OvraDebug.ADS.Log("Banner not visible: " + reason);
        return reason == null;
    }

    void ShowInternal()
    {
        shouldVisible = true;
        // After a refusal the banner is not tried again by itself. RestoreImpression must be
        // called, as AdsManager does once its source exists.
        if (IsAllowedToShow()) this.AddView(GetVisibleOrder());
    }

    void HideInternal()
    {
        // Both flags are cleared before the view is removed, so that OnVisibilityChanged ignores
        // any report that the removal causes.
        visibleNow = shouldVisible = false;
        this.RemoveView();
        AdsManager.SetBannerActiveInternal(false);
    }

    public void OnVisibilityChanged(bool visible)
    {
        if (!shouldVisible || visible == visibleNow) return;
        // Set before AdsManager raises its events, so that their listeners already read the new
        // state from GetBannerVisible.
        visibleNow = visible;
        OvraDebug.ADS.Log(visible ? "Banner request to show CAS View" : "Banner not visible: found view with higher order");
        AdsManager.SetBannerActiveInternal(visible);
    }

    void SetPositionNative(AdPosition position)
    {
        AdsManager.current?.BannerPosition = position;
        Utils.Try(() => OnPositionChanged(position), "On position changed");
    }

    public void OnScreenBeganToGetDark()
    {
        (visibleByAPI, positionByAPI, screenIsFaded) = (null, AdPosition.Undefined, true);
        var position = GetPositionOnScreenFade();
        if (position == AdPosition.Undefined) HideInternal();
        else if (IsAllowedToShow())
        {
            // Here the banner is switched directly, without the ordered views, and visibleNow
            // stays as it was.
            SetPositionNative(position);
            AdsManager.SetBannerActiveInternal(true);
        }
    }

    public void OnScreenBecameFullyVisible()
    {
        // Must come first, because RestoreImpression does nothing while the screen counts as
        // faded.
        screenIsFaded = false;
        RestoreImpression();
    }
}
