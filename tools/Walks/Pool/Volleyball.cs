/*
 * Steers the doll with the left and right buttons until one side has three points. Each round of
 * the loop queues a place to run to with its time, takes as goal only a place that is old enough,
 * and then makes one move of the finger or lets a step pass. The result stays in a field, on which
 * the reward depends.
 */
using Game.MiniGames.Pool.Volleyball;

namespace Walks.Pool;

/// <summary>
/// Three points at volleyball. The child sees late, and only roughly, where the ball will land, or it just runs after the ball.
/// </summary>
sealed class Volleyball : WalkThrough
{
    const float Roughness = 1.1f, Near = 0.35f, Home = -4.25f, Net = 0.5f, LateAfterBall = 0.35f;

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
        var (balls, runsAfterBall) = (0, child.Habit == Habit.Clings);
        var (target, aside, goal, start) = (default(Vector2), 0f, Home, child.Now);
        var seen = new Queue<(float Time, float Place)>();
        while (score is { PlayerScore: < 3, EnemyScore: < 3 })
        {
            child.Expect(child.Now < start + 600, "nobody has won after ten minutes");
            child.Expect(player.X is > -7.2f and < -1.5f, $"the doll has left its side: {player.X}");
            // The error is drawn once per target, so the guess holds still during a flight: a pick
            // of 0 gives -1.1, 500 gives 0 and 1000 gives 1.1.
            if (ball.Target != target)
            {
                (target, aside) = (ball.Target, (child.Pick(1001) / 500f - 1) * Roughness);
                if (target.X < 0) child.Do($"ball {++balls} comes");
            }
            if (score.PlayerScore + score.EnemyScore > points) child.Do($"point {++points}");
            if (runsAfterBall) seen.Enqueue((child.Now, ball.Node.X < Net ? ball.Node.X : Home));
            else if (target.X < 0) seen.Enqueue((child.Now, target.X + aside));
            // Drops the notes older than the delay and keeps the place of the last one; until a
            // note is old enough, the goal stays as it was, at first Home.
            var late = runsAfterBall ? LateAfterBall : Child.Late;
            while (seen.TryPeek(out var old) && old.Time < child.Now - late) goal = seen.Dequeue().Place;
            var way = goal - player.X;
            var wanted = MathF.Abs(way) < Near ? null : way < 0 ? buttons.Left : buttons.Right;
            // Turning round takes two rounds, a release and then a press; within Near of the goal
            // no button is wanted, so the finger lifts.
            if (Pointer.IsDown && wanted is not { IsHeld: true }) child.Host.Release(Pointer.Position);
            else if (!Pointer.IsDown && wanted != null) child.Host.Press(child.Near(Interface.PlaceOnScreen(wanted.Node)));
            else child.Host.Step();
        }
        if (Pointer.IsDown) child.Host.Release(Pointer.Position);
        hasWon = score.PlayerScore == 3;
    }
}
