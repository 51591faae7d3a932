namespace Spares.Kit.Panels;

/// <summary>Makes all canvases that have this component ignore touches at the same time, for example while another scene loads.</summary>
public sealed class GraphicRaycasterBlocker : Component
{
    static readonly List<GraphicRaycasterBlocker> instances = [];

    AlphaGroup Group => field ??= Node.Get<AlphaGroup>() ?? Node.Add<AlphaGroup>();

    protected override void OnCreate() => instances.Add(this);

    protected override void OnDestroy() => instances.Remove(this);

    public static void DisableBlocker() => Listen(false);

    /// <summary>Lets the canvases take touches again.</summary>
    public static void EnableBlocker() => Listen(true);

    static void Listen(bool toTouches)
    {
        foreach (var blocker in instances) blocker.Group.Interactable = toTouches;
    }
}
