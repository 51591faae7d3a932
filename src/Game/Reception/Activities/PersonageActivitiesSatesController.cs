using Game.Reception.Visitors;

namespace Game.Reception.Activities;

/// <summary>What dolls do with each kind of thing.</summary>
public static class PersonageActivitiesSatesController
{
    /// <summary>Null: the doll does nothing with it.</summary>
    public static IActivityState? GetCurrentActionState(ActivityType activityType, PersonageController personageController) => null;

    /// <summary>What it does when the thing is taken away.</summary>
    public static IActivityState? GetCurrentBreakActionState(ActivityType activityType, PersonageController personageController) => null;
}
