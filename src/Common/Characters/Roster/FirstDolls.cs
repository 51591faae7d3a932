namespace Common.Characters.Roster;

/// <summary>
/// Brings friends into the house for a player who has made the first doll: some lie in the row, a few stand in the hall already.
/// </summary>
public static class FirstDolls
{
    const int Friends = 8, InTheHall = 4;

    public static void Welcome()
    {
        if (SaveManager.GetSkinCount() >= TestDollList.FewestDolls) return; // the friends have come already
        while (SaveManager.GetSkinCount() < Friends)
        {
            var id = SaveManager.GetFreeId();
            SaveManager.SetSkinVariant(ReadyDolls.Look(id));
            SaveManager.SetSiblingIndex(id, id, DollTypeBuy.Common);
            SaveManager.SetDollTypeBuy(id, DollTypeBuy.Common);
        }
        SaveManager.AddSkinsForReception([.. SaveManager.GetAllUserSkinsIndexes().Take(InTheHall)]);
    }
}
