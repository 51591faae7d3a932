namespace Game.MiniGames.Pool.Race;

/// <summary>The race from the jump to the finish.</summary>
sealed class SwimmingCompetitionController : Component
{
    const int RewardForPlayerWon = 20, RewardForEnemyWon = 10;

    /// <summary>How fast the others swim: each keeps the speed that it draws.</summary>
    const float Slowest = 0.5f, Fastest = 0.7f;

    /// <summary>How long the winner rejoices before the win panel comes.</summary>
    const float Celebration = 1.4f;

    bool isGameFinished;

    public event Action? OnGameStarted, OnGameFinished;

    public required SwimmersContainer Swimmers { get; init; }
    public required ObstaclesController Obstacles { get; init; }
    public required CameraFollow2D Camera { get; init; }
    public required StartCountdown Countdown { get; init; }
    public required PlayerSwimmingPowerControl Power { get; init; }
    public required JumpToPoolState Jump { get; init; }
    public required FinishChecker FinishChecker { get; init; }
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
        Power.IsActive = false;
        foreach (var swimmer in Swimmers.Swimmers)
        {
            swimmer.SetVelocity(default);
            swimmer.Activate(AvatarState.IdlePool);
        }
        Particles.Show(Effects.Confetti with { Speed = (1, 3), Size = (0.15f, 0.3f), Gravity = new(0, -2) },
            winner.Node.WorldPosition + new Vector2(0, 1));
        AudioController.PlaySound(winner == Swimmers.Player ? "sfx_goal_2" : "sfx_whistle");
        OnGameFinished?.Invoke();
        if (winner == Swimmers.Player) Game.CompleteMiniGame<YouWinState>(RewardForPlayerWon, celebration: Celebration);
        else Game.CompleteMiniGame<WellDoneState>(RewardForEnemyWon, celebration: Celebration);
    }
}
