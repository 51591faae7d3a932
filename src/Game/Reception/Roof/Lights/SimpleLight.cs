/*
 * Yields one dimming of the glows after another, asking for time and delay anew each round, until
 * LightAnimator stops the routine.
 */
namespace Game.Reception.Roof.Lights;

/// <summary>Lets the lamp's glows breathe slowly.</summary>
public sealed class SimpleLight(float alphaPercentChange) : LightAnimator
{
    protected override IEnumerator AnimateInternal()
    {
        while (true)
            yield return Dim(alphaPercentChange, FloorRoofGameplayIndents.GetLightSwitchTime, Ease.InSine)
                .After(FloorRoofGameplayIndents.GetLightColorSwitchDelay);
    }
}
