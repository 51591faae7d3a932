namespace Game.Characters.Roster;

/// <summary>A new player finds friends in the house: some in their row, a few already in the hall.</summary>
public static class FirstDolls
{
    const int Friends = 8, InTheHall = 4;

    public static void Welcome()
    {
        if (SaveManager.GetSkinCount() > 0) return;
        for (var id = 0; id < Friends; id++)
        {
            SaveManager.SetSkinVariant(ReadyDolls.Look(id));
            SaveManager.SetSiblingIndex(id, id, DollTypeBuy.Common);
            SaveManager.SetDollTypeBuy(id, DollTypeBuy.Common);
        }
        SaveManager.AddSkinsForReception([.. Enumerable.Range(0, InTheHall)]);
    }
}
