/*
 * Shows four ways to draw a sprite, side by side under one "Drawing" node. Build places them from
 * left to right; AddMasked makes the pair of masked sprites, and MakePanel draws in memory the
 * picture that is then stretched.
 */
using SkiaSharp;

namespace Game.Yard;

/// <summary>Sprites that are tinted, cut out, stretched and shaded.</summary>
static class DrawingCorner
{
    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Drawing", at);
        corner.Add("Tinted", new(0, 0)).Add(new Sprite("room/armchair-back") { Tint = Color.Hex("#FF88CC") });
        AddMasked(corner.Add("Masked", new(3.2f, 0)));
        // The slices of 40 match the corner radius in MakePanel, so the round corners keep their
        // shape and only the middle 40 of the 120 pixels stretch.
        corner.Add("Sliced", new(6.5f, 0)).Add(new Sprite(MakePanel()) { Mode = SpriteMode.Sliced, Slices = new(40), Size = new(2.6f, 1.6f) });
        var plant = corner.Add("Plant", new(9.3f, 0));
        plant.Add(new Sprite("room/plant"));
        plant.Add(new Sway());
    }

    static void AddMasked(Node node)
    {
        var window = node.Add("Window").Add(Mask.Circle(1));
        node.Add("Inside").Add(new Sprite("room/window") { Mask = window, MaskMode = MaskMode.Inside });
        var star = node.Add("Star", new(0.6f, -0.5f)).Add(new Mask("effects/heart"));
        star.Node.Scale = new(2);
        node.Add("Outside", new(0.3f, -0.5f)).Add(new Sprite("icons/cookie") { Mask = star, MaskMode = MaskMode.Outside });
    }

    static Picture MakePanel()
    {
        using var surface = SKSurface.Create(new SKImageInfo(120, 120));
        using var paint = new SKPaint { IsAntialias = true, Color = Color.Hex("#FFFFFF") };
        surface.Canvas.DrawRoundRect(0, 0, 120, 120, 40, 40, paint);
        paint.Color = Color.Hex("#FF9EC7");
        // Inset by 8 with a radius of 32, which is 40 - 8, so that the white rim is equally wide
        // around the corners.
        surface.Canvas.DrawRoundRect(8, 8, 104, 104, 32, 32, paint);
        return Picture.From(surface.Snapshot(), "panel");
    }
}
