using System.Diagnostics.CodeAnalysis;

namespace Common.Kit.Raycasts;

/// <summary>Finds components of a type at a place, the top-most first.</summary>
public sealed class RaycastService
{
    /// <summary>All layers apart from the one that rays ignore.</summary>
    public static readonly int DefaultLayers = ~Layer.IgnoreRaycast.ToMask();

    public int Layers { get; private set; } = DefaultLayers;

    /// <summary>Whether triggers are found, too.</summary>
    public bool UseTriggers { get; private set; }

    public void SetFilter(int layers, bool useTriggers = false) => (Layers, UseTriggers) = (layers, useTriggers);

    public void ResetToDefaults() => SetFilter(DefaultLayers);

    public bool TryToOverlapColliderForSingleComponent<T>(Collider collider, [NotNullWhen(true)] out T? component) where T : class =>
        First(Physics.Touching(collider, Layers).Where(hit => UseTriggers || !hit.IsTrigger), out component);

    /// <summary>Finds the component that is nearest to the circle's middle.</summary>
    public bool TryToOverlapCircle<T>(Vector2 position, float radius, [NotNullWhen(true)] out T? component) where T : class =>
        First(Physics.InCircle(position, radius, Layers).OrderBy(hit => Vector2.Distance(hit.Node.WorldPosition, position)), out component);

    public bool TryToOverlapPoint<T>(Vector2 position, [NotNullWhen(true)] out T? component) where T : class =>
        First(Physics.At(position, Layers), out component);

    static bool First<T>(IEnumerable<Collider> hits, [NotNullWhen(true)] out T? component) where T : class =>
        (component = hits.Owners<T>().FirstOrDefault()) != null;
}
