/*
 * Plays one ball of pinball by tapping the screen when the ball is expected near the levers. Play
 * queues the ball's place on every pass and works with the samples that have become older than
 * Late. From the last two of these it estimates the speed and extrapolates to the present. The
 * reward is read once the game is complete.
 */
using Game.MiniGames.Arcade.Pinball;

namespace Walks.Arcade;

/// <summary>One ball. The child sees it 0.4 s late, and presses when it seems to come to the levers.</summary>
sealed class Pinball : WalkThrough
{
    const float Late = 0.4f;

    int reward;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.PINBALL;
    public override int Reward => reward;

    protected override void Play(Child child)
    {
        var table = child.Find("Table");
        var (controller, ball) = (table.Parent!.Get<PinballController>()!, table.Find("Ball")!);
        child.Await(() => ball.Require<Ball>().IsInPlay, "ball on the table");
        var seen = new Queue<(float Time, Vector2 Place)>();
        var (before, place, start, presses, aim) = (ball.Position, ball.Position, child.Now, 0, -3f);
        while (!controller.Game.IsComplete)
        {
            child.Expect(child.Now < start + 900, "the ball was kept for a quarter of an hour");
            child.Expect(MathF.Abs(ball.X) < PinballTable.Side + 0.8f && ball.Y is < 5 and > -6, "the ball has left the table");
            seen.Enqueue((child.Now, ball.Position));
            while (seen.Peek().Time < child.Now - Late) (before, place) = (place, seen.Dequeue().Place);
            var speed = (place - before) / Time.RealDelta;
            // Makes up for the delay in a straight line: seen at Y -1 and falling at 6 units a
            // second, the ball is expected at -3.4, which is below the first aim of -3.
            var expected = place + speed * Late;
            if (speed.Y < 0 && expected.Y < aim)
            {
                // Logs presses 1, 6, 11 and so on, to keep the record short.
                if (presses++ % 5 == 0) child.Do($"press {presses}");
                child.Host.Tap(new Vector2(640, 200));
                child.Wait(0.15f);
                seen.Clear();
                // The next press comes at another height, between -2.6 and -3.5, so the timing
                // varies.
                aim = -2.6f - child.Pick(10) / 10f;
            }
            else child.Host.Step();
        }
        reward = controller.WinDiamondCount;
    }
}
