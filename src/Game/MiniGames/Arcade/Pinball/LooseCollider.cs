/*
 * Takes a ball in play out of the game when it enters the wide trigger below the table, then tells
 * the controller and the doll through OnHit.
 */
namespace Game.MiniGames.Arcade.Pinball;

/// <summary>The area below the levers, where the ball is lost.</summary>
sealed class LooseCollider : Component, ITriggerEnter
{
    /// <summary>The height at which the splash shows.</summary>
    const float Height = -4.5f;

    static readonly ParticleEffect splash = Effects.Stars with { Burst = 26, Direction = 90, Fan = 110, Speed = (3, 7), Life = (0.5f, 1) };

    public event Action? OnHit;

    public static LooseCollider AddTo(PinballTable table)
    {
        var node = table.Node.Add("Drain", new(0, -6));
        node.Add(new BoxCollider(12, 1.4f) { IsTrigger = true });
        return node.Add<LooseCollider>();
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Node.Get<Ball>() is not { IsInPlay: true } ball) return;
        Particles.Show(splash, new(ball.Node.WorldPosition.X, Height));
        // Must come before OnHit, whose listener in the controller may call ComeBack at once;
        // afterwards, it would hide the returned ball.
        ball.Lose();
        AudioController.PlaySound("pinball-lost");
        OnHit?.Invoke();
    }
}
