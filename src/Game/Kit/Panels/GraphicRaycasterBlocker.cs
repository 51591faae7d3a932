namespace Game.Kit.Panels;

/// <summary>On a canvas: can be made deaf to touches together with all others, as while the game leads somewhere else.</summary>
public sealed class GraphicRaycasterBlocker : Component
{
    static readonly List<GraphicRaycasterBlocker> instances = [];

    static GraphicRaycasterBlocker() => World.RunEnded += instances.Clear;

    AlphaGroup Group => field ??= Node.Get<AlphaGroup>() ?? Node.Add<AlphaGroup>();

    protected override void OnCreate() => instances.Add(this);

    protected override void OnDestroy() => instances.Remove(this);

    public static void DisableBlocker() => Listen(false);

    /// <summary>When the game stays here after all.</summary>
    public static void EnableBlocker() => Listen(true);

    static void Listen(bool toTouches)
    {
        foreach (var blocker in instances) blocker.Group.Interactable = toTouches;
    }
}
