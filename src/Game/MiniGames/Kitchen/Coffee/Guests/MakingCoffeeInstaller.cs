using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Guests;

/// <summary>
/// Gives each guest a coffee of its own and a look: the doll that the child has brought, another of its dolls, and strangers.
/// </summary>
sealed class MakingCoffeeInstaller(IReadOnlyList<CoffeeReceiptData> coffeeReceipts, FashionChangeItemsBySkinsData randomizeVisitorData,
    MakingCoffeeWishService wishService, MakingCoffeeConstructorByReceipt constructor)
{
    /// <summary>Distributes coffees and looks. A guest for whom no recipe is left stays away.</summary>
    public void InstallCharacterVisitors(IReadOnlyList<MakingCoffeeCharacter> characters)
    {
        var (receipts, visitors, dolls) = (coffeeReceipts.ToList(), characters.ToList(), DollIndexes());
        while (receipts.Count > 0 && visitors.Count > 0)
        {
            var (receipt, visitor) = (Take(receipts), Take(visitors));
            if (dolls.Count > 0) visitor.Init(receipt, Take(dolls), wishService, constructor);
            else visitor.InitRandomizeEquip(receipt, randomizeVisitorData, wishService, constructor);
        }
    }

    static List<int> DollIndexes()
    {
        var current = MainGameController.Instance?.currentDollSkin ?? 0;
        List<int> all = [current];
        if (SaveManager.GetSkinCount() > 1) all.Add(SaveManager.GetAllUserSkinsIndexes().PickRandomExcluding(current));
        return all;
    }

    static T Take<T>(List<T> list)
    {
        var taken = Chance.Pick(list);
        list.Remove(taken);
        return taken;
    }
}
