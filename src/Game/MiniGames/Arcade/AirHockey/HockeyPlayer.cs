namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>A doll behind the table goes along with her mallet, and is glad of each goal that she aims at.</summary>
sealed class HockeyPlayer(Onlooker doll, Node mallet, Command aim) : Component
{
    /// <summary>How far it goes along, and how quickly.</summary>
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
