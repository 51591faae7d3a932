/*
 * Copies components in two passes, driven by Node.Copy. MakeTwin and Pair first enter each
 * original and its twin in the copies table; only then does FillAll copy the fields, with Copy
 * swapping references that have an entry there. An original paired too late would stay referenced
 * by the copies. DropDoubleHandlers comes last, once the copies have joined a living tree.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Nodes;

/// <summary>
/// Copies the components of a tree. Their values, collections, records and event handlers are copied as far as they lead into the tree;
/// other objects are shared. Running tweens, routines and tasks aren't copied, nor is anything that a component keeps for itself alone.
/// </summary>
sealed class Copier
{
    static readonly MethodInfo cloneOf = typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!;
    static readonly MethodInfo collectionOf = typeof(Copier)
        .GetMethod(nameof(CopyCollection), BindingFlags.Instance | BindingFlags.NonPublic)!;

    /// <summary>
    /// Compares by reference, so equal records aren't confused. An object mapped to itself is
    /// shared.
    /// </summary>
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    readonly List<(Component Original, Component Copy, bool IsMade)> components = [];
    /// <summary>
    /// Grows when Copy meets an object that has a different copy, which tells CopyIfItLeadsIntoTree
    /// whether its clone is needed.
    /// </summary>
    int waysIntoTree;

    public void Pair(object original, object copy) => copies[original] = copy;

    public Component MakeTwin(Component original, Node node)
    {
        var made = original.MakeTwin();
        var copy = made ?? (Component)RuntimeHelpers.GetUninitializedObject(original.GetType());
        // An uninitialised twin starts with both switches false. IsAlive goes first because the
        // Enabled setter throws without it, and Node follows because that setter would otherwise
        // call Lifecycle.Refresh.
        copy.IsAlive = true;
        copy.Enabled = original.Enabled;
        copy.Node = node;
        Pair(original, copy);
        components.Add((original, copy, made != null));
        return copy;
    }

    public void FillAll()
    {
        foreach (var (original, copy, isMade) in components)
            foreach (var field in CopiedField.Of(original.GetType()))
            {
                var value = field.Info.GetValue(original);
                // A twin from MakeTwin keeps what it made for itself; an uninitialised one has
                // nothing to keep, so all its fields are filled.
                if (isMade && field.IsOwn(value, field.Info.GetValue(copy))) continue;
                field.Info.SetValue(copy, field.LeadsOn ? Copy(value) : value);
            }
        foreach (var (original, copy, _) in components) copy.OnCopied(original);
    }

    /// <summary>Removes handlers that exist twice: copied from a living tree, and added once more by the copy as it came to life.</summary>
    public void DropDoubleHandlers()
    {
        // Delegates are equal if target and method are: a copied A plus an A added in OnEnable
        // gives [A, A], and Distinct leaves [A].
        foreach (var (_, copy, _) in components)
            foreach (var field in CopiedField.Of(copy.GetType()))
                if (field.Info.GetValue(copy) is MulticastDelegate handlers)
                    field.Info.SetValue(copy, Delegate.Combine([.. handlers.GetInvocationList().Distinct()]));
    }

    object? Copy(object? value)
    {
        if (value == null) return null;
        if (copies.TryGetValue(value, out var known))
        {
            if (known != value) waysIntoTree++;
            return known;
        }
        var type = value.GetType();
        // A node or component that gets here has no twin, so it lies outside the tree and stays
        // shared. Structs arrive boxed, and CopyFields writes into that box.
        return value switch
        {
            string or Node or Component or Scene => value,
            IWait or Task => null,
            Delegate handlers => CopyHandlers(handlers),
            Array array => CopyArray(array),
            _ when type.IsValueType => CopiedField.IsLeadingOn(type) ? CopyFields(value, value) : value,
            _ when CopiedField.ItemOf(type) is { } item => collectionOf.MakeGenericMethod(item).Invoke(this, [value]),
            _ when CopiedField.IsClosureOrRecord(type) => CopyIfItLeadsIntoTree(value),
            _ => value,
        };
    }

    object CopyFields(object from, object to)
    {
        foreach (var field in CopiedField.Of(from.GetType()))
            if (field.LeadsOn) field.Info.SetValue(to, Copy(field.Info.GetValue(from)));
        return to;
    }

    object CopyIfItLeadsIntoTree(object value)
    {
        var before = waysIntoTree;
        // Entered before its fields are followed, so that a cycle ends here. If the counter hasn't
        // moved, the clone is dropped and the original shared.
        var copy = copies[value] = cloneOf.Invoke(value, null)!;
        CopyFields(value, copy);
        return waysIntoTree > before ? copy : copies[value] = value;
    }

    Delegate? CopyHandlers(Delegate handlers)
    {
        Delegate? all = null;
        foreach (var handler in handlers.GetInvocationList())
        {
            // A static handler has a null target and is kept. A swapped target gets a new
            // delegate, and one that became null, such as a task, loses its handler.
            var target = Copy(handler.Target);
            if (target == handler.Target) all = Delegate.Combine(all, handler);
            else if (target != null) all = Delegate.Combine(all, handler.Method.CreateDelegate(handler.GetType(), target));
        }
        return all;
    }

    Array CopyArray(Array array)
    {
        var copy = (Array)array.Clone();
        copies[array] = copy;
        if (array.Rank == 1 && CopiedField.IsLeadingOn(array.GetType().GetElementType()!))
            for (var i = 0; i < array.Length; i++) copy.SetValue(Copy(array.GetValue(i)), i);
        return copy;
    }

    object CopyCollection<T>(IEnumerable<T> from)
    {
        var type = from.GetType();
        // Without the original's comparer, a copied set or dictionary could match keys
        // differently.
        var comparer = type.GetProperty("Comparer")?.GetValue(from);
        var copy = Activator.CreateInstance(type, comparer == null ? [] : [comparer])!;
        copies[from] = copy;
        // Drops items that became null, such as tasks, but keeps nulls that were there before. A
        // stack lists its newest item first, hence the reversal below.
        var items = from.Select(item => (Old: item, New: Copy(item))).Where(pair => pair.New != null || pair.Old == null)
            .Select(pair => (T)pair.New!);
        if (copy is ICollection<T> collection)
            foreach (var item in items) collection.Add(item);
        else if (copy is Queue<T> queue)
            foreach (var item in items) queue.Enqueue(item);
        else if (copy is Stack<T> stack)
            foreach (var item in items.Reverse()) stack.Push(item);
        return copy;
    }
}
