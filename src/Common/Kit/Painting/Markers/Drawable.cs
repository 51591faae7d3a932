using System.Runtime.InteropServices;
using SkiaSharp;

namespace Common.Kit.Painting.Markers;

/// <summary>
/// Takes paint under the finger: the sprite on its node becomes a private copy, whose pixels take the colours of the marker. The paint
/// stays inside the sprite's shape. A press that begins beside the sprite paints nothing, unless it brings a marker.
/// </summary>
public sealed class Drawable : Component
{
    /// <summary>The width of the rounded rim of thick paint, as a share of the stroke's radius. Further in, the paint is flat.</summary>
    const float RoundRim = 0.45f;

    /// <summary>The speed at which paint runs out to the rim of a part, in pixels of the picture a second.</summary>
    const float Running = 1600;

    static readonly Vector2 light = Vector2.Normalize(new(-0.6f, -0.8f));

    PaintSurface surface = null!;
    SKBitmap? before, depths;
    PaintParts? parts;
    byte[] filling = [];

    /// <summary>Whether the paint that runs out goes over what was painted before.</summary>
    bool isCovering;

    Vector2 last;
    float filled;
    Vector2? previous;
    bool isDrawing, wasDown, isRefused, isInHand;

    /// <summary>Called in each frame in which something is painted.</summary>
    public static event Action? OnDrawing;

    /// <summary>Called when the finger lifts.</summary>
    public static event Action? OnStopDrawing;

    public DrawableMarker? DrawableMarker
    {
        get;
        set
        {
            field = value;
            parts?.Forget();
        }
    }

    /// <summary>The camera that shows the surface; by default the main camera.</summary>
    public Camera? RaycastCamera { get; set; }

    /// <summary>A second node whose collider also counts as the surface.</summary>
    public Node? HitTarget { get; init; }

    /// <summary>The radius of a stroke, in pixels of the picture.</summary>
    public float DrawRadius { get; init; } = 10;

    /// <summary>The width of a stroke's soft edge, in pixels of the picture. At 0, each pixel is either painted or not.</summary>
    public float SoftEdge { get; init; }

    /// <summary>Whether the surface starts empty: the picture then only gives the shape.</summary>
    public bool StartsEmpty { get; init; }

    /// <summary>
    /// A picture of the same size that gives each part a colour of its own. Paint then stays in the part under the finger. If the finger
    /// has painted a good piece of a part, the paint runs out to the part's rim after the stroke: once, and only where the part is bare, so
    /// that nothing which the child has painted before gets lost. <see cref="FillPart"/> always paints the whole part.
    /// </summary>
    public Picture? Parts { get; init; }

    /// <summary>Paint has begun to run out to the rim of a part.</summary>
    public event Action? Filling;

    /// <summary>The pixels of the painted picture.</summary>
    public PaintSurface Surface => surface;

    protected override void OnCreate()
    {
        var sprite = Node.Get<Sprite>();
        var picture = sprite?.Picture ?? throw new InvalidOperationException($"{this} has no picture to paint on.");
        surface = new(picture, isHidden: StartsEmpty);
        surface.Picture.Pivot = sprite.Pivot ?? picture.Pivot;
        sprite.Picture = surface.Picture;
        if (Parts != null) parts = new(Parts, surface);
    }

    protected override void OnUpdate()
    {
        if (filling.Length > 0) Fill(Pointer.IsDown ? float.PositiveInfinity : filled + Running * Time.Delta);
        if (Pointer.IsDown && !isRefused && (RaycastCamera ?? Camera.Main) is { } camera) Follow(camera.ToWorld(Pointer.Position));
        if (!Pointer.IsDown && wasDown) Stop();
        wasDown = Pointer.IsDown;
    }

    /// <summary>
    /// Paints the way since the last frame, as far as it crosses the shape: a quick finger may leave the surface and come back between two
    /// frames.
    /// </summary>
    void Follow(Vector2 finger)
    {
        var isInside = IsHit(finger);
        if (!isInside && !isDrawing)
        {
            isRefused = !wasDown;
            return;
        }
        if (!isDrawing) Begin();
        var at = PixelAt(finger);
        if (isInside || previous != null) Draw(previous ?? at, at);
        previous = last = at;
        if (isInside) OnDrawing?.Invoke();
    }

    /// <summary>Lets the present press paint, although it has begun elsewhere: it has pulled the marker out of its panel.</summary>
    public void TakeInHand() => (isInHand, isRefused) = (true, false);

    bool IsHit(Vector2 at) => (isInHand || !Pointer.IsOnInterface)
        && Array.Exists(Physics.At(at), hit => hit.Node == Node || hit.Node == HitTarget);

    Vector2 PixelAt(Vector2 world)
    {
        var place = surface.ToPixel(Node.FromWorld(world));
        return new(MathF.Round(place.X), MathF.Round(place.Y));
    }

    void Begin()
    {
        isDrawing = true;
        Keep();
    }

    /// <summary>Stores the present picture, on which the next paint goes.</summary>
    void Keep()
    {
        before ??= PaintStock.Take(new(surface.Width, surface.Height));
        depths ??= PaintStock.Take(new(surface.Width, surface.Height));
        surface.Pixels.CopyTo(In<uint>(before));
        In<float>(depths).Clear();
    }

    /// <summary>Reads the bitmap's four bytes a pixel as values of another type, such as depths.</summary>
    static Span<T> In<T>(SKBitmap memory) where T : struct => MemoryMarshal.Cast<byte, T>(memory.GetPixelSpan());

    /// <summary>
    /// Paints the whole part at a point of the screen, if the brush reaches any of it from there. It also covers what was painted before:
    /// who lays a pattern on a part wants to see it there.
    /// </summary>
    public void FillPart(Vector2 screen)
    {
        if ((RaycastCamera ?? Camera.Main) is not { } camera) return;
        parts?.Forget();
        Begin();
        last = PixelAt(camera.ToWorld(screen));
        Draw(last, last);
        Stop(isEnough: true);
    }

    /// <param name="isEnough">Whether any paint on a part is enough for the whole of it.</param>
    void Stop(bool isEnough = false)
    {
        var wasDrawing = isDrawing;
        (isDrawing, isRefused, isInHand, previous) = (false, false, false, null);
        if (!wasDrawing) return;
        OnStopDrawing?.Invoke();
        (filling, filled, isCovering) = (parts?.TakePainted(isEnough) ?? [], DrawRadius, isEnough);
        if (filling.Length == 0) return;
        Keep();
        Filling?.Invoke();
    }

    /// <param name="radius">The radius of the spreading paint, around the place where the finger has lifted.</param>
    void Fill(float radius)
    {
        foreach (var part in filling) Draw(last, last, radius, part);
        filled = radius;
        if (radius > new Vector2(surface.Width, surface.Height).Length()) filling = [];
    }

    protected override void OnDisable()
    {
        Stop();
        if (filling.Length > 0) Fill(float.PositiveInfinity);
        wasDown = Pointer.IsDown;
        isRefused = wasDown;
    }

    /// <summary>Paints the whole shape.</summary>
    public void FillAll()
    {
        Begin();
        Draw(default, default, float.PositiveInfinity);
        Stop();
    }

    /// <summary>
    /// Returns a way to and fro, in the world, over the part that has most room without paint. It is empty if hardly any room is left, and
    /// null if the surface has no parts: then any amount of paint is enough.
    /// </summary>
    public Vector2[]? WayOverBare()
    {
        const int step = 12, few = 12, turns = 4;
        if (parts == null) return null;
        var pixels = surface.Pixels;
        var shape = surface.OriginalPixels;
        var bare = new List<Vector2>[256];
        for (var y = step / 2; y < surface.Height; y += step)
            for (var x = step / 2; x < surface.Width; x += step)
            {
                var i = y * surface.Width + x;
                if (shape[i] >> 24 == 255 && pixels[i] == 0) (bare[parts[i]] ??= []).Add(new(x, y));
            }
        if (bare.MaxBy(part => part?.Count) is not { Count: >= few } largest) return [];
        return [.. largest.Chunk((largest.Count + turns - 1) / turns).Select((rows, turn) =>
        {
            var (from, to) = (rows.Min(place => place.X), rows.Max(place => place.X));
            var place = new Vector2(float.Lerp(from, to, turn % 2 == 0 ? 0.2f : 0.8f), rows.Average(place => place.Y));
            return Node.PointToWorld(new Vector2(place.X - surface.Picture.Pivot.X, surface.Picture.Pivot.Y - place.Y) / 100);
        })];
    }

    /// <param name="wide">The radius, if paint is spreading; null for the finger's own stroke.</param>
    /// <param name="part">The only part to paint. If null, the finger paints the parts at both ends of its way.</param>
    void Draw(Vector2 from, Vector2 to, float? wide = null, byte? part = null)
    {
        var marker = DrawableMarker ?? throw new InvalidOperationException($"{this} has no marker to paint with.");
        var radius = wide ?? DrawRadius;
        var reach = new Vector2(radius + SoftEdge / 2 + 1);
        Vector2 min = Vector2.Clamp(Vector2.Min(from, to) - reach, default, new(surface.Width, surface.Height));
        Vector2 max = Vector2.Clamp(Vector2.Max(from, to) + reach + Vector2.One, default, new(surface.Width, surface.Height));
        if (min.X >= max.X || min.Y >= max.Y) return;
        var stroke = new Stroke(from, to, radius, SoftEdge, marker.Gloss);
        var pixels = surface.Pixels;
        var shape = surface.OriginalPixels;
        var before = In<uint>(this.before!);
        var depths = In<float>(this.depths!);
        var only = part != null || wide == null ? parts : null;
        var (one, other) = (part ?? only?.At(from), part ?? only?.At(to));
        var isPainting = false;
        for (var y = (int)min.Y; y < (int)max.Y; y++)
            for (var x = (int)min.X; x < (int)max.X; x++)
            {
                var i = y * surface.Width + x;
                if (only != null && only[i] != one && only[i] != other) continue;
                if (shape[i] >> 24 == 0 || stroke.DepthAt(x, y, out var way) is var depth && depth <= depths[i]) continue;
                isPainting = wide == null;
                if (wide == null && depths[i] == 0) parts?.Count(i);
                var cover = stroke.CoverAt(depth);
                depths[i] = part != null && cover == 1 ? 1 : depth;
                var color = stroke.Shade(marker.GetPixel(x, y), depth, way);
                pixels[i] = part == null || isCovering
                    ? Blend(before[i], color, cover, shape[i] >> 24) : RunOver(before[i], color, cover, shape[i]);
            }
        surface.Changed(new((int)min.X, (int)min.Y, (int)max.X, (int)max.Y));
        if (isPainting) DefaultHintService.SeeWork();
    }

    /// <summary>Lets paint run over a pixel as far as that is bare. It goes below the soft edge of what was painted before.</summary>
    /// <param name="original">The pixel of the picture that gives the shape.</param>
    uint RunOver(uint under, Color color, float cover, uint original)
    {
        if (StartsEmpty) return under + Blend(0, color, cover, (original >> 24) - (under >> 24));
        return under == original ? Blend(under, color, cover, original >> 24) : under;
    }

    /// <param name="alpha">The shape's opacity at this pixel, from 0 to 255.</param>
    static uint Blend(uint under, Color color, float cover, uint alpha)
    {
        var over = alpha * color.A;
        var mixed = Vector4.Lerp(new(under & 255, under >> 8 & 255, under >> 16 & 255, under >> 24),
            new(color.R * over, color.G * over, color.B * over, over), cover) + new Vector4(0.5f);
        return (uint)mixed.X | (uint)mixed.Y << 8 | (uint)mixed.Z << 16 | (uint)mixed.W << 24;
    }

    protected override void OnDestroy()
    {
        surface?.Dispose();
        before?.Dispose();
        depths?.Dispose();
    }

    /// <summary>One straight piece of a stroke, in pixels. Its depth is 0 at the rim and grows to 1 in the middle line.</summary>
    readonly struct Stroke(Vector2 from, Vector2 to, float radius, float softEdge, float gloss)
    {
        readonly Vector2 along = (to - from) / MathF.Max(1e-6f, (to - from).LengthSquared()), way = to - from;

        /// <summary>
        /// The distance from the middle line at which the stroke ends; the small addition puts the rim between two pixels.
        /// </summary>
        readonly float rim = MathF.Sqrt(radius * radius + 1) + 1e-3f + softEdge / 2;

        public float DepthAt(float x, float y, out Vector2 aside)
        {
            var at = new Vector2(x, y) - from;
            aside = at - way * Math.Clamp(Vector2.Dot(at, along), 0, 1);
            return float.IsInfinity(rim) ? 1 : 1 - aside.Length() / rim;
        }

        public float CoverAt(float depth) => softEdge == 0 ? 1 : Math.Clamp(depth * rim / softEdge, 0, 1);

        /// <summary>Shades thick paint, which is round at its rim: bright towards the light, and darker on the other side.</summary>
        public Color Shade(Color color, float depth, Vector2 aside)
        {
            if (gloss == 0 || depth >= RoundRim) return color;
            var slope = Vector2.Dot(Vector2.Normalize(aside), light) * MathF.Sin(depth / RoundRim * MathF.PI) * gloss;
            return Color.Lerp(color, slope > 0 ? Color.White with { A = color.A } : new(0.45f, 0.12f, 0.4f, color.A),
                slope > 0 ? slope : -0.7f * slope);
        }
    }
}
