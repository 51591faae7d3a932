using System.Globalization;

namespace Game.MiniGames.Kitchen.Coffee.Data;

/// <summary>Something that the child picks. What is picked and what is wanted are the same if their numbers are.</summary>
abstract record CoffeeComponentData
{
    public abstract int ID { get; }

    /// <summary>Writes the parts one behind the other: 1, 0 and 3 give 103.</summary>
    public static int GenerateID(params IReadOnlyList<int> parts) =>
        int.Parse(string.Concat(parts), CultureInfo.InvariantCulture);
}
