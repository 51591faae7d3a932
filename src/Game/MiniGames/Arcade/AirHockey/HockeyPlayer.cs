namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>A doll behind the table, who moves along with her mallet and is glad of each goal that she scores.</summary>
sealed class HockeyPlayer(Onlooker doll, Node mallet, Command aim) : Component
{
    /// <summary>How far the doll moves along, as a share of the mallet's way, and how quickly.</summary>
    const float Share = 0.18f, Pace = 3;

    float home, start;

    public required Counter Counter { get; init; }

    protected override void OnCreate() => (home, start) = (doll.Node.X, mallet.WorldPosition.X);

    protected override void OnEnable() => Counter.OnGoal += Feel;

    protected override void OnDisable() => Counter.OnGoal -= Feel;

    protected override void OnUpdate()
    {
        var goal = home + (mallet.WorldPosition.X - start) * Share;
        doll.Node.X += (goal - doll.Node.X) * (1 - MathF.Exp(-Pace * Time.Delta));
    }

    void Feel(Command goal)
    {
        if (goal == aim) doll.Rejoice();
        else doll.Regret();
    }
}
