namespace Common.Characters.Roster;

/// <summary>Knows when a hall is empty, so that the elevator has nobody to carry.</summary>
public sealed class ZeroPersonInScene : Component
{
    public static ZeroPersonInScene? Instance { get; private set; }

    public required IReceptionFloor Floor { get; init; }

    public bool IsZeroPersonInScene()
    {
        if (Floor.ActiveDollsInReception.Count > 0) return false;
        OvraDebug.Game.Log("<color=red>Zero person in scene = 0</color>");
        return true;
    }

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
