using SkiaSharp;

namespace Engine.Drawing;

/// <summary>One camera's picture while it is drawn.</summary>
readonly struct View(SKCanvas canvas, Matrix3x2 toSurface, SKMatrix outer)
{
    public readonly SKCanvas Canvas = canvas;

    /// <summary>The matrix from the world to the surface's pixels, y downwards.</summary>
    public readonly Matrix3x2 ToSurface = toSurface;

    /// <summary>The matrix from the surface to the canvas on which it lies.</summary>
    public readonly SKMatrix Outer = outer;

    /// <summary>The matrix for something drawn in pixels of the art, y downwards.</summary>
    public SKMatrix Place(in Matrix3x2 toWorld, float pixelsPerUnit = 100)
    {
        var m = new Matrix3x2(1 / pixelsPerUnit, 0, 0, -1 / pixelsPerUnit, 0, 0) * toWorld * ToSurface;
        var place = new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
        return Outer.IsIdentity ? place : place.PostConcat(Outer);
    }

    /// <summary>How many pixels of the surface one pixel of the art covers.</summary>
    public static float ScaleOf(in SKMatrix place) => MathF.Sqrt(MathF.Abs(place.ScaleX * place.ScaleY - place.SkewX * place.SkewY));
}
