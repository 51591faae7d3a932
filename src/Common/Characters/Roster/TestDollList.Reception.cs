namespace Common.Characters.Roster;

/// <summary>The way of the dolls to the floor and home again.</summary>
public sealed partial class TestDollList
{
    const float HalfADoll = 1.3f;

    /// <summary>The place beside the elevator's door, out of sight.</summary>
    static readonly Vector2 elevatorPlace = new(64, 0);

    /// <summary>
    /// Chooses another doll to be served if the present one isn't in a hall: one who is, or else, if the present one no longer exists, the
    /// first of the row.
    /// </summary>
    public void ServeSomebodyOfTheHall()
    {
        if (MainGameController.Instance is not { } game || SaveManager.GetSkinsForReception().Contains(game.currentDollSkin)) return;
        var next = SaveManager.GetSkinsForReception().LastOrDefault(id => Find(id) != null, -1);
        if (next < 0 && Find(game.currentDollSkin) == null) next = allChoiseDolls.FirstOrDefault()?.Index ?? -1;
        if (next >= 0) game.currentDollSkin = next;
    }

    /// <summary>
    /// Brings back the dolls that were in the reception, except for the one being served, whose place is kept. A doll for whom there is no
    /// room goes back into the row, and stays there.
    /// </summary>
    public void LoadDollsForReception()
    {
        if (MainGameController.Instance is not { } game || !game.IsTutorialFinidhed()) return;
        var free = Floor.MaxDollsInScene - (Find(game.currentDollSkin) == null ? 0 : 1);
        var saved = SaveManager.GetSkinsForReception().Where(id => id != game.currentDollSkin).ToList();
        var dolls = saved.Select(Find).OfType<ChoiseDoll>().Take(free).ToList();
        foreach (var id in saved.Except(dolls.Select(doll => doll.Index))) SaveManager.RemoveSkinForReception(id);
        for (var i = 0; i < dolls.Count; i++) Place(dolls[i], ActiveDollSpawnPositions.ElementAtOrDefault(i));
        OnReceptionChanged?.Invoke(false);
    }

    /// <param name="hide">Whether the doll comes by the elevator, and so starts out of sight.</param>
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

    /// <summary>The place where a lesson needs the first doll.</summary>
    public Vector2 TutorialPlace { get; set; } = new(-20.06f, 17.84f);

    public void SetDollToWorldTutorial(float time) => this.Invoke(() => SetDollToWorldTutorial(TutorialPlace), time);

    public void SetDollToWorldTutorial(Vector2 position)
    {
        if (allChoiseDolls.FirstOrDefault() is { } doll) Place(doll, position);
    }

    void Place(ChoiseDoll doll, Vector2 world, bool needInitialization = true)
    {
        if (Floor.ActiveDollsInReception.Any(there => there.SkinIndex == doll.Index)) return;
        doll.Leave();
        Floor.SetDoll(doll.Index, world, byDrag: false, needInitialization, doll.DollTypeBuy);
        Remember(doll);
    }

    /// <summary>
    /// Remembers that a doll is in a hall. The halls of all floors together hold as many as one; beyond that, the doll who has been on
    /// another floor longest goes back into the row.
    /// </summary>
    void Remember(ChoiseDoll doll)
    {
        SaveManager.AddSkinsForReception([doll.Index]);
        var saved = SaveManager.GetSkinsForReception();
        var away = saved.Except(Floor.ActiveDollsInReception.Select(there => there.SkinIndex)).Where(id => id != doll.Index).ToList();
        foreach (var id in away.Take(saved.Count - Floor.MaxDollsInScene)) SaveManager.RemoveSkinForReception(id);
    }

    void MoveDollByDrag(ChoiseDoll doll, Vector2 screen)
    {
        Floor.SetDoll(doll.Index, screen, byDrag: true, needInitialization: true, doll.DollTypeBuy);
        Remember(doll);
        OnReceptionChanged?.Invoke(true);
    }

    /// <summary>
    /// Called while a doll of the floor is carried about. Over the open row, the doll from its card stands in for it, in front of
    /// everything.
    /// </summary>
    /// <param name="feet">The point of the world where the doll's feet would be if there were no row.</param>
    /// <returns>Whether the doll from the card stands in.</returns>
    public bool CarryOverRow(DollsSkinController doll, Vector2 feet)
    {
        var isOver = Find(doll.SkinIndex) != null && Panel.IsOverRow(Camera.Main!.ToScreen(feet));
        if (isOver && doll.Doll.Enabled) Lifted.StandIn(Find(doll.SkinIndex)!.Doll, doll, Pointer.Position);
        else if (isOver) Lifted.Follow(Pointer.Position);
        else if (!doll.Doll.Enabled) Lifted.PutBack();
        doll.Doll.Enabled = !isOver;
        return isOver;
    }

    /// <summary>
    /// Called when a doll of the floor is let go. If half of it is over the open row, it returns to its card, and the caller takes it off
    /// the floor.
    /// </summary>
    public bool TryHidePersonInPanel(DollsSkinController doll, Vector2 feet)
    {
        if (!CarryOverRow(doll, feet)) return false;
        doll.Doll.Enabled = true;
        if (!Panel.IsOverRow(Camera.Main!.ToScreen(feet + new Vector2(0, HalfADoll))))
        {
            Lifted.PutBack();
            return false;
        }
        Activate(doll.SkinIndex);
        Panel.Scroll.ScrollTo(Find(doll.SkinIndex)!.Slot.Node);
        Lifted.GiveBack();
        return true;
    }

    /// <summary>Shows the card of a doll that has left the floor.</summary>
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
