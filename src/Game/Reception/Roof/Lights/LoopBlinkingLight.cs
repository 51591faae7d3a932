namespace Game.Reception.Roof.Lights;

/// <summary>Lets a lamp blink in an even beat. Lamps with the same delay blink together.</summary>
public sealed class LoopBlinkingLight(float alphaPercentChange, float blinkStartDelay) : LightAnimator
{
    protected override IEnumerator AnimateInternal()
    {
        yield return Wait.Seconds(blinkStartDelay);
        while (true) yield return Dim(alphaPercentChange, FloorRoofGameplayIndents.LightsLoopBlinkTime, Ease.InOutSine);
    }
}
