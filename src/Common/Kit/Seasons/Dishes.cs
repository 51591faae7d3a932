namespace Common.Kit.Seasons;

/// <summary>What the fresh bar serves at Halloween and in winter. The numbers are stored.</summary>
public enum Dishes
{
    None = 0,
    Cookies = 1,
    Cupcake = 2,
    Juces = 3,
    Pumpkins = 4,
    Sweetmeats = 5,
    WinterCookies = 6,
    WinterJuecs = 7,
    WinterCupcake = 8,
    WinterSweet = 9,
    WinterCandy = 10,
}

public static class HalloweenDishKeys
{
    public const string SelectedDishKey = PickedDish.FeastKey;
}
