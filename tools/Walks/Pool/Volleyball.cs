using Game.MiniGames.Pool.Volleyball;

namespace Walks.Pool;

/// <summary>Three points at volleyball. The child sees late, and only roughly, where the ball will land.</summary>
sealed class Volleyball : WalkThrough
{
    const float Roughness = 1.1f, Near = 0.35f;

    bool hasWon;

    public override Scenes Floor => Scenes.ReceptionFloor_3;
    public override CabinetType Entry => CabinetType.WATER_WOLLEYBALL;
    public override int Reward => hasWon ? 20 : 10;

    protected override void Play(Child child)
    {
        var root = child.Find("Ball").Parent!;
        var (ball, score) = (child.Find("Ball").Require<Ball>(), root.Get<VictoryChecker>()!.Score);
        var (player, buttons, points) = (child.Find("Player"), child.Find("Inputs").Require<InputControls>(), 0);
        child.Await(() => buttons.Interactable, "buttons", 10);
        child.Learn();
        var balls = 0;
        var (target, goal, since, start) = (default(Vector2), -4.25f, child.Now, child.Now);
        while (score is { PlayerScore: < 3, EnemyScore: < 3 })
        {
            child.Expect(child.Now < start + 600, "nobody has won after ten minutes");
            child.Expect(player.X is > -7.2f and < -1.5f, $"the doll has left its side: {player.X}");
            if (ball.Target != target)
            {
                (target, since) = (ball.Target, child.Now);
                if (target.X < 0) child.Do($"ball {++balls} comes");
            }
            if (score.PlayerScore + score.EnemyScore > points) child.Do($"point {++points}");
            if (target.X < 0 && since > 0 && child.Now > since + Child.Late)
                (goal, since) = (target.X + (child.Pick(1001) / 500f - 1) * Roughness, 0);
            var way = goal - player.X;
            var wanted = MathF.Abs(way) < Near ? null : way < 0 ? buttons.Left : buttons.Right;
            if (Pointer.IsDown && wanted is not { IsHeld: true }) child.Host.Release(Pointer.Position);
            else if (!Pointer.IsDown && wanted != null) child.Host.Press(child.Near(Interface.PlaceOnScreen(wanted.Node)));
            else child.Host.Run(0.02f);
        }
        if (Pointer.IsDown) child.Host.Release(Pointer.Position);
        hasWon = score.PlayerScore == 3;
    }
}
