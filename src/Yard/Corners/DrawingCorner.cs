/*
 * Build sets out five examples in a row, each on a node of its own under one corner. AddMasked
 * shows a mask used both ways, and MakePanel draws the picture that the sliced sprite stretches,
 * so its corner radius and the slices belong together.
 */
using SkiaSharp;

namespace Yard.Corners;

/// <summary>Sprites that are tinted, cut out, stretched and shaded.</summary>
static class DrawingCorner
{
    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Drawing", at);
        corner.Add("Tinted", new(0, 0)).Add(new Sprite("room/armchair-back") { Tint = Color.Hex("#FF88CC") });
        AddMasked(corner.Add("Masked", new(3.2f, 0)));
        // The slices of 40 match the outer corner radius in MakePanel, so the round corners lie
        // wholly within the parts that are not stretched.
        corner.Add("Sliced", new(6.5f, 0))
            .Add(new Sprite(MakePanel()) { Mode = SpriteMode.Sliced, Slices = new(40), Size = new(2.6f, 1.6f) });
        var plant = corner.Add("Plant", new(9.3f, 0));
        plant.Add(new Sprite("room/plant"));
        plant.Add(new SwayWhenBrushed { Foot = 0.3f });
        // The curve passes through the first and last points only. The middle two pull it down, to
        // -1.2 at its lowest, halfway along.
        SplineMesh.AddTo(corner.Add("Garland", new(10.8f, 0.6f)), new CubicBezierSpline(new(0, 0), new(1, -1.6f), new(3, -1.6f), new(4, 0)),
            Picture.Load("icons/strawberry"), lineWidth: 0.25f);
    }

    static void AddMasked(Node node)
    {
        var window = node.Add("Window").Add(Mask.Circle(1));
        node.Add("Inside").Add(new Sprite("room/window") { Mask = window });
        var heart = node.Add("Heart", new(0.9f, -0.7f)).Add(new Mask("effects/heart"));
        var cookie = node.Add("Outside", new(0.9f, -0.7f)).Add(new Sprite("icons/cookie") { Mask = heart, MaskMode = MaskMode.Outside });
        cookie.Node.Scale = new(4);
    }

    static Picture MakePanel()
    {
        using var surface = SKSurface.Create(new SKImageInfo(120, 120));
        using var paint = new SKPaint { IsAntialias = true, Color = Color.Hex("#FFFFFF") };
        surface.Canvas.DrawRoundRect(0, 0, 120, 120, 40, 40, paint);
        paint.Color = Color.Hex("#FF9EC7");
        // Inset by 8 on each side: 120 - 16 = 104, and the radius 40 - 8 = 32 keeps the white rim
        // equally wide round the corners.
        surface.Canvas.DrawRoundRect(8, 8, 104, 104, 32, 32, paint);
        // The snapshot is an image of its own, so it outlives the surface that is disposed on
        // return.
        return Picture.From(surface.Snapshot(), "panel");
    }
}
