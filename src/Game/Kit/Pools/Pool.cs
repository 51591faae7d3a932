namespace Game.Kit.Pools;

/// <summary>
/// Things that come and go often are made once and used again. One is free when its node is switched off; whoever is done with it does
/// that.
/// </summary>
/// <param name="create">Makes one and hangs it into the tree.</param>
public sealed class Pool<T>(Func<T> create) where T : Component
{
    readonly List<T> elements = [];

    /// <summary>Without it, there are never more than so many.</summary>
    public int MostElements { get; init; } = int.MaxValue;

    /// <summary>Active and ready; null when there are as many as there may be, and all are in use.</summary>
    public T? GetFreeElement()
    {
        elements.RemoveAll(element => !element.IsAlive);
        var free = elements.Find(element => !element.Node.Active);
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
