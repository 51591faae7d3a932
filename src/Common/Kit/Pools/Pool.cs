namespace Common.Kit.Pools;

/// <summary>
/// Reuses things that come and go often. An element is free when its node is inactive, unless <see cref="IsUsed"/> says otherwise; whoever
/// is done with it deactivates it.
/// </summary>
/// <param name="create">Creates an element and adds it to the tree.</param>
public sealed class Pool<T>(Func<T> create) where T : Component
{
    readonly List<T> elements = [];

    /// <summary>The largest number of elements.</summary>
    public int MostElements { get; init; } = int.MaxValue;

    /// <summary>
    /// Tells whether an element is in use. Replace it for things that become free by themselves, such as particles that have played.
    /// </summary>
    public Predicate<T> IsUsed { get; init; } = element => element.Node.Active;

    /// <summary>All elements, in use or not.</summary>
    public IReadOnlyList<T> Elements
    {
        get
        {
            elements.RemoveAll(element => !element.IsAlive);
            return elements;
        }
    }

    public IEnumerable<T> UsedElements => Elements.Where(element => IsUsed(element));

    /// <summary>Returns a free element, made active; null if all are in use and no more may be created.</summary>
    public T? GetFreeElement()
    {
        elements.RemoveAll(element => !element.IsAlive);
        var free = elements.Find(element => !IsUsed(element));
        if (free == null)
        {
            if (elements.Count >= MostElements) return null;
            elements.Add(free = create());
        }
        free.Node.Active = true;
        return free;
    }

    /// <summary>Creates elements before they are needed.</summary>
    public Pool<T> Prepare(int count)
    {
        while (elements.Count < count)
        {
            var element = create();
            element.Node.Active = false;
            elements.Add(element);
        }
        return this;
    }
}
