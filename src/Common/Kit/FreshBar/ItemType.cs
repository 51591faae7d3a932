/*
 * Tells a Slot which ingredient it stands for: the slot passes this value to its SetItem listeners
 * when a piece arrives, and doesn't pulse its picture for Honey.
 */
namespace Common.Kit.FreshBar;

/// <summary>The ingredients of the fresh bar.</summary>
enum ItemType
{
    Cucumber = 0, Spinach = 1, Lemon = 2, Carrot = 3, Pineapple = 4, Orange = 5, Pumpkin = 6, Milk = 7, Cinnamon = 8, Tomatoes = 9,
    Pepper = 10, Broccoli = 11, Celery = 12, Honey = 13, Parsley = 14, Beet = 15, Banana = 16, Pear = 17, Kiwi_fruit = 18, Ice = 19,
    Melon = 20, Apricot = 21, Apple = 22, Peach = 23, Mango = 24, Avocado = 25, Olives = 26, Cheese = 27, Lettuce = 28, Onion = 29,
    Salt = 30, White_meat = 31, Crackers = 32, Parmesan = 33, Eggs = 34, Shrimps = 35, Cabbage = 36, Salmon = 37, Creamy_cheese = 38,
    Mozzarella = 39, Basil = 40, Raddish = 41, Bread = 42, Tuna = 43, Raspberry = 44, Blueberry = 45, Nuts = 46, Chicken = 47,
    /// <summary>
    /// None is 55, not zero, so a Slot whose Type was never set reads as Cucumber. Tomato (48) and
    /// Tomatoes (9) are different values, as are Carrot_1 and Carrot.
    /// </summary>
    Tomato = 48, Watermelon = 49, Grapefruit = 50, Zucchini = 51, Olive_oil = 52, Souce = 53, Carrot_1 = 54, None = 55,
}
