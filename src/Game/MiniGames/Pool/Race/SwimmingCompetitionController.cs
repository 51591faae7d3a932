namespace Game.MiniGames.Pool.Race;

/// <summary>
/// Leads through the race, from the jump to the finish. It is decided and paid when the first one has arrived. The others still swim to
/// the end.
/// </summary>
sealed class SwimmingCompetitionController : Component
{
    const int RewardForPlayerWon = 20, RewardForEnemyWon = 10;

    /// <summary>The range of the opponents' speeds. Each draws its speed at the start and keeps it.</summary>
    const float Slowest = 0.5f, Fastest = 0.7f;

    /// <summary>The least speed of the child's doll after an opponent has won. It then also has a free way.</summary>
    const float HomeSpeed = 1.1f;

    /// <summary>Seconds for which the winner rejoices before the win panel comes.</summary>
    const float Celebration = 1.4f;

    /// <summary>Seconds for which the doll jumps for joy.</summary>
    const float Joy = 1.8f;

    bool isGameFinished;

    public event Action? OnGameStarted, OnGameFinished;

    public required SwimmersContainer Swimmers { get; init; }
    public required ObstaclesController Obstacles { get; init; }
    public required CameraFollow2D Camera { get; init; }
    public required StartCountdown Countdown { get; init; }
    public required PlayerSwimmingPowerControl Power { get; init; }
    public required JumpToPoolState Jump { get; init; }
    public required FinishChecker FinishChecker { get; init; }
    public required Fans Fans { get; init; }
    public required MiniGameController Game { get; init; }

    protected override void OnEnable()
    {
        Jump.OnComplete += CountDown;
        Countdown.OnComplete += Begin;
        FinishChecker.OnFinished += End;
    }

    protected override void OnDisable()
    {
        Jump.OnComplete -= CountDown;
        Countdown.OnComplete -= Begin;
        FinishChecker.OnFinished -= End;
    }

    protected override void OnStart()
    {
        Camera.FitInSpriteBounds();
        foreach (var enemy in Swimmers.Enemies) enemy.Activate(AvatarState.IdlePool);
        Jump.Activate();
    }

    void CountDown()
    {
        Camera.Target = Swimmers.Player.Node;
        Countdown.Run(Countdown.Play);
    }

    void Begin()
    {
        foreach (var enemy in Swimmers.Enemies) enemy.SetVelocity(new(Chance.Range(Slowest, Fastest), 0));
        foreach (var swimmer in Swimmers.Swimmers) swimmer.Activate(AvatarState.PoolSwim);
        Power.IsActive = true;
        Obstacles.SetInteractable();
        OnGameStarted?.Invoke();
    }

    void End(Swimmer winner)
    {
        if (isGameFinished) return;
        isGameFinished = true;
        if (winner == Swimmers.Player)
        {
            Rest(winner);
            Cheer();
            Game.CompleteMiniGame<YouWinState>(RewardForPlayerWon, celebration: Celebration);
        }
        else
        {
            AudioController.PlaySound("sfx_whistle");
            Obstacles.Clear();
            Swimmers.Player.SlowestSpeed = HomeSpeed;
            Game.CompleteMiniGame<WellDoneState>(RewardForEnemyWon, SwimHome);
        }
        OnGameFinished?.Invoke();
    }

    async Task SwimHome()
    {
        await Delay.Until(() => !Swimmers.Player.IsSwimming);
        Cheer();
        await Delay.Seconds(Celebration);
    }

    /// <summary>Lets the other swimmers stop at the finish, one after the other.</summary>
    protected override void OnPhysicsStep()
    {
        if (!isGameFinished) return;
        foreach (var swimmer in Swimmers.Swimmers)
            if (swimmer.IsSwimming && swimmer.Node.WorldPosition.X >= SwimmingCompetitionScene.Finish) Rest(swimmer);
    }

    void Rest(Swimmer swimmer)
    {
        if (swimmer == Swimmers.Player) Power.IsActive = false;
        swimmer.SetVelocity(default);
        swimmer.StandAtLine();
    }

    void Cheer()
    {
        AudioController.PlaySound("sfx_goal_2");
        Swimmers.Player.Activate(AvatarState.PoolHappy);
        this.Invoke(() => Swimmers.Player.Activate(AvatarState.IdlePool), Joy);
        Particles.Show(Effects.Confetti with { Speed = (1, 3), Size = (0.15f, 0.3f), Gravity = new(0, -2) },
            Swimmers.Player.Lane.WorldPosition + new Vector2(0, 1));
        Fans.Cheer();
    }
}
