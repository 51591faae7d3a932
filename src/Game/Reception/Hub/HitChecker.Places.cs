using Game.Reception.Activities;

namespace Game.Reception.Hub;

/// <summary>Where a thing or a doll goes that is let go.</summary>
public sealed partial class HitChecker
{
    /// <summary>So far beside a place, in units, it still takes what is let go there.</summary>
    const float Nearness = 0.75f;

    /// <summary>What is held covers a place if it hangs no farther beside it, in units.</summary>
    const float Covering = 1.4f;

    /// <summary>A place that is meant more than others may be so much farther away, for each step of its priority.</summary>
    const float Preference = 0.5f;

    /// <summary>The same for a place that meets a wish.</summary>
    const float Wished = 1;

    /// <summary>
    /// The place that would take a thing if it were let go now: because the finger is on it, or because the thing covers it. A closed room
    /// refuses everything that lies behind it.
    /// </summary>
    public static ActivityTaker? CheckTaker(Activity held) => CheckTaker(held, held.Outline);

    /// <param name="outline">What it covers.</param>
    public static ActivityTaker? CheckTaker(Activity held, Box outline)
    {
        var finger = Finger;
        return IsClosed(finger) ? null : FindTaker(held, finger, outline.Center, reach: 0) ?? FindTaker(held, finger, outline.Center, Nearness);
    }

    /// <summary>Of several, the one where a guest would be nearest to the finger or to the middle of what is held.</summary>
    /// <param name="reach">So far beside its area a place still takes it.</param>
    static ActivityTaker? FindTaker(Activity held, Vector2 finger, Vector2 middle, float reach)
    {
        ActivityTaker? best = null;
        var least = float.PositiveInfinity;
        var around = new Box(Vector2.Min(finger, middle) - new Vector2(reach), Vector2.Max(finger, middle) + new Vector2(reach));
        foreach (var collider in Physics.InBox(around, TapLayers))
        {
            var area = collider.Bounds;
            if (collider.Owner<IDropHitPriority>() is not ActivityTaker place || !place.IsCanBeStanded(held)) continue;
            var heart = place.HeartFor(held);
            var isTouched = Vector2.Distance(finger, area.Clamp(finger)) <= (heart == null ? 0 : reach);
            var way = heart is { } spot ? Vector2.Distance(middle, spot) : float.PositiveInfinity;
            if (isTouched) way = MathF.Min(way, Vector2.Distance(finger, heart ?? finger));
            else if (way > Covering) continue;
            way -= place.DropIndexFor(held) * Preference + (held.IsWishedAt(place) ? Wished : 0);
            if (way >= least || IsClosed(area.Center)) continue;
            (best, least) = (place, way);
        }
        return best;
    }

    static bool IsClosed(Vector2 place) =>
        Physics.At(place, TapLayers).Any(hit => hit.Owner<IDropHitPriority>() is { HitIndexDrop: Blocker });
}
