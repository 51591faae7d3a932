namespace Spares.Infrastructure;

public interface IDisableable
{
    void Disable();
}

/// <summary>Holds one instance of each type of service.</summary>
public sealed class ServiceLocator
{
    static readonly Dictionary<Type, (object Service, bool CanBeCleanedUp)> services = [];

    public static ServiceLocator Instance { get; private set; } = new();

    public List<IDisableable> Disableables { get; } = [];

    /// <summary>Registers a service. It replaces an earlier one of that type.</summary>
    public void RegisterSingle<T>(T implementation, bool canBeCleanUp = true) where T : IService =>
        Register(typeof(T), implementation, canBeCleanUp);

    /// <summary>Registers a service under every interface of its class that is an <see cref="IService"/>.</summary>
    public void RegisterAsImplementedInterfaces(IService implementation, bool canBeCleanUp = true)
    {
        foreach (var kind in implementation.GetType().GetInterfaces().Where(typeof(IService).IsAssignableFrom))
            Register(kind, implementation, canBeCleanUp);
    }

    public T? Single<T>() where T : IService => services.TryGetValue(typeof(T), out var entry) ? (T)entry.Service : default;

    /// <summary>Removes all services, except for those that were registered to stay.</summary>
    public void Cleanup()
    {
        foreach (var (kind, entry) in services)
            if (entry.CanBeCleanedUp) services.Remove(kind);
        Instance = new();
    }

    void Register(Type kind, IService implementation, bool canBeCleanUp)
    {
        services[kind] = (implementation, canBeCleanUp);
        if (implementation is IDisableable disableable && !Disableables.Contains(disableable)) Disableables.Add(disableable);
    }
}
