namespace Engine.Drawing;

/// <summary>Adds the mirror images of the pictures that end at the rim of a stage, so that a wider screen shows no end.</summary>
static class Beyond
{
    /// <summary>A picture that ends this near the rim counts as cut off by it, in units.</summary>
    const float Near = 0.15f;

    /// <summary>
    /// A picture at least this wide counts as a backdrop even if it ends farther outside. Narrower ones are whole things and aren't
    /// mirrored.
    /// </summary>
    const float Wide = 6;

    public static void Add(Renderer renderer, int index, in Box rim, in Box area, in View view, float scale, List<Seen> seen)
    {
        if (renderer is not Sprite { Mask: null }) return;
        var bounds = renderer.WorldBounds;
        foreach (var (end, edge, isSeen) in ((float, float, bool)[])
            [(bounds.Min.X, rim.Min.X, bounds.Min.X > area.Min.X), (bounds.Max.X, rim.Max.X, bounds.Max.X < area.Max.X)])
        {
            var beyond = (end - edge) * MathF.Sign(edge - rim.Center.X);
            if (!isSeen || beyond < -Near || beyond > Near && bounds.Width < Wide) continue;
            var mirrored = renderer.ToWorld * new Matrix3x2(-1, 0, 0, 1, 2 * end, 0);
            seen.Add(new(renderer, index, view.Place(mirrored, renderer.PixelsPerUnit), scale));
        }
    }
}
