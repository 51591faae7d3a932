/*
 * Walks through the renderers of each live camera once, in the constructor, and keeps for each
 * visible one a matrix with either an image or a recorded picture. Draw only replays this list in
 * the same order, so later changes in the scene don't show. The interface is recorded last and
 * lies over everything. Draw must not be called after Dispose, which frees the recordings.
 */
using SkiaSharp;

namespace Bench;

/// <summary>
/// The present screen as a list of plain calls to the drawing library, one for each picture, without any of the game's own work.
/// </summary>
sealed class BareFrame : IDisposable
{
    readonly record struct Call(SKMatrix Place, SKImage? Image, SKRect Target, SKPaint? Paint, SKPicture? Other);

    static readonly SKSamplingOptions sampling = new(SKFilterMode.Linear);

    readonly List<Call> calls = [];
    readonly Color background;
    readonly SKPicture onTop;

    public BareFrame()
    {
        background = Camera.Main?.Background ?? Color.Black;
        foreach (var camera in Camera.Live) Add(camera);
        onTop = Record(Interface.Draw);
    }

    void Add(Camera camera)
    {
        var toSurface = camera.ToSurface(Screen.Width, Screen.Height);
        var view = new View(null!, toSurface, SKMatrix.Identity);
        var screen = new Box(Vector2.Zero, Screen.Size);
        foreach (var renderer in Painter.InOrder)
        {
            // Layer 3, for example, needs the bit of value 8 in the camera's mask. The bounds are
            // compared in surface pixels, the unit of the screen's box.
            if ((camera.Layers & (1 << renderer.Node.Layer)) == 0 || !renderer.WorldBounds.Transform(toSurface).Overlaps(screen)) continue;
            var place = view.Place(renderer.ToWorld, renderer.PixelsPerUnit);
            var scale = View.ScaleOf(place);
            if (renderer is Sprite { Picture: { } picture, Mode: SpriteMode.Simple, Shading: null, FlipX: false, FlipY: false } sprite)
            {
                // Puts the pivot on the matrix's origin: a pivot of (20, 30) in a picture of 100
                // by 60 gives a target from (-20, -30) to (80, 30).
                var target = SKRect.Create(-picture.Pivot.X, -picture.Pivot.Y, picture.Size.X, picture.Size.Y);
                calls.Add(new(place, picture.Pixels(scale), target, PaintFor(sprite.Tint), null));
            }
            else
                calls.Add(new(place, null, default, null, Record(canvas => renderer.Draw(canvas, scale))));
        }
    }

    /// <summary>
    /// Splits the tint: its alpha goes into the paint, its colour into a multiplying filter, which
    /// white doesn't need.
    /// </summary>
    static SKPaint PaintFor(Color tint) => new()
    {
        Color = Color.White.WithAlpha(tint.A),
        ColorFilter = tint.WithAlpha(1) == Color.White ? null : SKColorFilter.CreateBlendMode(tint.WithAlpha(1), SKBlendMode.Modulate),
    };

    static SKPicture Record(Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(new(-10000, -10000, 10000, 10000)));
        return recorder.EndRecording();
    }

    public void Draw(SKCanvas canvas)
    {
        canvas.Clear(background);
        foreach (var call in calls)
        {
            canvas.SetMatrix(call.Place);
            if (call.Image != null) canvas.DrawImage(call.Image, call.Target, sampling, call.Paint);
            else canvas.DrawPicture(call.Other);
        }
        // Each call has set a whole matrix of its own, and the last would otherwise still move the
        // interface.
        canvas.ResetMatrix();
        canvas.DrawPicture(onTop);
    }

    public void Dispose()
    {
        foreach (var call in calls)
        {
            call.Paint?.Dispose();
            call.Other?.Dispose();
        }
        onTop.Dispose();
    }
}
