namespace Spares.Framework;

/// <summary>Shows a node while the computer has no network.</summary>
public sealed class NoInternetPlug : Component
{
    Routine? action;

    public required Node plug { get; init; }

    /// <summary>Whether the node is only needed in a game that loads content packs.</summary>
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
