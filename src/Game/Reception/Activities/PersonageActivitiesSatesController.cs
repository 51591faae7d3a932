using Game.Reception.Activities.Items;
using Game.Reception.Dolls;

namespace Game.Reception.Activities;

/// <summary>Finds what dolls do with each kind of thing, see <see cref="ItemKinds"/>.</summary>
public static class PersonageActivitiesSatesController
{
    /// <summary>What a doll does with a thing; null if nothing.</summary>
    public static IActivityState? GetCurrentActionState(ActivityType activityType, PersonageController personageController) =>
        ItemKinds.Find(activityType)?.Use switch
        {
            null => null,
            { Play: { } play } => play(personageController),
            { IsCarried: true } use => new CarryItemState(personageController, use),
            var use => new UseItemState(personageController, use),
        };

    /// <summary>What a doll does when the thing is taken away.</summary>
    public static IActivityState GetCurrentBreakActionState(ActivityType activityType, PersonageController personageController)
    {
        var use = ItemKinds.Find(activityType)?.Use;
        return use?.Break?.Invoke(personageController) ?? new EndItemState(personageController, use);
    }
}
