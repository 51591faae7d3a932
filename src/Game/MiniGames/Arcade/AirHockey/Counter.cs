/*
 * Keeps the score from the Hit events of both goals, which it follows only while enabled.
 * SetPoints adds the points, raises OnGoal, checks for a win and then shows the effects. The limit
 * comes from outside through SetWinPoints, and must be set before the first goal: it starts at 0,
 * which any score reaches.
 */
namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>Counts the pucks in each goal. The left player's points are therefore those of the opponent's goal.</summary>
sealed class Counter : Component
{
    bool active = true;
    int winPoints;

    /// <summary>A goal has enough pucks to end the game.</summary>
    public event Action<Command>? OnWin;

    /// <summary>A puck went into a goal.</summary>
    public event Action<Command>? OnGoal;

    public required Gates[] Gates { get; init; }
    public required Label OpponentText { get; init; }
    public required Label YouText { get; init; }
    public required ScoreEffects Effects { get; init; }

    public int OpponentPoints { get; private set; }
    public int YouPoints { get; private set; }

    protected override void OnEnable()
    {
        foreach (var gate in Gates) gate.Hit += SetPoints;
    }

    protected override void OnDisable()
    {
        foreach (var gate in Gates) gate.Hit -= SetPoints;
    }

    protected override void OnStart() => Refresh();

    public void Refresh()
    {
        (OpponentPoints, YouPoints) = (0, 0);
        ShowPoints();
    }

    public void SetWinPoints(int points) => winPoints = points;

    /// <summary>
    /// Points still count and show afterwards, but OnWin is no longer raised.
    /// </summary>
    public void Deactivate() => active = false;

    public void SetPoints(Command side, int points)
    {
        if (side == Command.You) YouPoints += points;
        else OpponentPoints += points;
        OnGoal?.Invoke(side);
        // With a limit of 5, the fifth puck in the same goal wins. Listeners of OnWin run before
        // the new number is shown below.
        if ((side == Command.You ? YouPoints : OpponentPoints) >= winPoints) Win(side);
        var text = side == Command.You ? YouText : OpponentText;
        var gate = Array.Find(Gates, gate => gate.Command == side)!;
        // Pulls the text a fifth of the way towards the middle of the scene: a goal at X = -5
        // shows it at -4.
        Effects.Float($"+{points}", gate.Node.WorldPosition * new Vector2(0.8f, 1));
        Effects.Fly(gate.Node.WorldPosition, text.Node, 0.6f, () => text.Node.PunchScale(0.4f, 0.35f, 3));
        AudioController.PlaySound("hockey-point");
        ShowPoints();
    }

    public void Win(Command side)
    {
        if (active) OnWin?.Invoke(side);
    }

    void ShowPoints() => (OpponentText.Text, YouText.Text) = (OpponentPoints.ToString(), YouPoints.ToString());
}
