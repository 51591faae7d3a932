namespace Common.Kit.Raycasts;

public static class ColliderOwners
{
    /// <summary>The component on the collider's own node, or on that of the body to which it belongs.</summary>
    public static T? Owner<T>(this Collider collider) where T : class => collider.Node.Get<T>() ?? collider.Body?.Node.Get<T>();

    public static T[] Owners<T>(this IEnumerable<Collider> colliders) where T : class =>
        [.. colliders.Select(Owner<T>).OfType<T>().Distinct()];
}
