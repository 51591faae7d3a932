namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>Finds the places where a doll has hair. They are in pixels of her art from the head's joint, y downwards.</summary>
static class HairShape
{
    /// <summary>The lowest place that counts. Further down, the hair hangs behind the shoulders.</summary>
    const float Lowest = 30;

    public static readonly string[] Slots = ["hair_top", "hair_front", "hair_back"];

    /// <summary>Returns evenly spread places on the visible hair.</summary>
    public static Vector2[] Places(Skeleton doll, float spacing) =>
        Where(doll, [.. from row in Enumerable.Range(0, (int)(370 / (spacing * 0.87f)))
            from column in Enumerable.Range(0, (int)(400 / spacing))
            select new Vector2(-200 + (column + row % 2 * 0.5f) * spacing, -330 + row * spacing * 0.87f)]);

    /// <summary>Returns those of the places where hair is visible.</summary>
    /// <param name="isWhole">Whether hair counts also where it hangs beside the shoulders and the cape.</param>
    public static Vector2[] Where(Skeleton doll, IReadOnlyList<Vector2> places, bool isWhole = false)
    {
        var layers = Slots.Concat(["head", "beads"]).Select(slot => Read(doll, slot)).ToArray();
        var (top, front, back, face, cape) = (layers[0], layers[1], layers[2], layers[3], layers[4]);
        try
        {
            return [.. places.Where(place =>
            {
                var at = doll.BoneToWorld("head", place);
                return Covers(front, at) || (!Covers(face, at) && (Covers(top, at)
                    || ((place.Y < Lowest || (isWhole && !Covers(cape, at))) && Covers(back, at))));
            })];
        }
        finally
        {
            foreach (var layer in layers) layer?.Picture.Dispose();
        }
    }

    static (PaintSurface Picture, Matrix3x2 FromWorld)? Read(Skeleton doll, string slot) =>
        doll.Shown(slot) is var (picture, toWorld) && Matrix3x2.Invert(toWorld, out var fromWorld)
            ? (new PaintSurface(picture, 0.5f), fromWorld)
            : null;

    static bool Covers((PaintSurface Picture, Matrix3x2 FromWorld)? layer, Vector2 at) =>
        layer is var (picture, fromWorld) && picture.ColorAt(Vector2.Transform(at, fromWorld)).A > 0.6f;
}
