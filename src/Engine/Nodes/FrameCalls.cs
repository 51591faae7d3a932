/*
 * Finds by reflection, once per class, which per-frame callbacks it overrides, so that Lifecycle
 * adds a component to and removes it from the same call lists.
 */
using System.Reflection;

namespace Engine.Nodes;

/// <summary>Which per-frame callbacks a component class overrides. Components without any are never visited.</summary>
readonly record struct FrameCalls(bool PhysicsStep, bool Update, bool LateUpdate)
{
    [Kept("What a class overrides or declares never changes.")]
    static readonly Dictionary<Type, FrameCalls> known = [];

    public static FrameCalls Of(Component component)
    {
        var type = component.GetType();
        if (known.TryGetValue(type, out var calls)) return calls;
        return known[type] = new(Has(type, "OnPhysicsStep"), Has(type, "OnUpdate"), Has(type, "OnLateUpdate"));
    }

    /// <summary>
    /// A callback that isn't overridden has Component as its declaring type; overriding OnUpdate
    /// alone gives (false, true, false).
    /// </summary>
    static bool Has(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public,
            [])!.DeclaringType != typeof(Component);
}
