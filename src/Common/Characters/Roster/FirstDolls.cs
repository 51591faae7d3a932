namespace Common.Characters.Roster;

/// <summary>Who has made a doll of her own finds friends for her in the house: some in their row, a few already in the hall.</summary>
public static class FirstDolls
{
    const int Friends = 8, InTheHall = 4;

    public static void Welcome()
    {
        if (SaveManager.GetSkinCount() >= TestDollList.FewestDolls) return; // they have come already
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
