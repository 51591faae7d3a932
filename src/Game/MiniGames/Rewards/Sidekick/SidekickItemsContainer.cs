namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>The sidekicks in one machine. They stay the same until they are won or shuffled, even after a restart.</summary>
/// <param name="prefsKey">The machine's own key in the preferences.</param>
/// <param name="guaranteedItems">The rarity in each slot.</param>
sealed class SidekickItemsContainer(string prefsKey, IReadOnlyList<Rarity> guaranteedItems)
{
    readonly List<int> itemIDs = [];

    public IReadOnlyList<int> ItemIDs => itemIDs;

    /// <summary>Reads the stored sidekicks. If one is missing or no longer exists, all are drawn anew.</summary>
    public void Load()
    {
        itemIDs.Clear();
        itemIDs.AddRange(guaranteedItems.Select((_, slot) => Preferences.GetInt(prefsKey + slot, -1)));
        if (!itemIDs.TrueForAll(SidekickSystem.IsExist)) GetNewRandomItems();
    }

    public void GetNewRandomItems()
    {
        List<SidekickItemInfo> all = [.. SidekickSystem.GetAllItemsInfo()];
        Chance.Shuffle(all);
        itemIDs.Clear();
        foreach (var rarity in guaranteedItems)
        {
            // If a rarity has fewer sidekicks than slots, any other sidekick is taken.
            var item = all.Find(item => item.Rarity == rarity) ?? all[0];
            all.Remove(item);
            itemIDs.Add(item.ID);
        }
        for (var slot = 0; slot < itemIDs.Count; slot++) Preferences.SetInt(prefsKey + slot, itemIDs[slot]);
    }
}
