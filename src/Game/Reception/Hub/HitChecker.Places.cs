using Game.Reception.Activities;

namespace Game.Reception.Hub;

/// <summary>The part of the tap router that finds the place for a thing or a doll that is let go.</summary>
public sealed partial class HitChecker
{
    /// <summary>The distance beside a place, in units, at which it still takes what is let go there.</summary>
    const float Nearness = 0.75f;

    /// <summary>The distance, in units, at which a carried thing still covers a place.</summary>
    const float Covering = 1.4f;

    /// <summary>How much farther away a preferred place may be, in units: for each step of its priority, and for a wish.</summary>
    const float Preference = 0.5f, Wished = 1;

    /// <summary>
    /// The place that would take a thing if it were let go now: because the finger is on it, or because the thing covers it; if there is
    /// none, one close by. A closed room refuses everything that lies behind it.
    /// </summary>
    public static ActivityTaker? CheckTaker(Activity held)
    {
        var finger = Finger;
        return IsClosed(finger) ? null : FindTaker(held, finger, reach: 0) ?? FindTaker(held, finger, Nearness);
    }

    /// <summary>The place whose guest would be nearest to the finger or to the middle of the carried thing.</summary>
    static ActivityTaker? FindTaker(Activity held, Vector2 finger, float reach)
    {
        var middle = held.Outline.Center;
        var around = new Box(Vector2.Min(finger, middle) - new Vector2(reach), Vector2.Max(finger, middle) + new Vector2(reach));
        ActivityTaker? best = null;
        var least = float.PositiveInfinity;
        foreach (var collider in Physics.InBox(around, TapLayers))
        {
            if (collider.Owner<IDropHitPriority>() is not ActivityTaker aimed || aimed.RoomFor(held) is not { } place) continue;
            var way = Way(aimed.HeartFor(held), Vector2.Distance(finger, collider.Bounds.Clamp(finger)))
                - place.DropIndexFor(held) * Preference - (held.IsWishedAt(place) ? Wished : 0);
            if (way >= least || IsClosed(collider.Bounds.Center)) continue;
            (best, least) = (place, way);
        }
        return best;

        float Way(Vector2? heart, float miss)
        {
            if (heart is not { } spot) return miss == 0 ? Covering : float.PositiveInfinity;
            var way = Vector2.Distance(middle, spot);
            return miss <= reach ? MathF.Min(way, Vector2.Distance(finger, spot)) : way <= Covering ? way : float.PositiveInfinity;
        }
    }

    static bool IsClosed(Vector2 place) =>
        Physics.At(place, TapLayers).Any(hit => hit.Owner<IDropHitPriority>() is { HitIndexDrop: Blocker });
}
