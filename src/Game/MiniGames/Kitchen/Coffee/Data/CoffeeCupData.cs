/*
 * Offers one cup per CoffeeCupType, whose number determines both the ID and the picture name.
 */
namespace Game.MiniGames.Kitchen.Coffee.Data;

enum CoffeeCupType
{
    CappuccinoCup = 0, DefaultCup = 1, HotChocolateCup = 2, LongCup = 3,
}

sealed record CoffeeCupData(CoffeeCupType CoffeeCupType, int Id = 0) : CoffeeComponentData
{
    public static readonly IReadOnlyList<CoffeeCupData> All = [.. Enum.GetValues<CoffeeCupType>().Select(type => new CoffeeCupData(type))];

    /// <summary>
    /// LongCup with Id 0 gives 30; CappuccinoCup gives "00", which parses to 0.
    /// </summary>
    public override int ID => GenerateID((int)CoffeeCupType, Id);

    /// <summary>The common beginning of the names of the cup's pictures.</summary>
    public string Picture => $"cup-{(int)CoffeeCupType}";
}
