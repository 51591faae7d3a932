namespace Common.Infrastructure;

/// <summary>Owns a container for as long as it lives, and has it filled by its installers, in their order.</summary>
public abstract class ContextBase : Component
{
    static readonly List<(ContextBase Owner, DIContainer Container)> containers = [];

    /// <summary>All living containers, the oldest first: the whole game's comes before the scene's.</summary>
    public static IEnumerable<DIContainer> Containers => containers.Select(entry => entry.Container);

    public InstallerBase[] Installers { get; init; } = [];

    /// <summary>Created early, so that the container is filled before anything asks for a service.</summary>
    protected override CreateOrder Order => CreateOrder.Early;

    protected override void OnCreate() => Initialize();

    protected override void OnDestroy() => DestroyContainer();

    public void Initialize()
    {
        if (containers.Exists(entry => entry.Owner == this)) throw new InvalidOperationException($"{this} has a container already.");
        var container = new DIContainer();
        containers.Add((this, container));
        foreach (var installer in Installers) installer.Install(container);
    }

    public void DestroyContainer() => containers.RemoveAll(entry => entry.Owner == this);
}
