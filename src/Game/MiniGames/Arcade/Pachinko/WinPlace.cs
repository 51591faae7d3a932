/*
 * Catches flying balls in a box at the cat and counts BallsToWin down, raising OnHit for each ball
 * still needed; Init has to set the count first, because at zero a caught ball raises nothing.
 */
namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>The cat's bowl. It takes every ball, but counts no more than are needed.</summary>
sealed class WinPlace : Component, ICollisionEnter
{
    static readonly ParticleEffect particle = Effects.Stars with { Burst = 24, Fan = 120, Speed = (2, 6), Life = (0.4f, 0.9f) };

    public event Action? OnHit;

    public int BallsToWin { get; private set; }

    public static WinPlace AddTo(PachinkoBoard board)
    {
        var cat = PachinkoScene.Art.Put(board.Node, "cat", PachinkoScene.Art.Point("2-board", "bowl"), 15).Node;
        cat.Scale = new(1.2f);
        cat.Add(new BoxCollider(1, 0.3f) { Offset = new(0, -0.15f) });
        // Each rim spans 0.52 to 0.68 from the middle, just outside the box's half-width of 0.5.
        foreach (var side in (float[])[-1, 1])
            cat.Add("Rim", new(side * 0.6f, -0.08f)).Add(new CircleCollider(0.08f) { Bounce = 0.4f, Friction = 0 });
        return cat.Add<WinPlace>();
    }

    public void Init(int count) => BallsToWin = count;

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        if (other.Node.Get<Ball>() is not { IsFlying: true } ball) return;
        ball.Vanish();
        Particles.Show(particle, Node.WorldPosition);
        Node.DoJelly();
        // After Init(2), two balls leave 1 and 0 and raise OnHit; a third leaves -1 and just
        // vanishes with its stars.
        if (--BallsToWin < 0) return;
        AudioController.PlaySound("sfx_ball_in_hole");
        OnHit?.Invoke();
    }
}
