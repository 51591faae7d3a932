/*
 * Ties a doll's cloud to the canvas of wish indicators, whichever of the two appears first, and
 * has the indicator removed when the doll is destroyed.
 */
using Game.Reception.Dolls.Wishes;

namespace Game.Reception.Indicators;

/// <summary>Lies on each doll of a floor and gets an indicator for its wishes.</summary>
public sealed class AvatarWishIndicatorCreator : Component
{
    public required Node _targetPosition { get; init; }
    public required CloudController cloudController { get; init; }

    public AvatarWishIndication? IndicationCanvas { get; private set; }

    protected override void OnEnable()
    {
        AvatarWishIndication.OnCanvasReady += SetCanvas;
        // Catches up if the canvas was ready before this was enabled; enabling again does no harm,
        // because CreateIndicator ignores a known creator.
        if (AvatarWishIndication.Instance is { } canvas) SetCanvas(canvas);
    }

    protected override void OnDisable() => AvatarWishIndication.OnCanvasReady -= SetCanvas;

    protected override void OnDestroy()
    {
        if (IndicationCanvas is { IsAlive: true } canvas) canvas.Forget(this);
    }

    public void SetCanvas(AvatarWishIndication canvas)
    {
        IndicationCanvas = canvas;
        canvas.CreateIndicator(this, _targetPosition, cloudController);
    }
}
