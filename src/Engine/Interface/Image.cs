using SkiaSharp;

namespace Engine.Interface;

public enum ImageMode { Simple, Sliced, Tiled, Filled }

/// <summary>The side from which a filled image fills. Round fills clockwise from the top.</summary>
public enum FillFrom { Left, Right, Bottom, Top, Round }

/// <summary>A picture that fills its frame; without a picture, a plain colour.</summary>
public sealed class Image : Graphic
{
    static readonly SKPaint plain = new() { IsAntialias = true };

    TintPaint? paint;
    Vector4? slices;

    public Image() => TakesTouches = true;

    public Image(Picture picture) : this() => Picture = picture;

    public Image(string picture) : this(Picture.Load(picture)) { }

    public Picture? Picture { get; set; }
    public ImageMode Mode { get; set; }
    public FillFrom FillFrom { get; set; }

    /// <summary>The share that a filled image shows.</summary>
    public float Fill { get; set; } = 1;

    /// <summary>
    /// Left, top, right and bottom rims that keep their size. Without a value, the picture's own rims count, if its makers noted any.
    /// </summary>
    public Vector4 Slices { get => slices ?? Picture?.Slices ?? default; set => slices = value; }

    /// <summary>Whether the picture keeps its proportions within the frame.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>The size of the picture's rims as they are drawn, in proportion to the picture itself.</summary>
    internal float RimScale
    {
        get
        {
            if (Picture == null) return 1;
            var size = Frame.FullSize;
            return Mode == ImageMode.Simple
                ? Math.Min(size.X / Picture.Size.X, size.Y / Picture.Size.Y) : SlicedDrawing.RimScale(Picture.Size, Slices, size);
        }
    }

    protected override Vector2 NaturalSize => Picture?.Size ?? new(100);

    internal override bool IsMade(float scale) => Picture?.IsMade(ScaleIn(Target(), scale)) != false;

    protected internal override void Draw(SKCanvas canvas, float scale)
    {
        if (Tint.A <= 0 || (Mode == ImageMode.Filled && Fill <= 0)) return;
        var target = Target();
        if (target.Width <= 0 || target.Height <= 0 || canvas.QuickReject(target)) return;
        if (Mode != ImageMode.Filled || Fill >= 1)
        {
            DrawWhole(canvas, target, scale);
            return;
        }
        canvas.Save();
        ClipToFill(canvas, target);
        DrawWhole(canvas, target, scale);
        canvas.Restore();
    }

    SKRect Target()
    {
        var area = Frame.Area;
        if (KeepsShape && Picture != null)
            area = Box.Around(area.Center, Picture.Size * Math.Min(area.Width / Picture.Size.X, area.Height / Picture.Size.Y));
        return new(area.Min.X, -area.Max.Y, area.Max.X, -area.Min.Y);
    }

    bool IsSliced => Mode != ImageMode.Simple && Slices != default;

    /// <summary>How many pixels of the screen one pixel of the picture covers in the target.</summary>
    float ScaleIn(SKRect target, float scale) => Mode == ImageMode.Tiled || IsSliced
        ? scale : scale * Math.Max(target.Width / Picture!.Size.X, target.Height / Picture.Size.Y);

    void DrawWhole(SKCanvas canvas, SKRect target, float scale)
    {
        if (Picture == null)
        {
            plain.Color = Tint;
            canvas.DrawRect(target, plain);
            return;
        }
        paint ??= new();
        var tinted = paint.For(Tint);
        if (Mode == ImageMode.Tiled) DrawTiles(canvas, target, scale, tinted);
        else if (IsSliced) SlicedDrawing.Draw(canvas, Picture.Pixels(scale), Picture.Size, Slices, target, tinted);
        else Picture.Draw(canvas, target, ScaleIn(target, scale), paint);
    }

    void DrawTiles(SKCanvas canvas, SKRect target, float scale, SKPaint tinted)
    {
        var image = Picture!.Pixels(scale);
        var tile = SKRect.Create(target.Left, target.Top, Picture.Size.X, Picture.Size.Y);
        tinted.IsAntialias = false; // smoothed edges would show a line between neighbours
        Tiling.Draw(canvas, image, tile, target, Sampling.For(image, Picture, scale), tinted);
    }

    void ClipToFill(SKCanvas canvas, SKRect target)
    {
        float width = target.Width * Fill, height = target.Height * Fill;
        if (FillFrom == FillFrom.Round)
        {
            var radius = new Vector2(target.Width, target.Height).Length();
            using var wedge = new SKPathBuilder();
            wedge.MoveTo(target.MidX, target.MidY);
            wedge.ArcTo(SKRect.Create(target.MidX - radius, target.MidY - radius, 2 * radius, 2 * radius), -90, 360 * Fill, false);
            wedge.Close();
            using var path = wedge.Detach();
            canvas.ClipPath(path, antialias: true);
            return;
        }
        canvas.ClipRect(FillFrom switch
        {
            FillFrom.Left => target with { Right = target.Left + width },
            FillFrom.Right => target with { Left = target.Right - width },
            FillFrom.Bottom => target with { Top = target.Bottom - height },
            _ => target with { Bottom = target.Top + height },
        }, antialias: true);
    }

    protected internal override void OnDestroy() => paint?.Dispose();
}
