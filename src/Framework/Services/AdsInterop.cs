namespace Ovra;

/// <summary>What the framework and the adverts have to know of each other.</summary>
public static class AdsInterop
{
    static SafeEvent<Action<bool>>? fullscreenAdVisibilityChanged, mutedSoundsChange;
    static bool fullscreenAdVisible, mutedSounds;

    static AdsInterop() => World.RunEnded += () =>
    {
        (fullscreenAdVisibilityChanged, mutedSoundsChange) = (null, null);
        fullscreenAdVisible = mutedSounds = isChildrenAudience = false;
    };

    /// <summary>Every assignment is announced, also of the same value.</summary>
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
