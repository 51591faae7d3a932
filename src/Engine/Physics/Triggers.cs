namespace Engine.Physics;

/// <summary>
/// Finds every pair of overlapping colliders of which one is a trigger. The physics library reports no pairs that are both moved by code,
/// so all places are compared after each step.
/// </summary>
static class Triggers
{
    struct Entry
    {
        public Box Bounds;
        public Collider Collider;
        public bool IsTrigger;
    }

    static Entry[] entries = [];

    /// <summary>Finds the pairs. The list is left sorted from left to right, so that the next step finds it nearly in order.</summary>
    public static void Look(List<Collider> colliders)
    {
        if (!colliders.Exists(collider => collider.IsTrigger)) return;
        Fill(colliders);
        var all = entries.AsSpan(0, colliders.Count);
        Sort(all);
        for (var i = 0; i < all.Length; i++)
        {
            ref var one = ref all[i];
            colliders[i] = one.Collider;
            for (var j = i + 1; j < all.Length && all[j].Bounds.Min.X <= one.Bounds.Max.X; j++)
            {
                ref var other = ref all[j];
                if ((one.IsTrigger || other.IsTrigger) && one.Bounds.Min.Y <= other.Bounds.Max.Y && one.Bounds.Max.Y >= other.Bounds.Min.Y)
                    Compare(one.Collider, other.Collider);
            }
        }
        all.Clear();
    }

    static void Fill(List<Collider> colliders)
    {
        if (entries.Length < colliders.Count) entries = new Entry[colliders.Count * 2];
        for (var i = 0; i < colliders.Count; i++)
        {
            var collider = colliders[i];
            entries[i] = new() { Bounds = collider.Bounds, Collider = collider, IsTrigger = collider.IsTrigger };
        }
    }

    static void Sort(Span<Entry> all)
    {
        for (var i = 1; i < all.Length; i++)
        {
            if (all[i].Bounds.Min.X >= all[i - 1].Bounds.Min.X) continue;
            var moved = all[i];
            var at = i;
            for (; at > 0 && all[at - 1].Bounds.Min.X > moved.Bounds.Min.X; at--) all[at] = all[at - 1];
            all[at] = moved;
        }
    }

    static void Compare(Collider a, Collider b)
    {
        if (a.Node == b.Node || (a.Body != null && a.Body == b.Body) || !Physics.MayTouch(a, b)) return;
        if (a.Touches(b)) Touches.See(a, b);
    }
}
