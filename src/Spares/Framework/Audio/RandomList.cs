namespace Spares.Framework;

/// <summary>A list that returns its elements in a random order, each once before any is repeated.</summary>
public sealed class RandomList<T> : List<T>
{
    const int Never = -3;

    int last_shuffled = Never, index;

    public RandomList() { }

    public RandomList(IEnumerable<T> elements) : base(elements) { }

    /// <summary>The next element. The order stays the same when an element is added or removed.</summary>
    public T? Get()
    {
        if (Count == 0) return default;
        if (Math.Abs(last_shuffled - Count) >= 2)
        {
            this.ShuffleThis();
            (last_shuffled, index) = (Count, 0);
        }
        index = (index + 1) % Count;
        return this[index];
    }

    public void ForceShuffle() => last_shuffled = Never;
}
