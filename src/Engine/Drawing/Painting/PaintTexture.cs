using SkiaSharp;

namespace Engine.Drawing.Painting;

/// <summary>
/// Shows pixels that are kept in memory. Only changed pixels are sent to the graphics card. Without a card they are copied into the order
/// of bytes in which a processor draws: any other order takes it six times as long.
/// </summary>
sealed class PaintTexture(SKBitmap memory) : IDisposable
{
    /// <summary>An empty image for sprites that outlive the surface they show.</summary>
    static readonly SKImage nothing = SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]);

    SKSurface? onCard;
    SKBitmap? copy;
    SKImage? image;
    bool isOver;
    SKRectI changed = new(0, 0, memory.Width, memory.Height);

    public void Changed(SKRectI area)
    {
        if (!area.IntersectsWith(new(0, 0, memory.Width, memory.Height))) return;
        area.Intersect(new(0, 0, memory.Width, memory.Height));
        changed = changed.IsEmpty ? area : SKRectI.Union(changed, area);
    }

    public SKImage Image()
    {
        if (isOver) return nothing;
        if (Painter.IsRecording) return SKImage.FromPixelCopy(memory.PeekPixels());
        if (image != null && changed.IsEmpty) return image;
        image?.Dispose();
        using var pixels = memory.PeekPixels();
        if (Painter.Card == null) image = Copy(pixels);
        else
        {
            Send(pixels);
            image = onCard!.Snapshot();
        }
        changed = SKRectI.Empty;
        return image;
    }

    SKImage Copy(SKPixmap pixels)
    {
        if (copy == null)
        {
            copy = PaintStock.Take(memory.Info.WithColorType(SKImageInfo.PlatformColorType));
            changed = new(0, 0, memory.Width, memory.Height);
        }
        var (x, y) = (changed.Left, changed.Top);
        pixels.ReadPixels(copy.Info.WithSize(changed.Size), copy.GetAddress(x, y), copy.RowBytes, x, y);
        using var all = copy.PeekPixels();
        return SKImage.FromPixels(all);
    }

    void Send(SKPixmap pixels)
    {
        if (onCard == null)
        {
            onCard = Painter.CreateSurface(memory.Width, memory.Height);
            changed = new(0, 0, memory.Width, memory.Height);
        }
        using var part = pixels.ExtractSubset(changed);
        using var copy = SKImage.FromPixelCopy(part);
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src };
        onCard.Canvas.DrawImage(copy, changed.Left, changed.Top, SKSamplingOptions.Default, paint);
    }

    public void Dispose()
    {
        isOver = true;
        image?.Dispose();
        onCard?.Dispose();
        copy?.Dispose();
    }
}
