using System.Globalization;

namespace Game.MiniGames.Kitchen.Popcorn;

/// <summary>The categories of things at the bucket.</summary>
enum PopCornCustomType { Bucket = 0, Drink = 1, Candy = 2, Syrup = 3, Berry = 4 }

enum BucketType { Square = 0, Circle = 1 }

enum DrinkType { Mug = 0, Cup = 1 }

enum CandyType
{
    Ellipse = 0, Heart = 1, RoundSpyral = 2, RoundWheel = 3, RoundWheelStar = 4, Star = 5, Caramel = 6, Chocolate = 7, Marmalade = 8,
    Meringue = 9,
}

/// <summary>One thing that the child can choose for its popcorn.</summary>
/// <param name="ID">The thing's number within its category.</param>
/// <param name="AdditionID">The group of the thing: the form of a bucket, the kind of a drink or a sweet.</param>
sealed record PopCornCustomItemData(PopCornCustomType CustomType, int ID, long AdditionID, string Picture)
{
    /// <summary>
    /// The numbers of buckets, of drinks, and of sweets of each kind. Buckets are square and round, drinks in a mug and in a cup by turns.
    /// </summary>
    const int Buckets = 8, Drinks = 6, Sweets = 2;

    /// <summary>The colours of the syrups, in the order of their bottles.</summary>
    static readonly Color[] syrups = Colours("#F23F5F", "#D98A2E", "#8A5240", "#9A6BF0", "#6CCB5A", "#FFA338");

    /// <summary>The colours of the powders, in the order of their berries.</summary>
    static readonly Color[] powders = Colours("#F0364F", "#6C80EC", "#F0487A", "#D81F43", "#7A52C0", "#8CCB45");

    /// <summary>Everything that can be chosen, by category.</summary>
    public static readonly ILookup<PopCornCustomType, PopCornCustomItemData> All = Everything().ToLookup(item => item.CustomType);

    public static PopCornCustomItemData DefaultBucket => All[PopCornCustomType.Bucket].First();

    public long SelfID => GenerateID((int)CustomType, ID);

    public long FullID => GenerateID(SelfID, AdditionID);

    /// <summary>The colour of a syrup or of a berry's powder.</summary>
    public Color Colour => CustomType == PopCornCustomType.Syrup ? syrups[ID] : powders[ID];

    public ChoiceItem Button => new(ID, CookingPopCornScene.Art[Picture]);

    /// <summary>Joins the digits of all numbers to one number.</summary>
    public static long GenerateID(params IReadOnlyList<long> numbers) =>
        long.Parse(string.Concat(numbers), CultureInfo.InvariantCulture);

    static Color[] Colours(params string[] all) => [.. all.Select(Color.Hex)];

    static IEnumerable<PopCornCustomItemData> Everything()
    {
        for (var i = 0; i < Buckets; i++)
            yield return new(PopCornCustomType.Bucket, i, (long)(i % 2 == 0 ? BucketType.Square : BucketType.Circle), $"bucket-{i}");
        for (var i = 0; i < Drinks; i++)
            yield return new(PopCornCustomType.Drink, i, (long)(i % 2 == 0 ? DrinkType.Mug : DrinkType.Cup), $"drink-{i}");
        foreach (int kind in Enum.GetValues<CandyType>())
            for (var i = 0; i < Sweets; i++) yield return new(PopCornCustomType.Candy, kind * Sweets + i, kind, $"candy-{kind}-{i}");
        for (var i = 0; i < syrups.Length; i++) yield return new(PopCornCustomType.Syrup, i, i, $"syrup-{i}");
        for (var i = 0; i < powders.Length; i++) yield return new(PopCornCustomType.Berry, i, i, $"berry-{i}");
    }
}
