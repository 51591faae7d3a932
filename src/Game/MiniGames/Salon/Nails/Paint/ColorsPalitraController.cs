/*
 * Shows the palette and reads the colour under the finger from a second copy of the same picture.
 * Pressing and dragging both update TargetColor and the swatch, and lifting the finger reports the
 * last colour found. Show grows or shrinks the whole node, which is inactive while hidden.
 */
using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>A picture with all colours. The one under the finger is mixed into the bottle.</summary>
sealed class ColorsPalitraController : Component, IPointerDown, IDrag, IPointerUp
{
    const float Seconds = 0.2f;

    PaintSurface colours = null!;
    Image indicator = null!;
    Tween? size;

    public Color TargetColor { get; private set; } = Color.Hex("#B44CF0");

    /// <summary>The finger has been lifted from a colour, which is chosen.</summary>
    public event Action<Color>? OnPicked;

    /// <summary>Adds the palette beside the panel at the right edge.</summary>
    public static ColorsPalitraController AddTo(Node canvas)
    {
        var picture = canvas.AddImage(Art["palette"], new(-596, 70), new(300, 350), At.Right, "Palette");
        var indicator = picture.Node.AddImage("ui/panels/swatch", new(0, 226), new(130));
        indicator.TakesTouches = false;
        var made = picture.Node.Add(new ColorsPalitraController { indicator = indicator, colours = new(Picture.Load(Art["palette"])) });
        (picture.Node.Scale, picture.Node.Active) = (default, false);
        return made;
    }

    public void Show(bool show)
    {
        if (show == Node.Active) return;
        size?.Kill();
        // The node has to be active for the growing to be seen; after shrinking, OnDone switches
        // it off.
        Node.Active = true;
        indicator.Tint = TargetColor;
        size = Node.ScaleTo(show ? 1 : 0, Seconds).With(show ? Ease.OutBack : Ease.InSine).InRealTime().OnDone(() => Node.Active = show);
    }

    public void OnPointerDown(PointerEvent e) => Pick(e);

    public void OnDrag(PointerEvent e) => Pick(e);

    public void OnPointerUp(PointerEvent e) => OnPicked?.Invoke(TargetColor);

    void Pick(PointerEvent e)
    {
        // A share of the frame does not depend on how large the palette is drawn. For example, a
        // share of 0.25 on a picture 400 wide gives 400 * 0.25 / 100 = 1 for the lookup.
        var share = Node.FromWorld(e.PlaceFor(Node)) / Node.Frame.FullSize;
        // Where there is no colour, or its alpha is 0.9 or less, the previous choice stands.
        if (colours.ColorAt(share * colours.Picture.Size / 100) is not { A: > 0.9f } colour) return;
        (TargetColor, indicator.Tint) = (colour, colour);
    }

    /// <summary>
    /// AddTo creates the surface for this component alone, so it is released here.
    /// </summary>
    protected override void OnDestroy() => colours.Dispose();
}
