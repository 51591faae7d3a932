using Game.Reception.Activities.Items;
using Game.Reception.Dolls;

namespace Game.Reception.Activities;

/// <summary>What dolls do with each kind of thing, see <see cref="ItemKinds"/>.</summary>
public static class PersonageActivitiesSatesController
{
    /// <summary>Null: the doll does nothing with it.</summary>
    public static IActivityState? GetCurrentActionState(ActivityType activityType, PersonageController personageController) =>
        ItemKinds.Find(activityType)?.Use switch
        {
            null => null,
            { Play: { } play } => play(personageController),
            { IsCarried: true } use => new CarryItemState(personageController, use),
            var use => new UseItemState(personageController, use),
        };

    /// <summary>What it does when the thing is taken away.</summary>
    public static IActivityState GetCurrentBreakActionState(ActivityType activityType, PersonageController personageController)
    {
        var use = ItemKinds.Find(activityType)?.Use;
        return use?.Break?.Invoke(personageController) ?? new EndItemState(personageController, use);
    }
}
