/*
 * Picks a drink by the seed, follows the hints until it is made, and compares the glass with a
 * table of what belongs in each drink.
 */
using Game.MiniGames.Seasons.Drinks;

namespace Walks.Seasons;

/// <summary>A drink of the winter kitchen. The seed chooses which of the eight.</summary>
sealed class EventDrink : FeastDish
{
    protected override Dishes Kind => Dishes.WinterJuecs;

    /// <summary>
    /// Seed 1 gives the value 0 and seed 9 gives it again; the cast needs enum values that run from
    /// 0 without gaps.
    /// </summary>
    DrinkType Drink => (DrinkType)((Seed - 1) % Enum.GetValues<DrinkType>().Length);

    protected override void Play(Child child)
    {
        child.Choose(World.Scene!.Root.GetBelow<CardList>()!, (int)Drink);
        child.PlayAlong();
        Check(child, child.Find("Glass").Require<Glass>());
    }

    /// <summary>Checks that the right drink fills the chosen mug, with all its toppings.</summary>
    void Check(Child child, Glass glass)
    {
        // Each row holds the number of layers, the tint of the liquid and the toppings, parted by
        // spaces; the last row serves the drink not named above.
        var (layers, drink, toppings) = Drink switch
        {
            DrinkType.CoffeeWithMilk => (3, "#F6E2C4", "cream coffeedecoration"),
            DrinkType.CocoaWithMarshmallows => (1, "#9B6040", "marshmallow cream tubule"),
            DrinkType.HotChocolateWithCream => (1, "#5F3426", "hotcream hotdecoration hottubule"),
            DrinkType.FruitMocktail => (1, "#F4557C", "fruit tubule"),
            DrinkType.Eggnog => (1, "#FFE3A0", "lollipop candy"),
            DrinkType.TeaWithHoneyAndCinnamon => (1, "#F0A030", "lemon cinnamon"),
            DrinkType.OrangeHotMocktail => (1, "#FFA033", "orange cinnamon"),
            _ => (1, "#EDBE84", "cream milk-cookie milk-decoration milk-wafer-tubes"),
        };
        var seen = child.Sees(glass.Node);
        child.Expect(glass.Kind == child.Chosen["Mugs"], "it is another mug");
        child.Expect(glass.Layers.Count == layers && glass.Liquid.Level > 0.8f, "there is not enough in the mug");
        child.Expect(glass.Liquid.Tint == Color.Hex(drink), $"{glass.Liquid.Tint} is not the colour of {Drink}");
        // The last two characters of a picture's name are cut off before the comparison, so
        // lemon-1 would count as lemon, while hotcream doesn't count as cream.
        foreach (var topping in toppings.Split(' '))
            child.Expect(seen.Any(picture => picture[..^2] == topping), $"there is no {topping} on it");
    }
}
