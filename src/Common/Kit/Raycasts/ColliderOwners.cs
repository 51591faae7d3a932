namespace Common.Kit.Raycasts;

public static class ColliderOwners
{
    /// <summary>Returns the component on the collider's own node, or on that of its body.</summary>
    public static T? Owner<T>(this Collider collider) where T : class => collider.Node.Get<T>() ?? collider.Body?.Node.Get<T>();

    public static T[] Owners<T>(this IEnumerable<Collider> colliders) where T : class =>
        [.. colliders.Select(Owner<T>).OfType<T>().Distinct()];
}
