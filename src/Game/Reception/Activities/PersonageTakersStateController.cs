using Game.Reception.Visitors;

namespace Game.Reception.Activities;

/// <summary>What dolls do on each kind of place.</summary>
public static class PersonageTakersStateController
{
    /// <summary>Null: the doll does nothing there.</summary>
    public static ITakerState? GetCurrentActionState(TakerType takerType, PersonageController personageController) => null;

    /// <summary>How it leaves.</summary>
    public static ITakerState? GetCurrentBreakActionState(TakerType takerType, PersonageController personageController) => null;
}
