namespace Game.Reception.Roof.Lights;

/// <summary>Breathes slowly.</summary>
public sealed class SimpleLight(float alphaPercentChange) : LightAnimator
{
    protected override IEnumerator AnimateInternal()
    {
        while (true)
            yield return Dim(alphaPercentChange, FloorRoofGameplayIndents.GetLightSwitchTime, Ease.InSine)
                .After(FloorRoofGameplayIndents.GetLightColorSwitchDelay);
    }
}
