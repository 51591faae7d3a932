namespace Game.MiniGames.Pool.Volleyball;

/// <summary>From the first look at the pool to the last point: countdown, rally, point, and again.</summary>
sealed class WaterVolleyballController : Component
{
    const float Pause = 1;

    public required PlayerPreview Preview { get; init; }
    public required InputControls Input { get; init; }
    public required StartCountdown Countdown { get; init; }
    public required BallController BallController { get; init; }
    public required VictoryChecker VictoryChecker { get; init; }

    protected override void OnEnable()
    {
        Countdown.OnComplete += BallController.Serve;
        Input.Left.Pressed += EndHint;
        Input.Right.Pressed += EndHint;
        BallController.Ball.OnFallInWater += Count;
    }

    protected override void OnDisable()
    {
        Countdown.OnComplete -= BallController.Serve;
        Input.Left.Pressed -= EndHint;
        Input.Right.Pressed -= EndHint;
        BallController.Ball.OnFallInWater -= Count;
    }

    protected override void OnStart()
    {
        Input.Interactable = false;
        Run(async () =>
        {
            await Preview.Play();
            Input.Interactable = true;
            DefaultHintService.Of(Node).StartButtonHint(Input.Right.Node);
            await Countdown.Play();
        });
    }

    /// <summary>Who has found the buttons isn't sent to the right any more, where the ball may not come down.</summary>
    void EndHint() => DefaultHintService.Of(Node).CancelHint();

    void Count(VolleyballEntities scorer)
    {
        var hasScored = scorer == VolleyballEntities.Player;
        BallController.Player.Feel(hasScored);
        BallController.Enemy.Feel(!hasScored);
        AudioController.PlaySound(hasScored ? "sfx_goal_2" : "sfx_loss_ball");
        if (VictoryChecker.TryToCheckWinner(scorer, BallController.Ball.Node.WorldPosition))
        {
            EndHint();
            Input.Node.Active = false;
        }
        else Run(async () =>
        {
            await Delay.Seconds(Pause);
            await Countdown.Play();
        });
    }
}
