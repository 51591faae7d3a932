using System.Diagnostics.CodeAnalysis;

namespace Engine.Nodes;

/// <summary>Tells whether a reference to a node or component is still of use: false for null and for something destroyed.</summary>
public static class Alive
{
    public static bool Is([NotNullWhen(true)] this Node? node) => node is { IsAlive: true };

    public static bool Is([NotNullWhen(true)] this Component? component) => component is { IsAlive: true };
}
