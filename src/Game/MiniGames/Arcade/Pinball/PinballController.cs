namespace Game.MiniGames.Arcade.Pinball;

/// <summary>
/// Shoots the ball, counts its hits and ends the game when it is lost. Until the player presses for the first time ever, the ball comes back
/// instead, and the count begins anew.
/// </summary>
sealed class PinballController : Component
{
    const float StartTime = 1, PushTime = 0.55f, Goodbye = 1;
    const int MostDiamonds = 50;

    /// <summary>The number of hits after which the doll is pleased, again and again.</summary>
    const int Many = 10;

    int score;
    CountingJump? jump;

    public required IReadOnlyList<Border> Borders { get; init; }
    public required Label ScoreText { get; init; }
    public required ScoreEffects Effects { get; init; }
    public required Ball Ball { get; init; }
    public required Node Plunger { get; init; }
    public required LooseCollider LooseCollider { get; init; }
    public required Onlooker Doll { get; init; }
    public required Timer Timer { get; init; }
    public required PinballTutorial Tutorial { get; init; }
    public required MiniGameController Game { get; init; }

    public int Score => score;

    /// <summary>The reward for the score.</summary>
    public int WinDiamondCount => Math.Min(score, MostDiamonds);

    protected override void OnEnable()
    {
        foreach (var border in Borders) border.OnHit += Debug;
        LooseCollider.OnHit += Finish;
    }

    protected override void OnDisable()
    {
        foreach (var border in Borders) border.OnHit -= Debug;
        LooseCollider.OnHit -= Finish;
    }

    protected override void OnStart()
    {
        if (!Tutorial.IsFinished) Tutorial.Init();
        Run(Reset);
    }

    /// <summary>Begins to count anew, and shoots the ball.</summary>
    async Task Reset()
    {
        score = 0;
        ScoreText.Text = "0";
        Timer.Restart();
        await Delay.Seconds(StartTime);
        Plunger.MoveBy(new(0, -0.42f), PushTime).With(Ease.OutQuad);
        await Delay.Seconds(PushTime);
        Plunger.MoveBy(new(0, 0.42f), 0.06f);
        AudioController.PlaySound("pinball-launch");
        Ball.Push();
    }

    /// <summary>Counts a hit.</summary>
    void Debug(Border border)
    {
        score++;
        ScoreText.Text = score.ToString();
        (jump ??= new(ScoreText.Node)).Start();
        Effects.Float("+1", border.Node.WorldPosition);
        if (score % Many == 0) Doll.Rejoice();
    }

    /// <summary>Ends the game, because one ball is one game.</summary>
    void Finish()
    {
        if (!Tutorial.IsFinished)
        {
            Ball.ComeBack();
            Run(Reset);
            return;
        }
        Timer.Pause();
        Doll.Rejoice();
        Game.CompleteMiniGame<YouWinState>(WinDiamondCount, celebration: Goodbye);
    }
}
