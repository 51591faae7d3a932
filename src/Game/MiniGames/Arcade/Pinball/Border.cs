namespace Game.MiniGames.Arcade.Pinball;

/// <summary>A thing that throws the ball back, rings and lights up. Each hit counts.</summary>
sealed class Border : Component, ICollisionEnter
{
    const float BlickTime = 0.2f;

    static readonly ParticleEffect splash = Effects.Stars with { Burst = 12, Area = new(0.3f), Speed = (2, 5.5f), Life = (0.3f, 0.6f) };

    public event Action<Border>? OnHit;

    /// <summary>The colour in which it flashes.</summary>
    public required Color Blick { get; init; }
    public required Sprite BlickSprite { get; init; }
    public required string Sound { get; init; }

    /// <summary>The least speed with which the ball leaves the thing.</summary>
    public required float Kick { get; init; }

    protected override void OnCreate()
    {
        BlickSprite.Enabled = false;
        BlickSprite.Tint = Blick;
    }

    /// <summary>The splash in the thing's colour, always the same one, so that its particles are used again.</summary>
    ParticleEffect Splash => field ??= splash with { Colors = [Blick, Color.White] };

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        if (other.Node.Get<Ball>() is not { } ball) return;
        ball.KickFrom(Node.WorldPosition, Kick);
        AudioController.PlaySound(Sound);
        Node.DoJelly();
        Particles.Show(Splash, ball.Node.WorldPosition);
        Run(Flash());
        OnHit?.Invoke(this);
    }

    IEnumerator Flash()
    {
        BlickSprite.Enabled = true;
        yield return Wait.Seconds(BlickTime);
        BlickSprite.Enabled = false;
    }
}
