using System.Diagnostics.CodeAnalysis;

namespace Engine.Nodes;

/// <summary>One short word tells whether a kept reference is still of use; it works for a missing one too.</summary>
public static class Alive
{
    public static bool Is([NotNullWhen(true)] this Node? node) => node is { IsAlive: true };

    public static bool Is([NotNullWhen(true)] this Component? component) => component is { IsAlive: true };
}
