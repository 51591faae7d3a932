namespace Common.Infrastructure;

/// <summary>
/// Marks a method, by custom named <c>Construct</c>, that is called with the services it has parameters for. A marked method of a base
/// class is called once for every class from the object's own up to that one: let the first call set a flag where it matters.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class Quack(object? identifier = null) : Attribute
{
    public object? Identifier => identifier;
}
