using SkiaSharp;

namespace Engine.Interface;

/// <summary>
/// Carries interface nodes. On the screen it covers everything that cameras show; with <see cref="InWorld"/> it stands in the world,
/// 100 pixels a unit, like a speech cloud above a doll.
/// </summary>
public sealed class Canvas : Renderer
{
    const float PixelsPerWorldUnit = 100;

    /// <summary>The size of the layout for which all positions and sizes are given.</summary>
    public Vector2 Reference { get; set { field = value; Fit(); } } = new(1920, 1080);

    /// <summary>
    /// Which side of the reference always fits the screen: 0 its width, 1 its height. Null: all of the reference stays on the screen,
    /// whatever the screen's shape.
    /// </summary>
    public float? Match { get; set { field = value; Fit(); } }

    public bool InWorld { get; init; }

    /// <summary>Screen pixels for one pixel of the layout.</summary>
    public float ScreenScale { get; private set; } = 1;

    public Frame Frame { get; private set; } = null!;

    protected internal override float PixelsPerUnit => 1;

    /// <summary>The area that is drawn. It is larger than the frame, because content may hang over the edge.</summary>
    public override Box Bounds => new(Frame.Area.Min - Frame.FullSize, Frame.Area.Max + Frame.FullSize);

    protected internal override void OnPlaced()
    {
        Frame = Node.Get<Frame>() ?? Node.Add(new Frame());
        if (InWorld && Node.Scale == Vector2.One) Node.Scale = new(1 / PixelsPerWorldUnit);
        Fit();
    }

    protected internal override void OnEnable()
    {
        Fit();
        Screen.Resized += Fit;
        Interface.Add(this);
    }

    protected internal override void OnDisable()
    {
        Screen.Resized -= Fit;
        Interface.Remove(this);
    }

    void Fit()
    {
        if (InWorld || !HasNode) return;
        var shares = Screen.Size / Reference;
        ScreenScale = Match is { } match
            ? MathF.Exp(float.Lerp(MathF.Log(shares.X), MathF.Log(shares.Y), match))
            : Math.Min(shares.X, shares.Y);
        Frame.Size = Screen.Size / ScreenScale;
    }

    /// <summary>The matrix from the space of the canvas's nodes to pixels of the screen, y upwards.</summary>
    internal Matrix3x2 ToScreen
    {
        get
        {
            if (InWorld) return (Camera.Main ?? throw new InvalidOperationException("There is no camera.")).ToScreenPixels;
            Matrix3x2.Invert(Node.ToWorld, out var toCanvas);
            return toCanvas * Matrix3x2.CreateScale(ScreenScale)
                * Matrix3x2.CreateTranslation(Screen.Size / 2 - Frame.Area.Center * ScreenScale);
        }
    }

    protected internal override void Draw(SKCanvas canvas, float scale)
    {
        Matrix3x2.Invert(Node.ToWorld, out var toCanvas);
        InterfacePainter.Draw(this, canvas, toCanvas * InterfacePainter.Flip * canvas.TotalMatrix.ToMatrix());
    }

    internal void DrawOnScreen(SKCanvas canvas)
    {
        var toSurface = ToScreen * new Matrix3x2(1, 0, 0, -1, 0, Screen.Height);
        InterfacePainter.Draw(this, canvas, toSurface * canvas.TotalMatrix.ToMatrix());
    }
}
