namespace Game.Kit.Pools;

/// <summary>
/// Things that come and go often are made once and used again. One is free when its node is switched off, unless <see cref="IsUsed"/> says
/// otherwise; whoever is done with it does that.
/// </summary>
/// <param name="create">Makes one and hangs it into the tree.</param>
public sealed class Pool<T>(Func<T> create) where T : Component
{
    readonly List<T> elements = [];

    /// <summary>Without it, there are never more than so many.</summary>
    public int MostElements { get; init; } = int.MaxValue;

    /// <summary>For things that are free by themselves, such as particles that have played.</summary>
    public Predicate<T> IsUsed { get; init; } = element => element.Node.Active;

    /// <summary>Everything that it has made, in use or not.</summary>
    public IReadOnlyList<T> Elements
    {
        get
        {
            elements.RemoveAll(element => !element.IsAlive);
            return elements;
        }
    }

    /// <summary>What is in use now.</summary>
    public IEnumerable<T> UsedElements => Elements.Where(element => IsUsed(element));

    /// <summary>Active and ready; null when there are as many as there may be, and all are in use.</summary>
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

    /// <summary>Makes some before they are needed.</summary>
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
