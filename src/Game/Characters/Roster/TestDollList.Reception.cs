namespace Game.Characters.Roster;

/// <summary>The way of the dolls to the floor and home again.</summary>
public sealed partial class TestDollList
{
    /// <summary>Beside the elevator's door, out of sight.</summary>
    static readonly Vector2 elevatorPlace = new(64, 0);

    /// <summary>Brings back the dolls that were in the reception, but for the one being served. That one has its place kept.</summary>
    public void LoadDollsForReception()
    {
        if (MainGameController.Instance is not { } game || !game.IsTutorialFinidhed()) return;
        var free = Floor.MaxDollsInScene - (Find(game.currentDollSkin) == null ? 0 : 1);
        var dolls = SaveManager.GetSkinsForReception().Where(id => id != game.currentDollSkin).Select(Find).OfType<ChoiseDoll>().Take(free).ToList();
        for (var i = 0; i < dolls.Count; i++) Place(dolls[i], ActiveDollSpawnPositions.ElementAtOrDefault(i));
        OnReceptionChanged?.Invoke(false);
    }

    /// <param name="hide">It comes by the elevator.</param>
    public void LoadCurrentDollForReception(bool hide)
    {
        if (MainGameController.Instance is not { } game || !game.IsTutorialFinidhed()) return;
        if (Find(game.currentDollSkin) is { } doll) Place(doll, hide ? elevatorPlace : default);
        OnReceptionChanged?.Invoke(false);
    }

    public void ActivateDoll(int index)
    {
        if (Find(index) is not { } doll) return;
        Place(doll, default, needInitialization: false);
        OnReceptionChanged?.Invoke(false);
    }

    public void SetDollToWorldTutorial(Vector2 position)
    {
        if (allChoiseDolls.FirstOrDefault() is { } doll) Place(doll, position);
    }

    void Place(ChoiseDoll doll, Vector2 world, bool needInitialization = true)
    {
        if (Floor.ActiveDollsInReception.Any(there => there.SkinIndex == doll.Index)) return;
        doll.Leave();
        Floor.SetDoll(doll.Index, world, byDrag: false, needInitialization, doll.DollTypeBuy);
        SaveManager.AddSkinsForReception([doll.Index]);
    }

    void MoveDollByDrag(ChoiseDoll doll, Vector2 screen)
    {
        Floor.SetDoll(doll.Index, screen, byDrag: true, needInitialization: true, doll.DollTypeBuy);
        SaveManager.AddSkinsForReception([doll.Index]);
        OnReceptionChanged?.Invoke(true);
    }

    /// <summary>
    /// A doll of the floor was let go: over the open panel it returns to its card, and whoever moves it takes it off the floor.
    /// </summary>
    public bool TryHidePersonInPanel(DollsSkinController doll)
    {
        if (!Panel.IsShowPanel || !Panel.IsOver(Camera.Main!.ToScreen(doll.Doll.PointToWorld("hold")))) return false;
        Activate(doll.SkinIndex);
        return true;
    }

    /// <summary>The doll has left the floor: its card is there again.</summary>
    public void Activate(int index)
    {
        Find(index)?.VisualActivate();
        RemoveDollsForReception(index);
    }

    public void RemoveDollsForReception(int index)
    {
        SaveManager.RemoveSkinForReception(index);
        Floor.RemoveDoll(index);
        OnReceptionChanged?.Invoke(false);
    }
}
