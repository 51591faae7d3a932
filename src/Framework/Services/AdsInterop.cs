namespace Ovra;

/// <summary>State and events that the framework and the adverts share.</summary>
public static class AdsInterop
{
    static SafeEvent<Action<bool>>? fullscreenAdVisibilityChanged, mutedSoundsChange;
    static SafeEvent<Action<AdTypeFlags>>? enabledAdsChanged;
    static AdTypeFlags enabled = AdTypeFlags.Everything;
    static bool fullscreenAdVisible, mutedSounds;

    public static AdTypeFlags supportedAds { get; private set; } = AdTypeFlags.Everything;

    /// <summary>The kinds of adverts that can't be switched off.</summary>
    public static AdTypeFlags minimumAds { get; private set; }

    /// <summary>The kinds of adverts that are on; none on a desktop.</summary>
    public static AdTypeFlags enabledAds
    {
        get => Phone.IsOn ? enabled : AdTypeFlags.None;
        set
        {
            var before = enabled;
            enabled = (value | minimumAds) & supportedAds;
            if (enabled != before) enabledAdsChanged.Invoke(enabled);
        }
    }

    public static event Action<AdTypeFlags> OnEnabledAdsChanged { add => enabledAdsChanged += value; remove => enabledAdsChanged -= value; }

    /// <summary>Whether more adverts are on than the minimum.</summary>
    public static bool AllowAdditionalAd => enabledAds != AdTypeFlags.None && enabledAds != minimumAds;

    /// <summary>Sets the adverts that the company supports and the minimum. Returns the enabled ones.</summary>
    public static AdTypeFlags InitAndGetAd(AdTypeFlags supported, AdTypeFlags minimum)
    {
        (supportedAds, minimumAds) = (supported, minimum);
        return enabled = (enabled | minimum) & supported;
    }

    /// <summary>Whether an advert covers the screen. Every assignment raises the event, also one of the same value.</summary>
    public static bool isFullscreenAdVisible
    {
        get => fullscreenAdVisible;
        set
        {
            fullscreenAdVisible = value;
            fullscreenAdVisibilityChanged.Invoke(value);
        }
    }

    public static event Action<bool> OnFullscreenAdVisibilityChanged
    {
        add => fullscreenAdVisibilityChanged += value;
        remove => fullscreenAdVisibilityChanged -= value;
    }

    public static bool isChildrenAudience { get; set; }

    public static bool muteSounds
    {
        get => mutedSounds;
        set
        {
            if (mutedSounds == value) return;
            mutedSounds = value;
            mutedSoundsChange.Invoke(value);
        }
    }

    public static event Action<bool> OnMuteSoundsChanged { add => mutedSoundsChange += value; remove => mutedSoundsChange -= value; }
}
