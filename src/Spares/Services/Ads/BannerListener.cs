namespace Spares.Services;

/// <summary>Gets every change of the small banner, and its state at the start.</summary>
public abstract class BannerListener : Component
{
    protected override void OnEnable()
    {
        UpdateBannerPanel();
        AdsManager.OnAdsEnabled += UpdateBannerPanel;
        AdsManager.OnBannerShown += UpdateSoon;
        AdsManager.OnBannerHidden += UpdateSoon;
    }

    protected override void OnDisable()
    {
        AdsManager.OnAdsEnabled -= UpdateBannerPanel;
        AdsManager.OnBannerShown -= UpdateSoon;
        AdsManager.OnBannerHidden -= UpdateSoon;
    }

    /// <param name="size">The size in pixels; zero without a banner.</param>
    /// <param name="anchor">The point of the screen at which the banner sticks.</param>
    protected abstract void BannerUpdated(Vector2 size, Vector2 anchor);

    void UpdateSoon() => UpdateBannerPanel(true);

    void UpdateBannerPanel(bool _ = true)
    {
        if (AdsManager.GetBannerVisible()) BannerUpdated(AdsManager.GetBannerSizeInPX(), PlaceholderAds.AnchorOf(AdsManager.GetAdPos()));
        else BannerUpdated(default, At.Bottom);
    }
}

/// <summary>Keeps things of the world off the banner by a collider that covers it and is a little larger.</summary>
public sealed class BannerPannelCollider : BannerListener
{
    readonly BoxCollider collider2d = new();

    /// <summary>How far the collider is larger than the banner, as a share of the banner's height.</summary>
    public float Margin { get; init; } = 0.2f;

    protected override void OnCreate() => Node.Add(collider2d);

    protected override void BannerUpdated(Vector2 size, Vector2 anchor)
    {
        collider2d.Enabled = size != default && Camera.Main != null;
        if (!collider2d.Enabled) return;
        var camera = GetScreen.FindCamera();
        var world = camera.ToWorld(size) - camera.ToWorld(Vector2.Zero);
        collider2d.Size = world + new Vector2(world.Y * Margin);
        collider2d.Offset = (Vector2.One - 2 * anchor) * world / 2;
        Node.WorldPosition = camera.ToWorld(anchor * Screen.Size);
    }
}
