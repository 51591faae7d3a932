/*
 * Runs the game as a loop of events: the end of the countdown serves the ball, the ball's fall
 * into the water counts a point, and a point without a winner starts the countdown again after a
 * pause. Input is blocked until the preview has played, and its node is switched off once
 * VictoryChecker reports a winner.
 */
namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Leads through the game, from the first look at the pool to the last point: countdown, rally, point, and again.</summary>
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
        BallController.Ball.OnFallInWater += Count;
    }

    protected override void OnDisable()
    {
        Countdown.OnComplete -= BallController.Serve;
        BallController.Ball.OnFallInWater -= Count;
    }

    protected override void OnStart()
    {
        Input.Interactable = false;
        Run(async () =>
        {
            await Preview.Play();
            Input.Interactable = true;
            await Countdown.Play();
        });
    }

    void Count(VolleyballEntities scorer)
    {
        var hasScored = scorer == VolleyballEntities.Player;
        BallController.Player.Feel(hasScored);
        BallController.Enemy.Feel(!hasScored);
        AudioController.PlaySound(hasScored ? "sfx_goal_2" : "sfx_loss_ball");
        if (VictoryChecker.TryToCheckWinner(scorer, BallController.Ball.Node.WorldPosition))
        {
            Input.Node.Active = false;
            BallController.Enemy.LeaveNet();
            // LeaveNet returns the goal of a move that has only begun, so the end is shown for the
            // place where the doll will stand.
            Preview.ShowEnd(BallController.Player.LeaveNet());
        }
        else Run(async () =>
        {
            await Delay.Seconds(Pause);
            await Countdown.Play();
        });
    }
}
