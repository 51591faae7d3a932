/*
 * Runs a wave of light through the sprites in list order, again and again. OnStart takes the first
 * one's tint as the resting colour to which they all return, and does nothing if the list is
 * empty.
 */
namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>Lights up arrows one after the other.</summary>
sealed class Arrows : Component
{
    Color startColor;

    public required IReadOnlyList<Sprite> ArrowsGO { get; init; }
    public required Color LigthingColor { get; init; }

    /// <summary>Seconds for each arrow.</summary>
    public float Intensity { get; init; } = 0.16f;

    protected override void OnStart()
    {
        if (ArrowsGO.Count == 0) return;
        startColor = ArrowsGO[0].Tint;
        Run(ChangeColor());
    }

    IEnumerator ChangeColor()
    {
        while (true)
        {
            yield return null;
            foreach (var arrow in ArrowsGO)
            {
                // Fading back takes half as long, 0.08 s for the preset 0.16, and overlaps with
                // the lighting of the next arrow.
                arrow.TintTo(LigthingColor, Intensity).OnDone(() => arrow.TintTo(startColor, Intensity * 0.5f));
                yield return Wait.Seconds(Intensity);
            }
        }
    }
}
