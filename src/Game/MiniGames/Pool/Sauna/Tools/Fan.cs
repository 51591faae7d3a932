/*
 * Lowers the temperature for as long as the component is enabled, with blown air and a looping
 * sound. AddTo builds it together with a FanStateToggle on the fan's head, whose OnSwitch sets
 * Enabled. Starting and stopping the effects therefore belongs in OnEnable and OnDisable, whoever
 * switches the fan.
 */
using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>The wind of the fan, which cools the cabin quickly. It is enabled while the fan runs.</summary>
sealed class Fan(ITemperatureHandler temperature) : Component
{
    const float TemperatureDecreaseMultiplier = 1;

    static readonly ParticleEffect wind = new(Art["wind"])
    {
        Rate = 7, Loops = true, Life = (0.7f, 1.1f), Source = ParticleSource.Ellipse, Area = new(0.6f, 2.2f), Speed = (4.5f, 6.5f),
        Direction = 3, Fan = 12, Size = (0.5f, 0.9f),
        AlphaOverLife = [0, 0.9f, 0.6f, 0],
    };

    Particles air = null!;
    PlayingSound? loopSound;

    public static FanStateToggle AddTo(Node root, Vector2 foot, ITemperatureHandler temperature)
    {
        const float size = 0.82f;
        var node = Art.Put(root, "fan", foot, Layers.Fan).Node;
        node.Scale = new(size);
        var head = node.Add("FanSwitch", Art.Point("fan", "head"));
        // Starts disabled to match the toggle, whose IsActive is false at first.
        var fan = node.Add(new Fan(temperature) { Enabled = false });
        head.Add(new CircleCollider(1.8f) { IsTrigger = true });
        var toggle = head.Add(new FanStateToggle());
        toggle.OnSwitch += isActive => fan.Enabled = isActive;
        return toggle;
    }

    protected override void OnCreate() =>
        air = Node.Add("Wind", Art.Point("fan", "head")).Add(new Particles(wind, Layers.Doll + 5) { StartsByItself = false });

    protected override void OnEnable()
    {
        loopSound = AudioController.PlaySound("sfx_fan_blowing", volume_override: 0, loop: true).FadeVolume(1, 1);
        air.Play();
    }

    /// <summary>
    /// Takes off 1 per second, so a range from 0 to 1 is crossed in one second at most. The
    /// temperature's setter clamps the result and raises its change event in each frame, even at
    /// the lower limit.
    /// </summary>
    protected override void OnUpdate() => temperature.CurrentTemperature -= TemperatureDecreaseMultiplier * Time.Delta;

    protected override void OnDisable()
    {
        loopSound?.Stop();
        loopSound = null;
        // The particles can be missing or already gone when this runs, so they are stopped only
        // while alive.
        if (air is { IsAlive: true }) air.Stop();
    }
}
