namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>A doll behind the table. It goes along with its mallet, and shows how it feels about each goal.</summary>
sealed class HockeyPlayer(Skeleton doll, Node mallet, Command aim) : Component
{
    /// <summary>How far it goes along, and how quickly.</summary>
    const float Share = 0.32f, Pace = 3;

    float home, start;

    public required Counter Counter { get; init; }

    protected override void OnCreate()
    {
        doll.SortingOrder = -10;
        (home, start) = (doll.Node.X, mallet.WorldPosition.X);
        doll.Ended += _ => doll.Play("idle_0", loop: true);
    }

    protected override void OnEnable() => Counter.OnGoal += Feel;

    protected override void OnDisable() => Counter.OnGoal -= Feel;

    protected override void OnUpdate()
    {
        var goal = home + (mallet.WorldPosition.X - start) * Share;
        doll.Node.X += (goal - doll.Node.X) * (1 - MathF.Exp(-Pace * Time.Delta));
    }

    void Feel(Command goal) => doll.Play(goal == aim ? Chance.Pick(["cheer", "laugh"]) : Chance.Pick(["sad", "surprise"]), loop: false);
}
