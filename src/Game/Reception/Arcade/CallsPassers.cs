using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Arcade;

/// <summary>Places that nobody wishes for, but that are hard to pass by: now and then a strolling doll nearby goes there.</summary>
sealed class CallsPassers(params IReadOnlyList<ActivityTaker> places) : Component
{
    const float Reach = 6;

    protected override void OnStart() => Run(Call());

    IEnumerator Call()
    {
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(4f, 9));
            if (places.FirstOrDefault(place => !place.isOccuped) is not { } free) continue;
            var here = Node.WorldPosition;
            ScriptsController.Instance?.floorController.GetAllDolls()
                .Find(doll => doll is { IsFreeToTalk: true, WishesController.IsHasNoWish: true }
                    && Vector2.Distance(doll.Node.WorldPosition, here) < Reach)?.GoTo(free);
        }
    }
}
