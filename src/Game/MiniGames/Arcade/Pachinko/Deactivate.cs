/*
 * Spans the board just under its lower edge as a trigger, and hides a ball in flight with a puff,
 * after which the ball no longer counts as flying.
 */
namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>The area below the pins, where balls are lost.</summary>
sealed class Deactivate : Component, ITriggerEnter
{
    public static Deactivate AddTo(PachinkoBoard board)
    {
        var node = board.Node.Add("Drain", new(0, PachinkoBoard.Bottom - 0.25f));
        node.Add(new BoxCollider(9, 0.3f) { IsTrigger = true });
        return node.Add<Deactivate>();
    }

    public void OnTriggerEnter(Collider other)
    {
        // A ball that was never pushed isn't flying, so it stays.
        if (other.Node.Get<Ball>() is not { IsFlying: true } ball) return;
        Particles.Show(Effects.Puff with { Burst = 5 }, ball.Node.WorldPosition);
        ball.Vanish();
    }
}
