namespace Common.Infrastructure;

/// <summary>A service that others can be given, perhaps only under an identifier or only to some of them.</summary>
public sealed class Binding(object service)
{
    readonly List<object> targets = [];

    public object Service => service;
    public object? Identifier { get; private set; }

    /// <summary>Types and single objects that may receive it; empty for everybody.</summary>
    public IReadOnlyList<object> Targets => targets;

    public void To(params object[] receivers) => targets.AddRange(receivers);

    public void As(object? identifier) => Identifier = identifier;

    internal bool IsFor(object receiver) =>
        targets.Count == 0 || targets.Exists(target => target is Type type
            ? type == receiver.GetType() : ReferenceEquals(target, receiver));
}
