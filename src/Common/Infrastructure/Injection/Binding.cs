namespace Common.Infrastructure;

/// <summary>A registered service, perhaps only under an identifier or only for some receivers.</summary>
public sealed class Binding(object service)
{
    readonly List<object> targets = [];

    public object Service => service;
    public object? Identifier { get; private set; }

    /// <summary>The types and single objects that may receive the service; empty if everybody may.</summary>
    public IReadOnlyList<object> Targets => targets;

    public void To(params object[] receivers) => targets.AddRange(receivers);

    public void As(object? identifier) => Identifier = identifier;

    internal bool IsFor(object receiver) =>
        targets.Count == 0 || targets.Exists(target => target is Type type
            ? type == receiver.GetType() : ReferenceEquals(target, receiver));
}
