/*
 * Shows three particle effects side by side and throws confetti at each tap. The effects are
 * described once in static fields, and Build hands them to the Particles components.
 * ConfettiAtTaps checks the pointer at every update and reuses the confetti description, so a
 * change to that field alters both the standing example and the taps.
 */
namespace Game.Yard;

/// <summary>Sparkles, bubbles, and confetti where the pointer taps.</summary>
static class ParticleCorner
{
    /// <summary>
    /// The size runs from 0 to full and back to 0, so that a sparkle neither appears nor vanishes
    /// at once.
    /// </summary>
    static readonly ParticleEffect sparkle = new("effects/sparkle", "effects/star")
    {
        Rate = 25, Loops = true, StartsFull = true, Life = (0.6f, 1.4f), Source = ParticleSource.Ellipse, Area = new(2.4f, 1.6f),
        Size = (0.3f, 0.9f), Rotation = (0, 90), Spin = (-60, 60), Colors = [Color.Hex("#FFD34D"), Color.Hex("#FF7EB9"), Color.White],
        SizeOverLife = [0, 1, 0],
    };

    static readonly ParticleEffect bubbles = new("effects/bubble")
    {
        Rate = 12, Loops = true, StartsFull = true, Life = (1.5f, 3), Source = ParticleSource.Rectangle, Area = new(1.6f, 0.1f),
        Speed = (0.4f, 1.2f), Fan = 30, Size = (0.3f, 1), SizeOverLife = [0.4f, 1], AlphaOverLife = [0, 1, 1, 0],
    };

    static readonly ParticleEffect confetti = new("effects/confetti", "effects/heart", "effects/star")
    {
        Burst = 60, Seconds = 0.1f, Life = (1.2f, 2), Speed = (3, 8), Fan = 80, Gravity = new(0, -9), Drag = 0.8f, Size = (0.5f, 1), Rotation = (0, 360),
        Spin = (-400, 400), AlphaOverLife = [1, 1, 1, 0], StaysBehind = true,
        Colors = [Color.Hex("#FF5C8A"), Color.Hex("#FFC93C"), Color.Hex("#5CD6C0"), Color.Hex("#7C8CFF")],
    };

    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Particles", at);
        corner.Add("Sparkle").Add(new Particles(sparkle));
        corner.Add("Bubbles", new(3, -1)).Add(new Particles(bubbles));
        corner.Add("Confetti", new(6, -1)).Add(new Particles(confetti));
        corner.Add(new ConfettiAtTaps());
    }

    sealed class ConfettiAtTaps : Component
    {
        protected override void OnUpdate()
        {
            // A press on the interface is left to the interface, and without a main camera there
            // is no way to turn the pointer's position into a place in the world.
            if (Pointer.WentDown && !Pointer.IsOnInterface && Camera.Main is { } camera) Particles.Show(confetti, camera.ToWorld(Pointer.Position));
        }
    }
}
