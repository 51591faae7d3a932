namespace Common.Characters.Roster;

/// <summary>
/// The player's dolls in their row: which card lies in which place, and which dolls are on the floor. What changes here is saved at once.
/// </summary>
public sealed partial class TestDollList : Component
{
    public const int MostDolls = 30;

    /// <summary>The number of empty places that are shown for new dolls.</summary>
    const int EmptySlots = 2;

    /// <summary>The number of cards between the row's start and its middle.</summary>
    const int HalfOfView = 4;

    /// <summary>The number of dolls that can't be thrown away.</summary>
    internal const int FewestDolls = 3;

    const string DeleteQuestion = "Are you sure you want to delete this character?";

    readonly List<ChoiseDoll> allChoiseDolls = [];
    ChoiseDoll? selectedDoll, newDoll;
    VisualDollID? chosenSlot;
    bool isOverFloor;

    /// <summary>A doll has come to the floor or left it. True if the player brought it by hand, so that the camera may go to it.</summary>
    public event Action<bool>? OnReceptionChanged;

    /// <summary>The player has chosen an empty place for a new doll.</summary>
    public event Action? OnSlotChosen;

    /// <summary>The player has pressed the face of a doll that is on the floor, and looks for her.</summary>
    public event Action<int>? OnAwayChosen;

    public required IReceptionFloor Floor { get; init; }
    public required IReadOnlyList<VisualDollID> Slots { get; init; }
    public required DollCards Cards { get; init; }
    public required LiftedDoll Lifted { get; init; }
    public required TestShowButton Panel { get; init; }
    public required TestAskPanel AskPanel { get; init; }
    public required TestDragBack DragBack { get; init; }

    /// <summary>The places where dolls stand when a floor starts, filled in this order.</summary>
    public IReadOnlyList<Vector2> ActiveDollSpawnPositions { get; init; } = [];

    public IReadOnlyList<ChoiseDoll> Dolls => allChoiseDolls;

    /// <summary>Where the next doll's card will lie: in the chosen place if that is still empty, else in the first empty one.</summary>
    public VisualDollID? FreeSlot => chosenSlot is { IsEmpty: true } ? chosenSlot : Slots.FirstOrDefault(slot => slot.IsEmpty);

    /// <summary>Whether the player has as many dolls as there can be.</summary>
    public bool CheckDollsCount() => SaveManager.GetSkinCount() >= MostDolls;

    protected override void OnCreate()
    {
        foreach (var slot in Slots)
        {
            slot.OnDollShadow();
            slot.OnClickID += SetNewSiblingIndex;
            slot.OnAwayClicked += doll => OnAwayChosen?.Invoke(doll);
        }
        Load();
        Panel.Scroll.Scrolled += ShowVisible;
    }

    protected override void OnStart() => OnReceptionChanged += _ => DimCards();

    void DimCards()
    {
        var isFull = Floor.ActiveDollsInReception.Count >= Floor.MaxDollsInScene;
        foreach (var card in allChoiseDolls) card.Dim(isFull);
    }

    protected override void OnUpdate()
    {
        var isOut = Lifted.IsFromRow && !Panel.IsOverRow(Lifted.PlaceOnScreen);
        if (isOut || isOverFloor) Floor.ShowPlaceFor(isOut ? Lifted.PlaceOnScreen : null);
        isOverFloor = isOut;
    }

    protected override void OnEnable()
    {
        TestShowButton.OnShowPanel += DimCards;
        TestShowButton.OnHidePanel += HideSelect;
        TestShowButton.OnShowPanel += ShowFirstAtHome;
    }

    protected override void OnDisable()
    {
        TestShowButton.OnShowPanel -= DimCards;
        TestShowButton.OnHidePanel -= HideSelect;
        TestShowButton.OnShowPanel -= ShowFirstAtHome;
    }

    /// <summary>Deactivates the dolls whose cards are out of view, to save their movement.</summary>
    void ShowVisible()
    {
        var view = Panel.Scroll.Node.Frame;
        foreach (var doll in allChoiseDolls)
        {
            var x = view.Node.FromWorld(doll.Slot.Node.WorldPosition).X;
            doll.Window.Active = x > view.Area.Min.X - DollCards.Size.X && x < view.Area.Max.X + DollCards.Size.X;
        }
    }

    /// <summary>Reads the saved dolls into the row. A doll whose place is taken or gone gets another one.</summary>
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
        ShowSlots();
    }

    /// <summary>Shows the places that are taken, and the next empty ones, so that a new doll comes beside the others.</summary>
    void ShowSlots()
    {
        var empty = 0;
        foreach (var slot in Slots) slot.Node.Active = !slot.IsEmpty || empty++ < EmptySlots;
    }

    /// <summary>Scrolls the row to the first doll that isn't on the floor.</summary>
    void ShowFirstAtHome()
    {
        var seen = Slots.Where(slot => slot.Node.Active).ToList();
        var first = seen.FindIndex(slot => allChoiseDolls.Exists(doll => doll.Slot == slot && doll.Node.Active));
        if (first > 0) Panel.Scroll.ScrollTo(seen[Math.Min(first + HalfOfView, seen.Count - 1)].Node);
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
        ShowSlots();
    }

    /// <summary>Scrolls to the doll that was made last and lets it present itself, once.</summary>
    public void ShowNewDoll()
    {
        if (newDoll is not { IsAlive: true } card) return;
        newDoll = null;
        Panel.Show();
        DimCards(); // the row may have been open all the while
        Panel.Scroll.ScrollTo(card.Slot.Node);
        card.Node.PunchScale(0.2f, 0.6f, 4);
        card.Node.AddStage("Welcome").Add(new Particles(Effects.Stars with { Area = new(1.8f) }));
        card.Doll.Node.Require<PersonageAnimationController>().FunAnimationThenIdle(Feeling.Wave, PersonagePosition.STAY);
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
        NailPolish.Forget(index);
        Swimwear.Forget(index);
        SaveManager.DeleteCharacterData(index);
        RemoveDollsForReception(index);
        ShowSlots();
        Panel.Scroll.Content.Node.Get<Layout>()?.Arrange();
        ShowVisible(); // the others have moved up without scrolling
    }

    ChoiseDoll? Find(int index) => allChoiseDolls.Find(doll => doll.Index == index);
}
