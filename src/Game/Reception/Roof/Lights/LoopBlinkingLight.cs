namespace Game.Reception.Roof.Lights;

/// <summary>Blinks in an even beat. Those with the same delay blink together.</summary>
public sealed class LoopBlinkingLight(float alphaPercentChange, float blinkStartDelay) : LightAnimator
{
    protected override IEnumerator AnimateInternal()
    {
        yield return Wait.Seconds(blinkStartDelay);
        while (true) yield return Dim(alphaPercentChange, FloorRoofGameplayIndents.LightsLoopBlinkTime, Ease.InOutSine);
    }
}
