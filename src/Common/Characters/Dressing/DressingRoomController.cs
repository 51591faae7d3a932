namespace Common.Characters.Dressing;

/// <summary>
/// The player chooses an exclusive doll and dresses it. Three different things that belong to one doll make its combination: the rest of
/// its things leave the wardrobe, and those of the doll before come back.
/// </summary>
public sealed class DressingRoomController : Component
{
    const int Combination = 3;

    readonly HashSet<(TypeSetOnPersItems, string)> tapped = [];
    OriginalDollType oldExclusiveType = OriginalDollType.NONE;

    public required IReadOnlyList<Person> Persons { get; init; }
    public required IReadOnlyList<ClothCreateController> AllCreateControllers { get; init; }
    public required TypeOfClothController TypeBar { get; init; }

    public Person? CurrentPerson { get; private set; }

    protected override void OnCreate()
    {
        foreach (var panel in AllCreateControllers)
            foreach (var cloth in panel.Clothes) cloth.TapOn += OnCloth_tapOn;
    }

    protected override void OnStart() => ActivatePersonage(Persons[0].Data.Type);

    /// <summary>Brings another doll to the stage; the things tapped for a combination start anew.</summary>
    public void ActivatePersonage(OriginalDollType person)
    {
        CurrentPerson?.ActivatePerson(false);
        CurrentPerson = Persons.FirstOrDefault(other => other.Data.Type == person);
        CurrentPerson?.ActivatePerson(true);
        tapped.Clear();
        TypeBar.ShowTypeCloathGO();
    }

    void OnCloth_tapOn(Cloth cloth)
    {
        AudioController.PlaySound("sfx_intarface_taps");
        CurrentPerson?.ChangeElement(cloth.Type, cloth.Name);
        var completed = CheckExclusiveCombination(cloth);
        if (completed == OriginalDollType.NONE || completed == oldExclusiveType) return;
        CurrentPerson?.Greet("cheer");
        foreach (var panel in AllCreateControllers)
        {
            panel.ShowClothesByPersonageType(oldExclusiveType, true);
            panel.ShowClothesByPersonageType(completed, false);
        }
        oldExclusiveType = completed;
    }

    /// <summary>Returns the doll whose combination this thing completes.</summary>
    OriginalDollType CheckExclusiveCombination(Cloth cloth)
    {
        tapped.Add((cloth.Type, cloth.Name));
        return Persons.Select(person => person.Data)
            .FirstOrDefault(doll => doll.Has(cloth.Type, cloth.Name)
                && tapped.Count(thing => doll.Has(thing.Item1, thing.Item2)) >= Combination)?.Type ?? OriginalDollType.NONE;
    }
}
