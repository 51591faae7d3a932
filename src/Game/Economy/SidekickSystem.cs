namespace Game.Economy;

public enum Rarity { None = 0, Common = 1, Uncommon = 2, Rare = 3 }

/// <summary>Which sidekicks the player has won.</summary>
public static class SidekickSystem
{
    const string SAVE_KEY = "SidekickSystem-";

    public static bool IsUnlocked(int id) => Preferences.GetInt(SAVE_KEY + id) == 1;
}
