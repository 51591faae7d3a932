/*
 * Gives pins and the bell a round collider and the same answer to a hit: a sound, a glint and a
 * short wobble. The two factory methods differ in size, bounce and sound, and the bell also brings
 * its own picture.
 */
namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>A pin that tinkles and glints when a ball hits it. The higher it is, the higher it sounds.</summary>
sealed class Obstackle : Component, ICollisionEnter
{
    const float Radius = 0.095f;

    static readonly ParticleEffect glint =
        Effects.Stars with { Burst = 3, Area = new(0.1f), Speed = (0.8f, 2), Size = (0.25f, 0.5f), Life = (0.2f, 0.35f) };

    public required string Sound { get; init; }

    public static void AddTo(Node board, Vector2 at)
    {
        var pin = board.Add("Pin", at);
        pin.Add(new CircleCollider(Radius) { Bounce = 0.5f, Friction = 0 });
        // The height picks one of four sounds, and a limit itself belongs to the lower one: 0.5
        // gives pin-3, and so does exactly 1.2.
        pin.Add(new Obstackle { Sound = $"pachinko-pin-{(at.Y > 1.2f ? 4 : at.Y > 0.2f ? 3 : at.Y > -0.9f ? 2 : 1)}" });
    }

    public static void AddBell(Node board, Vector2 at)
    {
        var bell = PachinkoScene.Art.Put(board, "bell", at, 14).Node;
        bell.Add(new CircleCollider(0.36f) { Bounce = 0.4f, Friction = 0 });
        bell.Add(new Obstackle { Sound = "pachinko-bell" });
    }

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        // The balls of the heap are tagged "Heap" and therefore cause no sound.
        if (other.Node.Tag != "Ball") return;
        AudioController.PlaySound(Sound);
        Particles.Show(glint, Node.WorldPosition);
        Node.PunchRotation(12, 0.4f);
    }
}
