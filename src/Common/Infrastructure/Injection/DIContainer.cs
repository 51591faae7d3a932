namespace Common.Infrastructure;

/// <summary>
/// The services of one scene, or of the whole game. Calls chain, and each amends the service before it:
/// <c>container.Bind(bell).As("HOLDER").Bind(lamp).To&lt;Shop&gt;()</c>.
/// </summary>
public sealed class DIContainer
{
    readonly List<Binding> bindings = [];

    public IReadOnlyList<Binding> Bindings => bindings;

    public DIContainer Bind<T>(T service) where T : notnull
    {
        ArgumentNullException.ThrowIfNull(service);
        bindings.Add(new(service));
        return this;
    }

    /// <summary>Restricts the last service to these receivers.</summary>
    public DIContainer To(params object[] target) => Amend(last => last.To(target));

    public DIContainer To<T>() => To(typeof(T));

    /// <summary>Restricts the last service to methods that ask for this identifier.</summary>
    public DIContainer As(object identifier) => Amend(last => last.As(identifier));

    DIContainer Amend(Action<Binding> change)
    {
        if (bindings.Count == 0) throw new InvalidOperationException("Bind a service first.");
        change(bindings[^1]);
        return this;
    }
}
