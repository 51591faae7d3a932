using Game.Reception.Activities;

namespace Game.Reception.Roof;

/// <summary>A decoration that answers to a touch: it shakes, sounds and lets something fly.</summary>
/// <param name="shaken">The node that shakes.</param>
sealed class Shakes(Node shaken, string sound, ParticleEffect? effect = null) : StationaryActivity, IQuickTaps
{
    static readonly Color[] petals = [Color.Hex("#FFC1DC"), Color.Hex("#FFE1EE")], leaves = [Color.Hex("#8FD67A"), Color.Hex("#5FB35A")];

    public static readonly ParticleEffect Petals = Effects.Petals with
    {
        Rate = 0,
        Burst = 16,
        Loops = false,
        StartsFull = false,
        Seconds = 0.1f,
        Life = (1.6f, 2.8f),
        Source = ParticleSource.Ellipse,
        Area = new(2.6f, 1.2f),
        Speed = (0.3f, 1),
        Gravity = new(0, -0.8f),
        AlphaOverLife = [1, 1, 0],
        Colors = petals,
    };

    public static readonly ParticleEffect Leaves = Petals with { Burst = 10, Colors = leaves };

    /// <summary>The degrees by which it turns to each side.</summary>
    public float Swing { get; init; } = 5;

    public override void Action(ActivityTaker? taker) => Shake();

    public override void BreakAction(ActivityTaker? taker) => Shake();

    void Shake()
    {
        AudioController.PlaySound(sound);
        shaken.PunchRotation(Swing, 0.8f, 5);
        if (effect != null)
            Particles.Show(effect, shaken.GetBelow<Sprite>()!.WorldBounds.Center, order: shaken.GetBelow<Sprite>()!.SortingOrder + 1);
    }
}
