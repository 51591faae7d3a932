namespace Common.Kit.Painting;

/// <summary>
/// A surface to paint on: the picture of the sprite on its node, or a part that a doll wears (<see cref="WornPart"/>). Strokes follow the
/// finger without gaps and stay inside the picture's shape. The progress of cleaning and uncovering is counted; when enough is done, the
/// rest is finished by itself, once.
/// </summary>
public sealed class PaintingTexture : Component
{
    PaintSurface? surface;
    Vector2? before;
    float counted;
    float? dirt;

    /// <summary>Called when a stroke has cleaned, uncovered or recoloured something.</summary>
    public static event Action<PaintingTexture>? textureProcess;

    /// <summary>Called when enough is cleaned or uncovered.</summary>
    public static event Action<PaintingTexture>? textureFinished;

    /// <summary>Pixels of paint for each pixel of the art. More than 1 is for surfaces that are seen from very near.</summary>
    public float Density { get; init; } = 1;

    /// <summary>The share at which the rest is finished by itself.</summary>
    public float FinishShare { get; set; } = 0.85f;

    /// <summary>The radius of the brush, in pixels of the art.</summary>
    public float Radius { get; set; } = 40;

    /// <summary>How soft the brush is: 0 has a hard rim, 1 fades from its middle on, as spray does.</summary>
    public float Softness { get; init; }

    public Color PaintColor { get; set; } = Color.White;

    /// <summary>Whether the surface is finished. Strokes then change nothing until it is prepared again.</summary>
    public bool IsFinished { get; private set; }

    /// <summary>The progress, from 0 to 1. At 1 the surface is finished.</summary>
    public float Progress => Math.Clamp(counted / MathF.Max(0.001f, FinishShare), 0, 1);

    /// <summary>The pixels of the surface, for other kinds of strokes.</summary>
    public PaintSurface Surface =>
        surface ?? throw new InvalidOperationException($"{this} is not prepared: nothing can be painted on it yet.");

    /// <summary>Shows the painted picture; by default on the node's sprite.</summary>
    public Action<Picture>? Shower { get; init; }

    /// <summary>
    /// Prepares the surface for recolouring or cleaning. It begins with the given picture, or with the one that is shown.
    /// </summary>
    public void CreateNewTexture(Picture? example = null) => Begin(new(example ?? Shown, Density));

    /// <summary>Prepares the surface for free painting. It begins empty, and the paint stays inside the given shape.</summary>
    public void SetTextureTransparent(Picture shape) => Begin(new(shape.Size, Density) { Shape = shape });

    /// <summary>Prepares the surface for uncovering: strokes bring out the hidden picture from under the cover, or from nothing.</summary>
    /// <param name="at">The cover's middle, counted from the middle of the hidden picture.</param>
    public void SetColorMas(Picture hidden, Picture? cover = null, Vector2 at = default)
    {
        var isBeside = cover != null && (at != default || cover.Size != hidden.Size);
        var next = new PaintSurface(hidden, Density, isBeside ? PaintSurface.RoomFor(hidden, cover!, at, Density) : null, isHidden: true);
        if (cover != null && cover == surface?.Picture && at == default && (next.Width, next.Height) == (surface.Width, surface.Height))
        {
            surface.Pixels.CopyTo(next.Pixels); // the pixels are the same already, and needn't be drawn again
            next.Changed();
        }
        else if (cover != null) next.Cover(cover, at);
        Begin(next);
    }

    Picture Shown => Node.Get<Sprite>()?.Picture ?? throw new InvalidOperationException($"{this} has no picture to begin with.");

    void Begin(PaintSurface next)
    {
        var old = surface;
        surface = next;
        (Shower ?? (picture => Node.Require<Sprite>().Picture = picture))(next.Picture);
        old?.Dispose();
        ResetCountPixels();
    }

    /// <summary>Resets the progress, so that the surface can be painted again.</summary>
    public void ResetCountPixels() => (IsFinished, counted, before, dirt) = (false, 0, null, null);

    /// <summary>Recolours what is painted at a place. Empty parts stay empty.</summary>
    public void ChangeTexture(Vector2 world) => Draw(world, BrushMode.Recolor, null);

    /// <summary>Removes what is painted at a place. The progress is the share of what could be seen at the beginning.</summary>
    public void ChangeTextureForCleaning(Vector2 world)
    {
        dirt ??= surface?.ShareVisible;
        if (dirt != 0) Draw(world, BrushMode.Erase, () => 1 - Surface.ShareVisible / dirt!.Value);
    }

    /// <summary>Brings out the hidden picture at a place.</summary>
    public void ChangeTextureForPainting(Vector2 world) => Draw(world, BrushMode.Restore, () => 1 - Surface.ShareChanged);

    /// <summary>Ends the stroke, so that the next one isn't connected with it.</summary>
    public void EndStroke() => before = null;

    void Draw(Vector2 world, BrushMode mode, Func<float>? count)
    {
        if (surface == null)
        {
            Log.Error("PAINTING_TEXTURE Main texture is not created!!! Set style!!!");
            return;
        }
        if (IsFinished) return;
        var at = Node.FromWorld(world);
        surface.Stroke(before ?? at, at, new Brush(Radius / 100) { Mode = mode, Color = PaintColor, Softness = Softness });
        before = at;
        if (count == null) textureProcess?.Invoke(this);
        else Count(count(), mode);
    }

    void Count(float share, BrushMode mode)
    {
        if (share <= counted) return;
        counted = share;
        textureProcess?.Invoke(this);
        if (counted < FinishShare) return;
        IsFinished = true;
        if (mode == BrushMode.Erase) ClearAllTexture();
        else ColoredAllTexture();
        textureFinished?.Invoke(this);
    }

    /// <summary>Shows the whole hidden picture.</summary>
    public void ColoredAllTexture() => Surface.Restore();

    public void ClearAllTexture() => Surface.Clear();

    /// <summary>The colour at a place, made opaque; transparent outside the shape.</summary>
    public Color GetColor(Vector2 world) => surface?.ColorAt(Node.FromWorld(world)) is { A: > 0 } color ? color.WithAlpha(1) : Color.Clear;

    protected override void OnDestroy() => surface?.Dispose();
}
