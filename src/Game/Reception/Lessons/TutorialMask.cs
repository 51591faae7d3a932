using SkiaSharp;

namespace Game.Reception.Lessons;

/// <summary>
/// Darkens the screen but for a soft hole where the hand points. Touches go through the mask everywhere. As long as that place is out of
/// view, the screen stays bright, because a dark one without a hole would look dead.
/// </summary>
public sealed class TutorialMask : Graphic
{
    const int CanvasOrder = 890; // just behind the hand's canvas
    const float Darkness = 0.5f, Seconds = 1, Rim = 90;

    static readonly Color dusk = Color.Hex("#321458");

    readonly SKPaint paint = new();
    FingerPlace place;
    float radius;
    Tween? fading;

    /// <summary>The present darkness, from 0 to <see cref="Darkness"/>.</summary>
    public float Fade { get; private set; }

    protected override Vector2 NaturalSize => new(100);

    public static TutorialMask AddTo(Node root) => root.AddCanvas("Mask", CanvasOrder).Node.AddFilling("Hole").Node.Add<TutorialMask>();

    protected override void OnCreate() => Hide();

    public void Hide()
    {
        fading?.Kill();
        (Fade, Enabled) = (0, false);
    }

    /// <summary>Darkens the screen around a place. The hole follows the place when it moves.</summary>
    /// <param name="size">The radius of the hole, in pixels of the layout.</param>
    public void Init(FingerPlace at, float size)
    {
        (place, radius, Enabled) = (at, size, true);
        fading?.Kill();
        fading = Tween.Value(Fade, Darkness, Seconds, fade => Fade = fade).BoundTo(Node);
    }

    protected override void Draw(SKCanvas canvas, float scale)
    {
        if (Fade <= 0 || !IsInView(place.OnScreen)) return;
        var area = Frame.Area;
        var hole = Node.FromWorld(Interface.PlaceFor(Node, place.OnScreen));
        var (end, dark) = (radius + Rim, dusk.WithAlpha(Fade));
        using var shader = SKShader.CreateRadialGradient(new(hole.X, -hole.Y), end, [dusk.WithAlpha(0), dusk.WithAlpha(0), dark],
            [0, radius / end, 1], SKShaderTileMode.Clamp);
        paint.Shader = shader;
        canvas.DrawRect(new(area.Min.X, -area.Max.Y, area.Max.X, -area.Min.Y), paint);
        paint.Shader = null;
    }

    static bool IsInView(Vector2 place) => place.X >= 0 && place.Y >= 0 && place.X <= Screen.Width && place.Y <= Screen.Height;

    protected override void OnDestroy() => paint.Dispose();
}
