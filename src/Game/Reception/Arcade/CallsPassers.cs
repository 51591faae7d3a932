using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Arcade;

/// <summary>
/// Invites dolls to places that nobody wishes for: now and then a strolling doll nearby goes there. Afterwards it isn't called for some
/// minutes, so that it has time for the rest of the floor, and for wishes.
/// </summary>
sealed class CallsPassers(params IReadOnlyList<ActivityTaker> places) : Component
{
    const float Reach = 6, SecondsBetweenVisits = 300;

    /// <summary>The time from which each doll may be called again.</summary>
    readonly Dictionary<PersonageController, double> again = [];

    protected override void OnStart() => Run(Call());

    IEnumerator Call()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(4f, 9));
            if (places.FirstOrDefault(place => !place.isOccuped && !FreePlaces.IsCutOff(place)) is not { } free) continue;
            var here = Node.WorldPosition;
            var passer = ScriptsController.Instance?.floorController.GetAllDolls()
                .Find(doll => doll is { IsFreeToTalk: true, WishesController.IsHasNoWish: true }
                    && Vector2.Distance(doll.Node.WorldPosition, here) < Reach
                    && Time.Now >= again.GetValueOrDefault(doll));
            if (passer?.GoTo(free) == true) again[passer] = Time.Now + SecondsBetweenVisits;
        }
    }
}
