using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Shows a part of the world. <see cref="Size"/> is half the height that it sees, in units.</summary>
public sealed class Camera : Component
{
    static readonly List<Camera> live = [];

    /// <summary>The live camera that is drawn first.</summary>
    public static Camera? Main => live.Count > 0 ? live[0] : null;

    public static IReadOnlyList<Camera> Live => live;

    public float Size { get; set; } = 5.4f;

    /// <summary>Cameras with a higher number draw over the others.</summary>
    public int DrawOrder { get; set; }

    /// <summary>One bit for each node layer that the camera sees.</summary>
    public int Layers { get; set; } = -1;

    /// <summary>The colour that fills the screen first; null draws over what is there.</summary>
    public Color? Background { get; set; } = Color.Black;

    /// <summary>
    /// Where the pictures of a stage end. On wider screens each picture that reaches there goes on as its own mirror image, so that sky,
    /// wall and floor have no end.
    /// </summary>
    public Box? Rim { get; set; }

    public Vector2 HalfView => new(Size * Screen.Aspect, Size);

    internal StillLayers Still { get; } = new();

    /// <summary>The part of the world that the camera shows.</summary>
    public Box View => Box.Around(Node.WorldPosition, HalfView * 2);

    protected internal override void OnEnable()
    {
        var at = live.FindIndex(other => other.DrawOrder > DrawOrder);
        live.Insert(at < 0 ? live.Count : at, this);
    }

    protected internal override void OnDisable()
    {
        live.Remove(this);
        Still.Dispose();
    }

    public Vector2 ToWorld(Vector2 screen) =>
        Vector2.Transform((screen / Screen.Size * 2 - Vector2.One) * HalfView, ViewToWorld);

    public Vector2 ToScreen(Vector2 world)
    {
        Matrix3x2.Invert(ViewToWorld, out var toView);
        return (Vector2.Transform(world, toView) / HalfView + Vector2.One) / 2 * Screen.Size;
    }

    Matrix3x2 ViewToWorld
    {
        get
        {
            var place = Node.ToWorld;
            return Matrix3x2.CreateRotation(MathF.Atan2(place.M12, place.M11)) * Matrix3x2.CreateTranslation(place.Translation);
        }
    }

    /// <summary>The matrix from the world to a surface of the given size, whose y runs downwards.</summary>
    internal Matrix3x2 ToSurface(float width, float height)
    {
        Matrix3x2.Invert(ViewToWorld, out var toView);
        var scale = height / (2 * Size);
        return toView * new Matrix3x2(scale, 0, 0, -scale, width / 2, height / 2);
    }

    /// <summary>The matrix from the world to pixels of the screen, y upwards.</summary>
    internal Matrix3x2 ToScreenPixels => ToSurface(Screen.Width, Screen.Height) * new Matrix3x2(1, 0, 0, -1, 0, Screen.Height);

    /// <summary>The camera size that shows all of an area, whatever the shape of the screen.</summary>
    public static float SizeFor(Vector2 area) => MathF.Max(area.Y, area.X / Screen.Aspect) / 2;

    /// <summary>
    /// False while workers still make pictures that a photograph would show now. A photograph taken in spite of that blocks the game until
    /// they are done.
    /// </summary>
    /// <param name="isSharp">
    /// False: a picture may still be coarse, because it becomes sharper in a moment. A photograph stays as it is.
    /// </param>
    public bool IsReadyFor(int width, int height, bool isSharp = true) =>
        !PictureShelf.WorksAhead || Painter.IsMade(this, width, height, isSharp);

    /// <summary>
    /// Tells that the camera is about to fly to a place. Workers make what it will see there, and then what it passes, so that nothing is
    /// missing when it comes.
    /// </summary>
    public void HeadFor(Vector2 place)
    {
        var goal = Box.Around(place, View.Size);
        PictureShelf.Expect(goal);
        PictureShelf.Expect(goal.Join(View));
    }

    /// <summary>
    /// A photograph of what the camera sees, at once usable as a sprite; the camera itself may be switched off. Dispose it when it is no
    /// longer shown. For a picture that is taken again and again, see <see cref="CameraPicture"/>.
    /// </summary>
    /// <param name="background">null: the camera's own.</param>
    public Picture Capture(int width, int height, Color? background = null)
    {
        using var surface = Painter.CreateSurface(width, height);
        Draw(surface.Canvas, width, height, background);
        return Picture.From(surface.Snapshot(), "photograph");
    }

    /// <summary>
    /// Takes the same photograph as <see cref="Capture"/> without blocking the game, however large it is: the graphics card draws it, or a
    /// worker thread. Its pixels can be read without a wait.
    /// </summary>
    public Task<Picture> CaptureAsync(int width, int height, Color? background = null)
    {
        if (!PictureShelf.WorksAhead) return Task.FromResult(CaptureInMemory(width, height, background));
        if (!Painter.HasCard) return CaptureOnWorker(width, height, background);
        using var surface = Painter.CreateSurface(width, height);
        Draw(surface.Canvas, width, height, background);
        return Darkroom.Develop(surface.Snapshot());
    }

    Picture CaptureInMemory(int width, int height, Color? background)
    {
        var photo = Capture(width, height, background);
        if (!Painter.HasCard) return photo;
        using (photo) return Picture.From(photo.Pixels(1).ToRasterImage(ensurePixelData: true), photo.Name);
    }

    Task<Picture> CaptureOnWorker(int width, int height, Color? background)
    {
        var moment = Painter.Record(width, height, canvas => Draw(canvas, width, height, background));
        return Task.Run(() =>
        {
            using (moment)
            using (var surface = SKSurface.Create(new SKImageInfo(width, height)))
            {
                surface.Canvas.DrawPicture(moment);
                return Picture.From(surface.Snapshot(), "photograph");
            }
        });
    }

    internal void Draw(SKCanvas canvas, int width, int height, Color? background)
    {
        canvas.Clear(background ?? Background ?? Color.Clear);
        Painter.Draw(this, canvas, width, height);
    }
}
