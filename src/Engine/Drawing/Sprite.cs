using SkiaSharp;

namespace Engine.Drawing;

public enum SpriteMode { Simple, Sliced, Tiled }

/// <summary>A picture in the world.</summary>
public class Sprite : Renderer
{
    static readonly SKSamplingOptions sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly SKPaint paint = new() { IsAntialias = true };
    Color painted = Color.White;

    public Sprite() { }

    public Sprite(Picture picture, int order = 0) => (Picture, SortingOrder) = (picture, order);

    public Sprite(string picture, int order = 0) : this(Picture.Load(picture), order) { }

    public Picture? Picture { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }
    public SpriteMode Mode { get; set; }

    /// <summary>For sliced and tiled sprites, in units. Otherwise the picture's own size counts.</summary>
    public Vector2 Size { get; set; }

    /// <summary>Left, top, right and bottom rims that keep their size in a sliced sprite, in pixels of the art.</summary>
    public Vector4 Slices { get; set; }

    public override Box Bounds
    {
        get
        {
            if (Picture == null) return Box.Nothing;
            var size = DrawnSize;
            var pivot = Picture.Pivot / Picture.Size * size;
            if (FlipX) pivot.X = size.X - pivot.X;
            if (FlipY) pivot.Y = size.Y - pivot.Y;
            return new(new Vector2(-pivot.X, pivot.Y - size.Y) / PixelsPerUnit, new Vector2(size.X - pivot.X, pivot.Y) / PixelsPerUnit);
        }
    }

    Vector2 DrawnSize => Mode == SpriteMode.Simple || Size == default ? Picture!.Size : Size * PixelsPerUnit;

    protected internal override void Draw(SKCanvas canvas, float scale)
    {
        if (Picture == null || Tint.A <= 0) return;
        var size = DrawnSize;
        var corner = -Picture.Pivot / Picture.Size * size;
        var target = SKRect.Create(corner.X, corner.Y, size.X, size.Y);
        var image = Picture.Pixels(scale);
        if (FlipX || FlipY) canvas.Scale(FlipX ? -1 : 1, FlipY ? -1 : 1);
        UpdatePaint();
        if (Mode == SpriteMode.Sliced) SlicedDrawing.Draw(canvas, image, Picture.Size, Slices, target, paint);
        else if (Mode == SpriteMode.Tiled) DrawTiles(canvas, image, target);
        else canvas.DrawImage(image, target, sampling, paint);
    }

    void UpdatePaint()
    {
        if (painted == Tint) return;
        painted = Tint;
        paint.Color = Color.White.WithAlpha(Tint.A);
        paint.ColorFilter?.Dispose();
        paint.ColorFilter = Tint with { A = 1 } == Color.White ? null : SKColorFilter.CreateBlendMode(Tint.WithAlpha(1), SKBlendMode.Modulate);
    }

    void DrawTiles(SKCanvas canvas, SKImage image, SKRect target)
    {
        var toArt = SKMatrix.CreateScale(Picture!.Size.X / image.Width, Picture.Size.Y / image.Height);
        toArt = toArt.PostConcat(SKMatrix.CreateTranslation(target.Left, target.Top));
        using var shader = image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, sampling, toArt);
        paint.Shader = shader;
        canvas.DrawRect(target, paint);
        paint.Shader = null;
    }

    protected internal override void OnDestroy() => paint.Dispose();
}
