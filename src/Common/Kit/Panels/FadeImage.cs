/*
 * Fades an image to TargetAlpha or to zero through one shared tween, and keeps its node active
 * only until an unfade has ended.
 */
namespace Common.Kit.Panels;

/// <summary>Dims what lies behind a panel.</summary>
public sealed class FadeImage : Component
{
    Tween? fade;

    public required Image Image { get; init; }
    public float TargetAlpha { get; init; } = 0.35f;
    public float Time { get; init; } = 0.5f;

    public Tween Fade()
    {
        Image.Node.Active = true;
        return FadeTo(TargetAlpha);
    }

    public Tween Unfade() => FadeTo(0).OnDone(() => Image.Node.Active = false);

    public void FadeImmediate() => Fade().Complete();

    public void UnfadeImmediate() => Unfade().Complete();

    Tween FadeTo(float alpha)
    {
        // Otherwise an unfinished Unfade could still switch the node off after a new Fade has
        // begun.
        fade?.Kill();
        return fade = Image.FadeTo(alpha, Time).InRealTime();
    }
}
