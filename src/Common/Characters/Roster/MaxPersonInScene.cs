namespace Common.Characters.Roster;

/// <summary>Knows when a hall is full.</summary>
public sealed class MaxPersonInScene : Component
{
    /// <summary>Someone wanted to bring one doll too many.</summary>
    public static event Action? OnMaxPersonInSceneReached;

    public static MaxPersonInScene? Instance { get; private set; }

    public required IReceptionFloor Floor { get; init; }

    /// <summary>Asked once for each doll that is to come: a full hall is announced.</summary>
    public bool IsMaxPerson()
    {
        var dolls = Floor.ActiveDollsInReception.Count;
        if (dolls < Floor.MaxDollsInScene)
        {
            OvraDebug.Game.Log($"<color=red>Person in scene = </color>{dolls}");
            return false;
        }
        OvraDebug.Game.Log($"<color=red>Max person in scene reached = </color>{Floor.MaxDollsInScene}");
        OnMaxPersonInSceneReached?.Invoke();
        return true;
    }

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
