using Game.Kit;
using Game.Reception.Visitors;

namespace Game.Characters.Roster;

/// <summary>
/// The player's dolls in their row: which card lies in which place, and which dolls are on the floor. What changes here is saved at once.
/// </summary>
public sealed class TestDollList : Component
{
    public const int MostDolls = 30;

    /// <summary>So many always stay.</summary>
    const int FewestDolls = 3;

    /// <summary>A greeting, see <see cref="PersonageAnimations.funAnimations"/>.</summary>
    const int Wave = 3;

    const string DeleteQuestion = "Are you sure you want to delete this character?";

    /// <summary>Beside the elevator's door, out of sight.</summary>
    static readonly Vector2 elevatorPlace = new(64, 0);

    readonly List<ChoiseDoll> allChoiseDolls = [];
    ChoiseDoll? selectedDoll, newDoll;
    VisualDollID? chosenSlot;

    /// <summary>A doll has come to the floor or left it. True: it was brought by hand, and the camera may go to it.</summary>
    public event Action<bool>? OnReceptionChanged;

    /// <summary>The player wants a new doll in an empty place.</summary>
    public event Action? OnSlotChosen;

    public required IReceptionFloor Floor { get; init; }
    public required IReadOnlyList<VisualDollID> Slots { get; init; }
    public required DollCards Cards { get; init; }
    public required TestShowButton Panel { get; init; }
    public required TestAskPanel AskPanel { get; init; }
    public required TestDragBack DragBack { get; init; }

    /// <summary>Where dolls stand when a floor starts, one after the other.</summary>
    public IReadOnlyList<Vector2> ActiveDollSpawnPositions { get; init; } = [];

    public IReadOnlyList<ChoiseDoll> Dolls => allChoiseDolls;

    /// <summary>Where the next doll's card will lie: in the chosen place if that is still empty, else in the first empty one.</summary>
    public VisualDollID? FreeSlot => chosenSlot is { IsEmpty: true } ? chosenSlot : Slots.FirstOrDefault(slot => slot.IsEmpty);

    /// <summary>No more can be made.</summary>
    public bool CheckDollsCount() => SaveManager.GetSkinCount() >= MostDolls;

    protected override void OnCreate()
    {
        foreach (var slot in Slots)
        {
            slot.OnDollShadow();
            slot.OnClickID += SetNewSiblingIndex;
        }
        Load();
        Panel.Scroll.Scrolled += ShowVisible;
    }

    /// <summary>Dolls that nobody sees need not move.</summary>
    void ShowVisible()
    {
        var view = Panel.Scroll.Node.Frame;
        foreach (var doll in allChoiseDolls)
        {
            var x = view.Node.FromWorld(doll.Slot.Node.WorldPosition).X;
            doll.Window.Active = x > view.Area.Min.X - DollCards.Size.X && x < view.Area.Max.X + DollCards.Size.X;
        }
    }

    /// <summary>A doll whose place is taken or gone gets another one.</summary>
    void Load()
    {
        var looks = SaveManager.GetSkinsList().Where(look => look.ID >= 0).Take(Slots.Count).ToList();
        foreach (var look in looks.ToList())
        {
            if (Slots.ElementAtOrDefault(look.SiblingIndex) is not { IsEmpty: true } slot) continue;
            AddCard(slot, look.ID, SaveManager.GetDollTypeBuy(look.ID));
            looks.Remove(look);
        }
        foreach (var look in looks) CreateDoll(look.ID, SaveManager.GetDollTypeBuy(look.ID));
    }

    ChoiseDoll AddCard(VisualDollID slot, int id, DollTypeBuy dollTypeBuy)
    {
        var card = Cards.Add(slot, id, dollTypeBuy);
        card.OnTap += ShowSelect;
        card.OnKill += KillDoll;
        card.Blocked += Panel.Tap;
        card.OnEndDraging += MoveDollByDrag;
        slot.OffDoll();
        allChoiseDolls.Add(card);
        return card;
    }

    public void SetNewSiblingIndex(VisualDollID slot)
    {
        chosenSlot = slot;
        OnSlotChosen?.Invoke();
    }

    /// <summary>Makes the card of a doll that has just been saved.</summary>
    public void CreateDoll(int index, DollTypeBuy dollTypeBuy)
    {
        if (FreeSlot is not { } slot) return;
        OvraDebug.Game.Log($"Create sibling index {slot.ID}");
        var card = AddCard(slot, index, dollTypeBuy);
        SaveManager.SetSiblingIndex(index, slot.ID, dollTypeBuy);
        SaveManager.SetDollTypeBuy(index, dollTypeBuy);
        newDoll = card;
    }

    /// <summary>The doll that was made last presents itself, once.</summary>
    public void ShowNewDoll()
    {
        if (newDoll is not { IsAlive: true } card) return;
        newDoll = null;
        Panel.Show();
        Panel.Scroll.ScrollTo(card.Slot.Node);
        card.Node.PunchScale(0.2f, 0.6f, 4);
        card.Node.AddStage("Welcome").Add(new Particles(Effects.Stars with { Area = new(1.8f) }));
        card.Doll.Node.Require<PersonageAnimationController>().FunAnimationThenIdle(Wave, PersonagePosition.STAY);
    }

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

    public void ShowSelect(ChoiseDoll choiseDoll)
    {
        if (allChoiseDolls.Count <= FewestDolls) return;
        HideSelect();
        selectedDoll = choiseDoll;
        choiseDoll.SelectedImage(true);
    }

    public void HideSelect()
    {
        selectedDoll?.SelectedImage(false);
        selectedDoll = null;
    }

    void KillDoll(ChoiseDoll doll) =>
        AskPanel.Show(LocalizationManager.GetString("delete_doll", DeleteQuestion), () => DeleteDoll(doll.Index), HideSelect, doll.Index);

    public void DeleteDoll(int index)
    {
        if (allChoiseDolls.Count <= FewestDolls || Find(index) is not { } doll) return;
        if (selectedDoll == doll) selectedDoll = null;
        allChoiseDolls.Remove(doll);
        doll.Slot.OnDollShadow();
        doll.Node.Destroy();
        SaveManager.DeleteSkinVariant(index);
        SaveManager.DeleteCharacterData(index);
        RemoveDollsForReception(index);
    }

    ChoiseDoll? Find(int index) => allChoiseDolls.Find(doll => doll.Index == index);
}
