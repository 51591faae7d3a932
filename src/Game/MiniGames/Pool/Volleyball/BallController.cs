namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Sends the ball from one side to the other, and the opponent to where it comes down, or sometimes to a wrong place.</summary>
sealed class BallController : Component
{
    const float ServeHeight = 2;

    /// <summary>The pace of a match's first ball, how much faster each further one is, and the fastest.</summary>
    const float FirstPace = 0.5f, Faster = 0.09f, LastPace = 1.5f;

    /// <summary>The lowest height at which a ball is seen to fly over the net.</summary>
    const float OverNet = 1.4f;

    static readonly float[] ballAngles = [45, 60];

    /// <summary>The angle for a ball that was touched so low or so near the net that it would fly through it.</summary>
    const float Steep = 75;

    public required Ball Ball { get; init; }
    public required VolleyballPlayer Player { get; init; }
    public required VolleyballPlayer Enemy { get; init; }
    public required EnemyMovementController EnemyMovement { get; init; }

    /// <summary>The places at which the player's hits aim, on the opponent's side, and those at which the opponent's hits aim.</summary>
    public required Vector2[] PlayerTargets { get; init; }
    public required Vector2[] EnemyTargets { get; init; }

    int balls;

    public EnemyChanceController EnemyChance { get; } = new();

    protected override void OnEnable()
    {
        Player.Hands.OnTriggerEnter += HitByPlayer;
        Enemy.Hands.OnTriggerEnter += HitByEnemy;
        Ball.OnFallInWater += Reset;
    }

    protected override void OnDisable()
    {
        Player.Hands.OnTriggerEnter -= HitByPlayer;
        Enemy.Hands.OnTriggerEnter -= HitByEnemy;
        Ball.OnFallInWater -= Reset;
    }

    public void Serve() => Ball.Spawn(Enemy.Hands.Node.WorldPosition + new Vector2(0, ServeHeight));

    void Reset(VolleyballEntities scorer) => EnemyChance.Reset();

    void HitByEnemy()
    {
        Ball.Pace = MathF.Min(LastPace, FirstPace + Faster * balls++);
        Push(Chance.Pick(EnemyTargets));
    }

    void Push(Vector2 target)
    {
        float[] angles = [.. ballAngles.Where(angle => HeightAtNet(Ball.Node.WorldPosition, target, angle) > OverNet)];
        Ball.PushTo(target, angles.Length > 0 ? Chance.Pick(angles) : Steep);
    }

    /// <summary>The height at which a ball that is thrown at this angle passes the middle of the pool.</summary>
    static float HeightAtNet(Vector2 from, Vector2 target, float angle)
    {
        var share = from.X / (from.X - target.X);
        var rise = MathF.Abs(from.X - target.X) * MathF.Tan(angle * (MathF.PI / 180));
        return float.Lerp(from.Y, target.Y, share * share) + rise * share * (1 - share);
    }

    void HitByPlayer()
    {
        var target = Chance.Pick(PlayerTargets);
        var decoy = Chance.Pick([.. PlayerTargets.Where(point => point != target)]);
        Push(target);
        EnemyMovement.SetTargetPoint(Chance.Range(0, 1f) < EnemyChance.Probability ? target : decoy);
        EnemyChance.Advance();
    }
}
