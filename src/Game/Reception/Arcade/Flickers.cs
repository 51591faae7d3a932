/*
 * Dims its node's sprite twice in quick succession, after random pauses, by changing only the
 * alpha of the tint.
 */
namespace Game.Reception.Arcade;

/// <summary>A neon tube: now and then it trembles.</summary>
sealed class Flickers : Component
{
    protected override void OnEnable() => Run(Tremble());

    IEnumerator Tremble()
    {
        var light = Node.Require<Sprite>();
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(4f, 14));
            // Ends with 1, so the tube stays fully lit until the next tremble.
            foreach (var alpha in (float[])[0.55f, 1, 0.7f, 1])
            {
                light.Tint = light.Tint.WithAlpha(alpha);
                yield return Wait.Seconds(Chance.Range(0.04f, 0.1f));
            }
        }
    }
}
