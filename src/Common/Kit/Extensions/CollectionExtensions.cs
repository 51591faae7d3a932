namespace Common.Kit.Extensions;

public static class CollectionExtensions
{
    extension<T>(IEnumerable<T> source)
    {
        /// <summary>A random element; the default value if there is none.</summary>
        public T? PickRandom()
        {
            var all = source as IReadOnlyList<T> ?? [.. source];
            return all.Count > 0 ? Chance.Pick(all) : default;
        }

        /// <summary>A random element other than this one; the default value if there is no other.</summary>
        public T? PickRandomExcluding(T excluded) => source.Where(item => !EqualityComparer<T>.Default.Equals(item, excluded)).PickRandom();

        /// <summary>A copy in random order.</summary>
        public List<T> Randomize()
        {
            List<T> all = [.. source];
            Chance.Shuffle(all);
            return all;
        }

        /// <summary>The element after this one. After the last one, and after one that is not in the list, it is the first.</summary>
        public T GetNextOrFirst(T current)
        {
            List<T> all = [.. source];
            return all.Count > 0
                ? all[(all.LastIndexOf(current) + 1) % all.Count] : throw new ArgumentException($"There is no {typeof(T).Name}.");
        }
    }

    /// <summary>A random value of an enumeration, without the excluded ones.</summary>
    public static T EnumValueExcept<T>(params T[] excluded) where T : struct, Enum =>
        Enum.GetValues<T>().Except(excluded).ToArray() is { Length: > 0 } left
        ? Chance.Pick(left)
        : throw new ArgumentException("No values available after exclusion");
}
