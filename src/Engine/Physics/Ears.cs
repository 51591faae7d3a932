namespace Engine.Physics;

/// <summary>Cuts a polygon into triangles, one corner after the other.</summary>
static class Ears
{
    /// <param name="outline">Counter-clockwise.</param>
    public static IEnumerable<Vector2[]> Cut(List<Vector2> outline)
    {
        List<Vector2> left = [.. outline];
        for (int at = 0, tries = 0; left.Count > 3; at++)
        {
            at %= left.Count;
            var (before, corner, after) = (left[(at + left.Count - 1) % left.Count], left[at], left[(at + 1) % left.Count]);
            if (tries++ < left.Count && !IsEar(left, before, corner, after)) continue; // a line that touches itself may have no ear
            if (Side(before, corner, after) > 0) yield return [before, corner, after];
            left.RemoveAt(at);
            tries = 0;
        }
        yield return [.. left];
    }

    static bool IsEar(List<Vector2> outline, Vector2 before, Vector2 corner, Vector2 after)
    {
        if (Side(before, corner, after) <= 0) return false;
        foreach (var other in outline)
            if (other != before && other != corner && other != after
                && Side(before, corner, other) >= 0 && Side(corner, after, other) >= 0 && Side(after, before, other) >= 0) return false;
        return true;
    }

    /// <summary>Positive if the third point lies to the left of the way from the first to the second.</summary>
    static float Side(Vector2 from, Vector2 to, Vector2 point)
    {
        var (way, aside) = (to - from, point - from);
        return way.X * aside.Y - way.Y * aside.X;
    }
}
