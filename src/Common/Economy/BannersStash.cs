/*
 * Keeps one count per rarity in the preferences; adding and removing read the stored number and
 * write the new one back.
 */
namespace Common.Economy;

/// <summary>The balls that the player was given. Each opens a machine of its kind.</summary>
public static class BannersStash
{
    /// <summary>
    /// The rarity's text completes the key, so renaming a rarity would orphan its saved count.
    /// </summary>
    const string BANNER_COUNT_SAVE_KEY = "SIDEKICK_BANNER_";

    public static int GetFromStashNumber(Rarity rarity) => Preferences.GetInt(BANNER_COUNT_SAVE_KEY + rarity);

    public static void AddToStash(Rarity rarity, int number)
    {
        if (number < 1) throw new ArgumentOutOfRangeException(nameof(number), number, "Can't add negative or equal to zero number");
        Set(rarity, GetFromStashNumber(rarity) + number);
    }

    public static void RemoveOneFromStash(Rarity rarity)
    {
        // Throws before anything is written, so an empty stash stays at 0.
        if (GetFromStashNumber(rarity) < 1) throw new InvalidOperationException("Can't remove element from stash because number is zero");
        Set(rarity, GetFromStashNumber(rarity) - 1);
    }

    static void Set(Rarity rarity, int number) => Preferences.SetInt(BANNER_COUNT_SAVE_KEY + rarity, number);
}
