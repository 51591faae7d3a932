/*
 * Blends the lamp from what it shows to the next colour of the queue, endlessly, with a random
 * delay and duration for each step.
 */
namespace Game.Reception.Roof.Lights;

/// <summary>Leads a lamp through several colours, again and again.</summary>
public sealed class ColoredAnimator(params IReadOnlyList<LightColor> colorsQueue) : LightAnimator
{
    /// <summary>
    /// Starts at the last colour so that the first step wraps round to the first one; an empty
    /// queue would throw here.
    /// </summary>
    LightColor color = colorsQueue[^1];

    protected override IEnumerator AnimateInternal()
    {
        while (true)
        {
            color = colorsQueue.GetNextOrFirst(color);
            var (from, to) = (Lamp.Shown, color);
            yield return Play(Tween.Value(0, 1, FloorRoofGameplayIndents.GetLightSwitchTime, share => Lamp.Show(new(
                Color.Lerp(from.LampColor, to.LampColor, share), Color.Lerp(from.BackLightColor, to.BackLightColor, share),
                Color.Lerp(from.FrontLightColor, to.FrontLightColor, share)))).After(FloorRoofGameplayIndents.GetLightColorSwitchDelay)
                    .With(Ease.InOutSine));
        }
    }
}
