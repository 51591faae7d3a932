using Game.Reception.Activities.Places;
using Game.Reception.Dolls;

namespace Game.Reception.Activities;

/// <summary>What dolls do on each kind of place, see <see cref="PlaceKinds"/>.</summary>
public static class PersonageTakersStateController
{
    /// <summary>Null: the doll does nothing there.</summary>
    public static ITakerState? GetCurrentActionState(TakerType takerType, PersonageController personageController) =>
        PlaceKinds.Find(takerType) switch
        {
            null => null,
            { Play: { } play } => play(personageController),
            { IsEntry: true } kind => new EntryState(personageController, kind),
            var kind => new OnPlaceState(personageController, kind),
        };

    /// <summary>How it leaves.</summary>
    public static ITakerState GetCurrentBreakActionState(TakerType takerType, PersonageController personageController)
    {
        var kind = PlaceKinds.Find(takerType);
        return kind?.Break?.Invoke(personageController) ?? new LeavePlaceState(personageController, kind);
    }
}
