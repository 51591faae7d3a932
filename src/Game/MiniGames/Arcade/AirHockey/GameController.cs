namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>Ends the game as soon as one goal has had enough.</summary>
sealed class GameController : Component
{
    /// <summary>Seconds for which the last goal is celebrated before the win panel comes.</summary>
    const float Celebration = 1.2f;

    public required Counter Counter { get; init; }
    public required HockeyPuck Puck { get; init; }
    public required MiniGameController Game { get; init; }

    public int PointsToFinish { get; init; } = 5;
    public int RewardForYouWin { get; init; } = 20;
    public int RewardForOpponentWin { get; init; } = 10;

    protected override void OnCreate() => Counter.SetWinPoints(PointsToFinish);

    protected override void OnEnable() => Counter.OnWin += WinAction;

    protected override void OnDisable() => Counter.OnWin -= WinAction;

    /// <param name="side">The owner of the goal that is full.</param>
    void WinAction(Command side)
    {
        Puck.Off();
        Counter.Deactivate();
        DefaultHintService.Of(Node).CancelHint();
        if (side == Command.Opponent) Game.CompleteMiniGame<YouWinState>(RewardForYouWin, celebration: Celebration);
        else Game.CompleteMiniGame<WellDoneState>(RewardForOpponentWin, celebration: Celebration);
    }
}
