using SkiaSharp;

namespace Common.Kit.Kitchen;

/// <summary>The part of a liquid that lies in front of what floats in it.</summary>
sealed class LiquidVeil(Liquid liquid) : Renderer
{
    public override Box Bounds => liquid.Bounds;

    protected override void Draw(SKCanvas canvas, float scale) => liquid.DrawVeil(canvas);
}
