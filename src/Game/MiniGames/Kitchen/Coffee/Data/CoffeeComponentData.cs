using System.Globalization;

namespace Game.MiniGames.Kitchen.Coffee.Data;

/// <summary>Something that the child picks. Two components are the same if their IDs are.</summary>
abstract record CoffeeComponentData
{
    public abstract int ID { get; }

    /// <summary>Joins the digits of all parts to one number: 1, 0 and 3 give 103.</summary>
    public static int GenerateID(params IReadOnlyList<int> parts) =>
        int.Parse(string.Concat(parts), CultureInfo.InvariantCulture);
}
