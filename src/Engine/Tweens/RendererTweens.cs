/*
 * Builds tweens that read and write one property of a renderer or camera and are bound to its
 * node.
 */
namespace Engine.Tweens;

/// <summary>Tweens of renderers and cameras.</summary>
public static class RendererTweens
{
    public static Tween<Color> TintTo(this Renderer renderer, Color tint, float seconds) =>
        Tween.To(() => renderer.Tint, value => renderer.Tint = value, tint, seconds).BoundTo(renderer.Node);

    /// <summary>
    /// Reads the tint anew at each step and replaces only its alpha, so colour changes made
    /// meanwhile survive.
    /// </summary>
    public static Tween<float> FadeTo(this Renderer renderer, float alpha, float seconds) =>
        Tween.To(() => renderer.Tint.A, value => renderer.Tint = renderer.Tint.WithAlpha(value), alpha, seconds).BoundTo(renderer.Node);

    public static Tween<float> SizeTo(this Camera camera, float size, float seconds) =>
        Tween.To(() => camera.Size, value => camera.Size = value, size, seconds).BoundTo(camera.Node);
}
