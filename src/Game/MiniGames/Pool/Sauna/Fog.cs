/*
 * Shows looping steam whose emission rate follows the temperature's share of its range. OnCreate
 * starts it at the current rate, and while the component is enabled, each change event runs
 * Change, which swaps in a copy of the effect with the new rate.
 */
using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna;

/// <summary>The steam over the stove, which gets thicker with the temperature.</summary>
sealed class Fog(ITemperatureNotifier temperature) : Component
{
    const float MaxRateOverTime = 11;

    static readonly ParticleEffect steam = new(Art["steam"])
    {
        IsSoft = true, Loops = true, StartsFull = true, Life = (3.5f, 5), Source = ParticleSource.Ellipse, Area = new(2.6f, 0.3f),
        Speed = (0.7f, 1.2f), Direction = 102, Fan = 40,
        Size = (0.5f, 0.9f), Rotation = (0, 360), Spin = (-14, 14), SizeOverLife = [0.5f, 1.2f, 1.9f], AlphaOverLife = [0, 0.7f, 0.45f, 0],
    };

    Particles fogParticle = null!;

    protected override void OnCreate() => fogParticle = Node.Add(new Particles(steam with { Rate = Rate }, Layers.Steam));

    protected override void OnEnable() => temperature.OnTemperatureChanged += Change;

    protected override void OnDisable() => temperature.OnTemperatureChanged -= Change;

    float Rate => temperature.Share * MaxRateOverTime;

    void Change()
    {
        // The event also comes when the temperature stayed at its limit, so the effect is replaced
        // only for a different rate. A share of 0.2 gives 2.2.
        if (fogParticle.Effect.Rate != Rate) fogParticle.Effect = steam with { Rate = Rate };
    }
}
