/*
 * Colours the two sprites of a liquid together, either at once with SetColor or over half a second
 * with Recolor.
 */
namespace Game.Reception.Workshops.Perfume;

/// <summary>Perfume behind glass, drawn as a body and a surface.</summary>
public sealed class PerfumeLiquid(Sprite down, Sprite up)
{
    const float Seconds = 0.5f;

    /// <summary>
    /// The latest recolouring; both methods kill it first, so that an older fade can't overwrite
    /// the newer colour.
    /// </summary>
    Sequence? recolorSequence;

    public void SetColor(PerfumeColorData color)
    {
        recolorSequence?.Kill();
        (down.Tint, up.Tint) = (color.LiquidDownColor, color.LiquidUpColor);
    }

    public Tween Recolor(PerfumeColorData color)
    {
        recolorSequence?.Kill();
        return recolorSequence = new Sequence()
            .Append(down.TintTo(color.LiquidDownColor, Seconds).With(Ease.InOutSine))
            .Join(up.TintTo(color.LiquidUpColor, Seconds).With(Ease.InOutSine));
    }
}
