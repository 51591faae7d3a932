using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;

namespace Game.Reception.Hub;

/// <summary>The part of the tap router that finds the place for a thing or a doll that is let go.</summary>
public sealed partial class HitChecker
{
    /// <summary>The distance beside a place, in units, at which it still takes what is let go there.</summary>
    const float Nearness = 0.75f;

    /// <summary>The distance, in units, at which a carried thing still covers a place.</summary>
    const float Covering = 1.4f;

    /// <summary>Both distances for places that don't take a doll which is only put beside them.</summary>
    const float Rim = 0.25f, Fitting = 1;

    /// <summary>How much farther away a preferred place may be, in units: for each step of its priority, and for a wish.</summary>
    const float Preference = 0.5f, Wished = 1;

    /// <summary>How much farther away the place may be that the player still sees lit, and one whose picture is below the finger.</summary>
    const float Seen = 0.8f, Pointed = 0.5f;

    /// <summary>
    /// The place that would take a thing if it were let go now: because the finger is on it, or because the thing covers it; if there is
    /// none, one close by. A closed room refuses everything that lies behind it.
    /// </summary>
    public static ActivityTaker? CheckTaker(Activity held)
    {
        var finger = Finger;
        if (IsClosed(finger)) return null;
        var nearest = Find(null);
        if (ScriptsController.Instance?.hitChecker.Light is { } light && light.IsStillMeant(nearest)) nearest = Find(light);
        return nearest ?? FindPinned(held, finger);

        ActivityTaker? Find(PlaceLight? seen) => FindTaker(held, finger, reach: 0, seen) ?? FindTaker(held, finger, Nearness, seen);
    }

    /// <summary>
    /// The place whose pin is below the finger, or the furniture that belongs to it: a child brings the doll to the very picture that it
    /// wishes for, and to the cabin in which one changes clothes.
    /// </summary>
    static ActivityTaker? FindPinned(Activity held, Vector2 finger) => Physics.At(finger)
        .Select(hit => hit.Owner<GamePin>() ?? (hit.Owner<PinnedFurniture>() is { HitIndexTap: 0 } furniture ? furniture.Pin : null))
        .Select(pin => pin?.Node.GetInParents<ActivityTaker>()?.RoomFor(held)).FirstOrDefault(place => place != null);

    /// <summary>
    /// The place whose guest would be nearest to the finger or to the middle of the carried thing. There is none if that one is taken and
    /// the finger is on it.
    /// </summary>
    /// <param name="seen">The light by which the player may be guided, so that it counts more than a small miss.</param>
    static ActivityTaker? FindTaker(Activity held, Vector2 finger, float reach, PlaceLight? seen)
    {
        var middle = held.Outline.Center;
        var farthest = new Vector2(seen == null ? reach : Nearness);
        var around = new Box(Vector2.Min(finger, middle) - farthest, Vector2.Max(finger, middle) + farthest);
        var faced = held.ActivityType == ActivityType.PERSONAGE ? null : Faced(finger);
        ActivityTaker? best = null;
        var least = float.PositiveInfinity;
        foreach (var collider in Physics.InBox(around, TapLayers))
        {
            if (collider.Owner<IDropHitPriority>() is not ActivityTaker aimed) continue;
            var isFaced = faced != null && aimed.Node == faced.Node;
            var isPointed = isFaced || PlaceLight.Shown(aimed)?.WorldBounds.Contains(finger) == true;
            var place = aimed.RoomFor(held);
            if (place == null && !(isPointed && IsTaken(aimed, held))) continue;
            var isStrict = MustBeMeant(aimed, held);
            var isSeen = !isStrict && place != null && seen?.IsOn(place) == true;
            var way = Way(isFaced ? finger : aimed.HeartFor(held), Vector2.Distance(finger, collider.Bounds.Clamp(finger)),
                    isStrict ? Rim : isSeen ? Nearness : reach, isStrict ? Fitting : Covering)
                - aimed.DropIndexFor(held) * Preference - (held.IsWishedAt(aimed) ? Wished : 0)
                - (isSeen ? Seen : 0) - (isPointed ? Pointed : 0);
            if (way >= least || IsClosed(collider.Bounds.Center)) continue;
            (best, least) = (place, way);
        }
        return best;

        float Way(Vector2? heart, float miss, float reach, float covering)
        {
            if (heart is not { } spot) return miss == 0 ? Covering : float.PositiveInfinity;
            var way = Vector2.Distance(middle, spot);
            return miss <= reach ? MathF.Min(way, Vector2.Distance(finger, spot)) : way <= covering ? way : float.PositiveInfinity;
        }
    }

    static bool IsTaken(ActivityTaker place, Activity held) =>
        held.ActivityType == ActivityType.PERSONAGE && place.CurrentActivity is PersonageActivity guest && guest != held;

    /// <summary>
    /// True for places that don't take a doll that is only put beside them: one from which the player has just taken it, and those where a
    /// game begins.
    /// </summary>
    static bool MustBeMeant(ActivityTaker place, Activity held) => PlaceKinds.Find(place.TakerType) is { IsEntry: true }
        || (held.TakenFrom is { } last && PlaceLight.AreOne(last, place));

    /// <summary>Who is already on the place that a doll was let go on.</summary>
    public static PersonageActivity? CheckGuest(Activity held)
    {
        var (finger, middle) = (Finger, held.Outline.Center);
        return Physics.InBox(new(Vector2.Min(finger, middle), Vector2.Max(finger, middle)), TapLayers)
            .Select(collider => collider.Owner<IDropHitPriority>()).OfType<ActivityTaker>()
            .Select(place => place.CurrentActivity).OfType<PersonageActivity>().Where(guest => guest != held)
            .MinBy(guest => Vector2.Distance(guest.Outline.Center, middle));
    }

    static bool IsClosed(Vector2 place) =>
        Physics.At(place, TapLayers).Any(hit => hit.Owner<IDropHitPriority>() is { HitIndexDrop: Blocker });
}
