namespace Common.Infrastructure;

/// <summary>What the fresh bar serves. The numbers are stored.</summary>
public enum DishType { Fresh = 0, Salads = 1, Sandwich = 2, Smoothie = 3, Cake = 4, Cookie = 5 }

/// <summary>Stores the dish that was chosen on the floor until it is served.</summary>
public static class PickedDish
{
    public const string Key = "DishKey", FeastKey = "HalloweenDishKey";

    public static void Forget()
    {
        Preferences.DeleteKey(Key);
        Preferences.DeleteKey(FeastKey);
    }
}
