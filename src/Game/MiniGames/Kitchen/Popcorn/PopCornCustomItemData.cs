using System.Globalization;
using Game.Kit.Panels;

namespace Game.MiniGames.Kitchen.Popcorn;

/// <summary>The categories of things at the bucket.</summary>
enum PopCornCustomType { Bucket = 0, Drink = 1, Candy = 2, Syrup = 3, Berry = 4 }

enum BucketType { Square = 0, Circle = 1 }

enum DrinkType { Mug = 0, Cup = 1 }

enum CandyType
{
    Ellipse = 0, Heart = 1, RoundSpyral = 2, RoundWheel = 3, RoundWheelStar = 4, Star = 5, Caramel = 6, Chocolate = 7, Marmalade = 8, Meringue = 9,
}

/// <summary>One thing that the child can choose for its popcorn.</summary>
/// <param name="ID">Counts within the category.</param>
/// <param name="AdditionID">The form of a bucket, the kind of a drink or a sweet: those of one number are a group.</param>
sealed record PopCornCustomItemData(PopCornCustomType CustomType, int ID, long AdditionID, string Picture)
{
    const int Sweets = 2;

    /// <summary>The colours of the syrups, in the order of their bottles.</summary>
    static readonly Color[] syrups =
        [Color.Hex("#F23F5F"), Color.Hex("#D98A2E"), Color.Hex("#8A5240"), Color.Hex("#9A6BF0"), Color.Hex("#6CCB5A"), Color.Hex("#FFA338")];

    /// <summary>The colours of the powders, in the order of their berries.</summary>
    static readonly Color[] powders =
        [Color.Hex("#F0364F"), Color.Hex("#6C80EC"), Color.Hex("#F0487A"), Color.Hex("#D81F43"), Color.Hex("#7A52C0"), Color.Hex("#8CCB45")];

    /// <summary>Everything that can be chosen, by category.</summary>
    public static readonly ILookup<PopCornCustomType, PopCornCustomItemData> All = Everything().ToLookup(item => item.CustomType);

    public static PopCornCustomItemData DefaultBucket => All[PopCornCustomType.Bucket].First();

    public long SelfID => GenerateID((int)CustomType, ID);

    public long FullID => GenerateID(SelfID, AdditionID);

    /// <summary>Of a syrup or a berry's powder.</summary>
    public Color Colour => CustomType == PopCornCustomType.Syrup ? syrups[ID] : powders[ID];

    public ChoiceItem Button => new(ID, CookingPopCornScene.Art[Picture]);

    /// <summary>The digits of all numbers, one after the other.</summary>
    public static long GenerateID(params ReadOnlySpan<long> numbers)
    {
        var digits = "";
        foreach (var number in numbers) digits += number.ToString(CultureInfo.InvariantCulture);
        return long.Parse(digits, CultureInfo.InvariantCulture);
    }

    static IEnumerable<PopCornCustomItemData> Everything()
    {
        for (var i = 0; i < 8; i++) yield return new(PopCornCustomType.Bucket, i, (int)(i % 2 == 0 ? BucketType.Square : BucketType.Circle), $"bucket-{i}");
        for (var i = 0; i < 6; i++) yield return new(PopCornCustomType.Drink, i, (int)(i % 2 == 0 ? DrinkType.Mug : DrinkType.Cup), $"drink-{i}");
        foreach (var kind in Enum.GetValues<CandyType>())
            for (var i = 0; i < Sweets; i++) yield return new(PopCornCustomType.Candy, (int)kind * Sweets + i, (int)kind, $"candy-{(int)kind}-{i}");
        for (var i = 0; i < syrups.Length; i++) yield return new(PopCornCustomType.Syrup, i, i, $"syrup-{i}");
        for (var i = 0; i < powders.Length; i++) yield return new(PopCornCustomType.Berry, i, i, $"berry-{i}");
    }
}
