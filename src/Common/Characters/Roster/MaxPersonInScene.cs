namespace Common.Characters.Roster;

/// <summary>Knows when a hall is full.</summary>
public sealed class MaxPersonInScene : Component
{
    /// <summary>The player wanted to bring one doll more than the hall holds.</summary>
    public static event Action? OnMaxPersonInSceneReached;

    public static MaxPersonInScene? Instance { get; private set; }

    public required IReceptionFloor Floor { get; init; }

    /// <summary>Tells whether the hall is full, and announces it if so. Call it once for each doll that is to come.</summary>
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
