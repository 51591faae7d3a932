using Game.Reception.Activities.Places;
using Game.Reception.Dolls;

namespace Game.Reception.Activities;

/// <summary>Finds what dolls do on each kind of place, see <see cref="PlaceKinds"/>.</summary>
public static class PersonageTakersStateController
{
    /// <summary>What a doll does on a place; null if nothing.</summary>
    public static ITakerState? GetCurrentActionState(TakerType takerType, PersonageController personageController) =>
        PlaceKinds.Find(takerType) switch
        {
            null => null,
            { Play: { } play } => play(personageController),
            { IsEntry: true } kind => new EntryState(personageController, kind),
            var kind => new OnPlaceState(personageController, kind),
        };

    /// <summary>How a doll leaves a place.</summary>
    public static ITakerState GetCurrentBreakActionState(TakerType takerType, PersonageController personageController)
    {
        var kind = PlaceKinds.Find(takerType);
        return kind?.Break?.Invoke(personageController) ?? new LeavePlaceState(personageController, kind);
    }
}
