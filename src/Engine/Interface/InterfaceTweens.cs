/*
 * Each method builds a tween from a getter and a setter for one property, with the target and the
 * seconds, and binds it to the node that owns the component.
 */
namespace Engine.Interface;

public static class InterfaceTweens
{
    /// <summary>Moves a frame to a place counted from its anchors.</summary>
    public static Tween<Vector2> MoveTo(this Frame frame, Vector2 position, float seconds) =>
        Tween.To(() => frame.Position, value => frame.Position = value, position, seconds).BoundTo(frame.Node);

    /// <summary>
    /// A Layout that holds this frame compares its members' sizes in OnLateUpdate, so it arranges
    /// them again while the size changes.
    /// </summary>
    public static Tween<Vector2> SizeTo(this Frame frame, Vector2 size, float seconds) =>
        Tween.To(() => frame.Size, value => frame.Size = value, size, seconds).BoundTo(frame.Node);

    public static Tween<float> FadeTo(this AlphaGroup group, float alpha, float seconds) =>
        Tween.To(() => group.Alpha, value => group.Alpha = value, alpha, seconds).BoundTo(group.Node);

    public static Tween<float> FillTo(this Image image, float fill, float seconds) =>
        Tween.To(() => image.Fill, value => image.Fill = value, fill, seconds).BoundTo(image.Node);

    /// <summary>
    /// The setter's parameter is called now because value is already the target here.
    /// </summary>
    public static Tween<float> ValueTo(this Slider slider, float value, float seconds) =>
        Tween.To(() => slider.Value, now => slider.Value = now, value, seconds).BoundTo(slider.Node);
}
