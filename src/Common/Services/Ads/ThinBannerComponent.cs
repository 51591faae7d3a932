namespace Common.Services;

/// <summary>A banner that belongs to a scene. While it exists, the small banner is hidden.</summary>
public sealed class BannerAdObject : Component;

/// <summary>
/// A thin banner at the upper edge, for games that need the lower one. They can switch it off while they need the whole screen.
/// </summary>
public sealed class ThinBannerComponent : Component
{
    Routine? delayedActivation;

    /// <summary>The scene's banner; null on a desktop.</summary>
    public static ThinBannerComponent? Instance => World.Scene?.Root.GetBelow<ThinBannerComponent>();

    public required Node Banner { get; init; }

    /// <summary>Seconds until the banner shows; 0 waits until it is switched on.</summary>
    public float DelayForActivation { get; init; }

    public bool IsEnabled
    {
        get => Banner.Active;
        set
        {
            Banner.Active = value;
            if (!value) delayedActivation?.Stop();
        }
    }

    public static void AddTo(Node root, float delay = 3)
    {
        if (!Phone.IsOn) return;
        var banner = root.AddCanvas("ThinBanner", 100).Node.AddFrame("Banner", size: new(600, 60), at: At.Top);
        banner.Pivot = At.Top;
        banner.Node.Add(new Image { Tint = Color.Hex("#52616B") });
        CanvasConstructor.AddText(banner.Node, "A thin banner").Color = Color.White;
        banner.Node.Add<BannerAdObject>();
        banner.Node.Active = false;
        root.Add(new ThinBannerComponent { Banner = banner.Node, DelayForActivation = delay });
    }

    protected override void OnCreate()
    {
        SceneLoaderBase.OnScreenObscured += Hide;
        if (DelayForActivation >= 0.01f) delayedActivation = Run(Activate());
    }

    IEnumerator Activate()
    {
        yield return Wait.Seconds(DelayForActivation);
        IsEnabled = true;
    }

    void Hide() => IsEnabled = false;

    protected override void OnDestroy() => SceneLoaderBase.OnScreenObscured -= Hide;
}
