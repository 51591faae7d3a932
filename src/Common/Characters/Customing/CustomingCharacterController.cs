/*
 * Links two choices: the current icon, set by tapping an icon, and the chosen character, set by
 * tapping one in the row. OkClick brings them together by filling or emptying the icon. Only the
 * number of characters is stored, so after loading each one starts with the look
 * CharacterAppereance.New.
 */
namespace Common.Characters.Customing;

/// <summary>A row of characters, at most twenty, from which the icons are filled. How many there are is kept in the preferences.</summary>
public sealed class CustomingCharacterController : Component
{
    const string CHARATER_COUNTER = "count_characters";
    const int Most = 20;
    const float Step = 5, Height = 2;

    static readonly Color activeColor = Color.Hex("#5FCF50"), disActivateColor = Color.Hex("#D3C4EC");

    readonly List<ChoosableCharacter> characters = [];
    CharacterIcon currentIcon = null!;
    ChoosableCharacter? chosenCharacter;

    public required IReadOnlyList<CharacterIcon> CurrentCharactersIcons { get; init; }
    public required Image Indicator { get; init; }

    /// <summary>The node that holds the row's characters.</summary>
    public required Node Scroller { get; init; }

    public IReadOnlyList<ChoosableCharacter> Characters => characters;

    protected override void OnStart()
    {
        foreach (var icon in CurrentCharactersIcons) icon.Click += ChooseIcon;
        // The order matters: loading makes at least one character, so the last one can be chosen
        // below, and the first icon becomes current before OkClick needs it. The list of icons
        // must not be empty.
        LoadCharacters();
        ChooseIcon(CurrentCharactersIcons[0]);
        chosenCharacter = characters[^1];
    }

    /// <summary>Restores the row. A stored number out of range is clamped.</summary>
    void LoadCharacters()
    {
        var count = Math.Clamp(Preferences.GetInt(CHARATER_COUNTER, 1), 1, Most);
        for (var i = 0; i < count; i++) SpawCharacter(i * Step);
        // Writes the number back, so that a stored 0 or 50 becomes 1 or 20.
        SaveValue();
    }

    void SpawCharacter(float x)
    {
        var node = Scroller.Add("Character", new(x, Height));
        node.Scale = new(DollBuilding.FloorSize * 1.6f);
        var shadow = node.Add("Shadow");
        // Undoes the FloorSize in the parent's scale, so the shadow is only 1.6 times its own
        // size.
        shadow.Scale = new(1 / DollBuilding.FloorSize);
        shadow.Add(new Sprite("floor4/doll-shadow", -1));
        // A random start keeps the characters from moving in step.
        node.Add(new Skeleton("doll", "front")).Play("idle_0").Time = Chance.Range(0f, 3);
        node.Add(new BoxCollider { Size = new(3, 8), Offset = new(0, 4), IsTrigger = true });
        var character = node.Add(new ChoosableCharacter());
        character.Click += ChooseCharacter;
        characters.Add(character);
    }

    void SaveValue() => Preferences.SetInt(CHARATER_COUNTER, characters.Count);

    public void AddCharacter()
    {
        if (characters.Count >= Most)
        {
            OvraDebug.Game.Log("YOU HAVE RICHED MAXIMUM CHARACTERS");
            return;
        }
        // Continues the spacing of the row: after characters at 0, 5 and 10 the next stands at 15.
        SpawCharacter(characters[^1].Node.X + Step);
        SaveValue();
    }

    /// <summary>Moves the chosen character into the current icon, or out of it.</summary>
    public void OkClick()
    {
        // Ok is a switch: it fills an empty icon and empties a filled one. The avatar is dressed
        // either way, but when the icon was just emptied it is hidden. To give a filled icon
        // another character, ok has to be clicked twice.
        currentIcon.Activate(!currentIcon.IsActive);
        ChangeIndicator(currentIcon.IsActive);
        if (chosenCharacter != null) currentIcon.ChangeAvatar(chosenCharacter.AppereanceData);
    }

    void ChangeIndicator(bool isActive) => Indicator.Tint = isActive ? activeColor : disActivateColor;

    /// <summary>
    /// The indicator has to follow the icon, since its colour tells whether the current one is
    /// filled.
    /// </summary>
    void ChooseIcon(CharacterIcon icon)
    {
        currentIcon = icon;
        foreach (var other in CurrentCharactersIcons) other.Selected.Active = other == icon;
        ChangeIndicator(icon.IsActive);
    }

    void ChooseCharacter(ChoosableCharacter character)
    {
        chosenCharacter = character;
        character.Node.Require<Skeleton>().Play("wave", loop: false);
        // The wave plays once; without the queued idle nothing would follow it.
        character.Node.Require<Skeleton>().Queue(0, "idle_0", loop: true);
    }
}
