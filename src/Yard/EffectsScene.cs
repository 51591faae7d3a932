/*
 * Shows the shared particle effects in a grid, each on a node with its name. Build takes them in
 * the order of the table, which alone decides their places.
 */
namespace Yard;

/// <summary>All shared effects side by side; those that play once begin again and again.</summary>
public sealed class EffectsScene : Scene
{
    const int Columns = 4;

    static readonly (string Name, ParticleEffect Effect)[] all =
    [
        ("Stars", Effects.Stars), ("Confetti", Effects.Confetti), ("Hearts", Effects.Hearts), ("Sparkles", Effects.Sparkles),
        ("Puff", Effects.Puff), ("Tap", Effects.Tap),
        ("Bubbles", Effects.Bubbles), ("Splash", Effects.Splash), ("Steam", Effects.Steam), ("Crumbs", Effects.Crumbs),
        ("Notes", Effects.Notes), ("Petals", Effects.Petals),
    ];

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#8FB6DA") });
        for (var i = 0; i < all.Length; i++)
        {
            var (name, effect) = all[i];
            // The columns stand at -6.9, -2.3, 2.3 and 6.9. Index 5 is column 1, row 1, so (-2.3,
            // -0.3).
            var place = Root.Add(name, new(i % Columns * 4.6f - 6.9f, 3.2f - i / Columns * 3.5f));
            // The "with" expression makes a looping copy, so the shared effect itself stays as it
            // is for its other users.
            place.Add(new Particles(effect.Loops ? effect : effect with { Loops = true, Seconds = 1.2f }));
        }
    }
}
