namespace Game.Kit.Extensions;

public static class CollectionExtensions
{
    extension<T>(IEnumerable<T> source)
    {
        /// <summary>Any of them; nothing if there is none.</summary>
        public T? PickRandom()
        {
            var all = source as IReadOnlyList<T> ?? [.. source];
            return all.Count > 0 ? Chance.Pick(all) : default;
        }

        /// <summary>Any that is not this one; nothing if there is no other.</summary>
        public T? PickRandomExcluding(T excluded) => source.Where(item => !EqualityComparer<T>.Default.Equals(item, excluded)).PickRandom();

        /// <summary>In an order left to chance.</summary>
        public List<T> Randomize()
        {
            List<T> all = [.. source];
            Chance.Shuffle(all);
            return all;
        }

        /// <summary>The one behind it; behind the last one, and behind one that isn't there, comes the first.</summary>
        public T GetNextOrFirst(T current)
        {
            List<T> all = [.. source];
            return all.Count > 0
                ? all[(all.LastIndexOf(current) + 1) % all.Count] : throw new ArgumentException($"There is no {typeof(T).Name}.");
        }
    }

    /// <summary>Any value of an enumeration but these.</summary>
    public static T EnumValueExcept<T>(params T[] excluded) where T : struct, Enum =>
        Enum.GetValues<T>().Except(excluded).ToArray() is { Length: > 0 } left
        ? Chance.Pick(left)
        : throw new ArgumentException("No values available after exclusion");
}
