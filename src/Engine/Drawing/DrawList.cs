/*
 * Flattens the node tree into one list of renderers, back to front. Collect builds nested entries,
 * in which a live sorting group holds what lies on and below its node, and runs again only when
 * Lifecycle.TreeVersion differs from the remembered number. Sort runs at each call of InOrder, so
 * a new layer or order counts even while the tree stays the same. InOrder hands out the same list
 * each time, and the next call refills it.
 */
namespace Engine.Drawing;

/// <summary>All live renderers, back to front. The tree is walked again only after it has changed.</summary>
sealed class DrawList
{
    /// <summary>A renderer, or a sorting group with everything in it.</summary>
    sealed class Entry(Renderer? renderer, SortingGroup? group)
    {
        public readonly Renderer? Renderer = renderer;
        public readonly SortingGroup? Group = group;
        public readonly List<Entry> Members = [];
        public long[] Keys = [];
        public Entry[] Sorted = [];

        public long Key(int place) => Group != null
            ? Pack(Group.SortingLayer, Group.SortingOrder, place)
            : Pack(Renderer!.SortingLayer, Renderer.SortingOrder, place);

        /// <summary>
        /// The layer fills the bits from 48 up, the order the 24 below, the place the lowest 24.
        /// The offset keeps negative orders below positive ones: -1 becomes 0x7FFFFF, 0 becomes
        /// 0x800000. An order outside -8388608 to 8388607 would spill into the layer.
        /// </summary>
        static long Pack(int layer, int order, int place) =>
            ((long)layer << 48) | ((long)(order + 0x800000) << 24) | (uint)place;
    }

    readonly Entry all = new(null, null);
    readonly List<Renderer> inOrder = [];
    int treeVersion = -1;

    public List<Renderer> InOrder()
    {
        if (treeVersion != Lifecycle.TreeVersion)
        {
            treeVersion = Lifecycle.TreeVersion;
            all.Members.Clear();
            Collect(World.Persistent, all, null);
            if (World.Scene is { } scene) Collect(scene.Root, all, null);
        }
        inOrder.Clear();
        Sort(all);
        return inOrder;
    }

    static void Collect(Node node, Entry into, SortingGroup? group)
    {
        if (!node.IsLive) return;
        if (node.Get<Canvas>() is { } canvas)
        {
            // The walk ends at a canvas, so renderers below it never enter this list. It learns
            // its group even if it isn't drawn in the world.
            canvas.Group = group;
            if (canvas is { InWorld: true, IsLive: true }) into.Members.Add(new(canvas, null));
            return;
        }
        foreach (var component in node.Components)
            if (component is SortingGroup { IsLive: true } inner)
            {
                var entry = new Entry(null, inner);
                into.Members.Add(entry);
                (into, inner.Outer, group) = (entry, group, inner);
                break;
            }
        foreach (var component in node.Components)
            if (component is Renderer { IsLive: true } renderer)
            {
                renderer.Group = group;
                into.Members.Add(new(renderer, null));
            }
        foreach (var child in node.Children) Collect(child, into, group);
    }

    void Sort(Entry entry)
    {
        var count = entry.Members.Count;
        if (entry.Sorted.Length != count) (entry.Keys, entry.Sorted) = (new long[count], new Entry[count]);
        var isSorted = true;
        for (var i = 0; i < count; i++)
        {
            entry.Sorted[i] = entry.Members[i];
            entry.Keys[i] = entry.Members[i].Key(i);
            if (i > 0 && entry.Keys[i] < entry.Keys[i - 1]) isSorted = false;
        }
        // Array.Sort doesn't keep equal items in order; the place within the key does, so that
        // ties follow the tree.
        if (!isSorted) Array.Sort(entry.Keys, entry.Sorted);
        foreach (var member in entry.Sorted)
            if (member.Renderer != null) inOrder.Add(member.Renderer);
            else Sort(member);
    }

    public void Reset()
    {
        treeVersion = -1;
        all.Members.Clear();
        inOrder.Clear();
    }
}
