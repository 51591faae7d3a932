namespace Ovra;

/// <summary>Shows something as long as the computer has no net.</summary>
public sealed class NoInternetPlug : Component
{
    Routine? action;

    public required Node plug { get; init; }

    /// <summary>Only a game that loads content packs needs it.</summary>
    public bool forAssetBundlesOnly { get; init; }

    protected override void OnEnable()
    {
        if (forAssetBundlesOnly && !OvraSettings.AllowedAssetBundles()) return;
        Refresh();
        action = this.InvokeRepeating(Refresh, 1);
    }

    protected override void OnDisable() => action.Kill();

    void Refresh() => plug.Active = !NetworkReachabilityHandler.IsReachable;
}
