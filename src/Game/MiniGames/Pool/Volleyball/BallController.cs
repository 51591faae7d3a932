namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Sends the ball from one side to the other, and the opponent to where it comes down, or sometimes to a wrong place.</summary>
sealed class BallController : Component
{
    const float ServeHeight = 2;

    /// <summary>The pace of a match's first ball, how much faster each further one is, and the fastest.</summary>
    const float FirstPace = 0.5f, Faster = 0.09f, LastPace = 1.5f;

    static readonly float[] ballAngles = [45, 60];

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
        Ball.PushTo(Chance.Pick(EnemyTargets), Chance.Pick(ballAngles));
    }

    void HitByPlayer()
    {
        var target = Chance.Pick(PlayerTargets);
        var decoy = Chance.Pick([.. PlayerTargets.Where(point => point != target)]);
        Ball.PushTo(target, Chance.Pick(ballAngles));
        EnemyMovement.SetTargetPoint(Chance.Range(0, 1f) < EnemyChance.Probability ? target : decoy);
        EnemyChance.Advance();
    }
}
