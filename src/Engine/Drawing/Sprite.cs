using SkiaSharp;

namespace Engine.Drawing;

public enum SpriteMode { Simple, Sliced, Tiled }

/// <summary>A picture in the world.</summary>
public class Sprite : Renderer
{
    /// <summary>How far neighbouring sprites overlap so that rounding leaves no gap, in pixels of the screen.</summary>
    const float Overlap = 0.01f;

    readonly TintPaint tinted = new();

    public Sprite() { }

    public Sprite(Picture picture, int order = 0) => (Picture, SortingOrder) = (picture, order);

    public Sprite(string picture, int order = 0) : this(Picture.Load(picture), order) { }

    public Picture? Picture { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    public SpriteMode Mode { get; set; }
    public Shading? Shading { get; set; }

    /// <summary>The size of a sliced or tiled sprite, in units. A simple sprite has its picture's size.</summary>
    public Vector2 Size { get; set; }

    /// <summary>
    /// The point of the picture, from its upper left corner, that lies on the node's place; null: the picture's own pivot.
    /// </summary>
    public Vector2? Pivot { get; set; }

    /// <summary>
    /// Left, top, right and bottom rims that keep their size in a sliced sprite, in pixels of the art. Without a value, the picture's own
    /// count.
    /// </summary>
    public Vector4 Slices { get => field == default ? Picture?.Slices ?? default : field; set; }

    public override Box Bounds
    {
        get
        {
            if (Picture == null) return Box.Nothing;
            var size = DrawnSize;
            var pivot = (Pivot ?? Picture.Pivot) / Picture.Size * size;
            if (FlipX) pivot.X = size.X - pivot.X;
            if (FlipY) pivot.Y = size.Y - pivot.Y;
            var reach = Shading?.Reach ?? 0;
            return new(new Vector2(-pivot.X - reach, pivot.Y - size.Y) / PixelsPerUnit,
                new Vector2(size.X - pivot.X + reach, pivot.Y) / PixelsPerUnit);
        }
    }

    Vector2 DrawnSize => Mode == SpriteMode.Simple || Size == default ? Picture!.Size : Size * PixelsPerUnit;

    internal override bool IsMade(float scale) => Picture?.IsMade(scale) != false;

    private protected override int? Look(float scale)
    {
        if (DrawnTint.A <= 0) return 0;
        if (Shading != null || Picture?.Look(scale) is not { } pixels) return null;
        tinted.Keep();
        return HashCode.Combine(pixels, DrawnTint, FlipX, FlipY, Mode, Size, Slices, Pivot ?? Picture.Pivot);
    }

    protected internal override void Draw(SKCanvas canvas, float scale)
    {
        if (Picture == null || DrawnTint.A <= 0) return;
        var size = DrawnSize;
        var corner = -(Pivot ?? Picture.Pivot) / Picture.Size * size;
        var target = SKRect.Create(corner.X, corner.Y, size.X, size.Y);
        if (FlipX || FlipY) canvas.Scale(FlipX ? -1 : 1, FlipY ? -1 : 1);
        var paint = tinted.For(DrawnTint);
        paint.IsAntialias = canvas.TotalMatrix is not { SkewX: 0, SkewY: 0 };
        if (Shading is Bend bend && !Painter.HasCard && canvas.TotalMatrix is { SkewX: 0, SkewY: 0 }) DrawBent(canvas, scale, target, bend);
        else if (Shading is CrossFade fade && !Painter.HasCard) DrawFading(canvas, scale, target, paint, fade);
        else if (Shading != null) DrawShaded(canvas, scale, target, paint, Shading);
        else if (Mode == SpriteMode.Tiled) DrawTiles(canvas, scale, target);
        else if (Mode == SpriteMode.Sliced) SlicedDrawing.Draw(canvas, Picture.Pixels(scale), Picture.Size, Slices, target, paint);
        else DrawSimple(canvas, scale, target);
    }

    /// <summary>Draws the whole picture. Upright edges aren't smoothed, so that neighbours meet without a line between them.</summary>
    void DrawSimple(SKCanvas canvas, float scale, SKRect target)
    {
        var paint = tinted.Present;
        if (paint.IsAntialias) paint.IsAntialias = Picture!.HasHardRim(scale);
        else target.Inflate(Overlap / scale, Overlap / scale);
        Picture!.Draw(canvas, target, scale, tinted);
    }

    void DrawBent(SKCanvas canvas, float scale, SKRect target, Bend bend)
    {
        var image = Picture!.Pixels(scale);
        var paint = tinted.Cheapest(Picture, ref image);
        bend.DrawStrips(canvas, image, target, Sampling.For(image, Picture, scale), paint);
    }

    /// <summary>
    /// Draws both pictures by processor into one layer, each as strong as its share. The shading program would mix the same colours in three
    /// times the time.
    /// </summary>
    void DrawFading(SKCanvas canvas, float scale, SKRect target, SKPaint paint, CrossFade fade)
    {
        var share = (byte)MathF.Round(Math.Clamp(fade.Share, 0, 1) * byte.MaxValue); // rounded once: both have to add up to a whole
        if (!paint.IsAntialias) target.Inflate(Overlap / scale, Overlap / scale);
        canvas.SaveLayer(target, paint);
        DrawPart(Picture!, (byte)(byte.MaxValue - share), SKBlendMode.SrcOver);
        DrawPart(fade.Other, share, SKBlendMode.Plus);
        canvas.Restore();

        void DrawPart(Picture picture, byte strength, SKBlendMode mode)
        {
            var image = picture.Pixels(scale);
            using var part = new SKPaint { Color = SKColors.White.WithAlpha(strength), BlendMode = mode, IsAntialias = paint.IsAntialias };
            canvas.DrawImage(image, target, Sampling.For(image, picture, scale), part);
        }
    }

    void DrawShaded(SKCanvas canvas, float scale, SKRect target, SKPaint paint, Shading shading)
    {
        using var picture = Shading.ShaderOf(Picture!, target, scale);
        using var shader = shading.Apply(picture, target, scale);
        paint.Shader = shader;
        target.Inflate(shading.Reach, 0);
        canvas.DrawRect(target, paint);
        paint.Shader = null;
    }

    void DrawTiles(SKCanvas canvas, float scale, SKRect target)
    {
        var image = Picture!.Pixels(scale);
        var paint = tinted.Cheapest(Picture, ref image);
        var tile = SKRect.Create(target.Left, target.Top, Picture.Size.X, Picture.Size.Y);
        Tiling.Draw(canvas, image, tile, target, Sampling.For(image, Picture, scale), paint);
    }

    protected internal override void OnCopied(Component original) => Shading = Shading?.Copy();

    protected internal override void OnDestroy() => tinted.Dispose();
}
