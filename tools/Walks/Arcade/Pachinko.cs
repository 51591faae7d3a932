/*
 * Plays a round of pachinko by holding the lever and correcting its angle from where balls come
 * down. Play presses the knob once and moves it until the lever's button is no longer active.
 * Meanwhile it watches one ball at a time: last keeps its latest place in flight, and since holds
 * the time a miss was noticed, with 0 meaning none. After the reaction time a miss shifts goal,
 * and angle follows gradually.
 */
using Game.MiniGames.Arcade.Pachinko;

namespace Walks.Arcade;

/// <summary>
/// Thirty balls. The child pulls the lever somewhere and holds it. It sees on which side of the cat a ball comes down, and pulls a little
/// more or less.
/// </summary>
sealed class Pachinko : WalkThrough
{
    const int Most = 60, Step = 12;

    bool hasWon;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.PACHINKO;
    public override int Reward => hasWon ? 20 : 10;

    protected override void Play(Child child)
    {
        child.Learn();
        var lever = child.Find("Lever");
        var game = lever.Parent!.Get<PachinkoController>()!;
        var (start, angle, goal, balls) = (child.Now, 0f, (float)child.Pick(Most), lever.Parent.AllBelow<Ball>().ToArray());
        var (cat, watched, last, since) = (game.WinPlace.Node, (Ball?)null, default(Vector2), 0f);
        game.OnCaught += () => child.Do($"catch {game.PlayerCount}");
        child.Do("the lever");
        child.Host.Press(Knob(0));
        while (lever.Require<SwipeButton>().ActivateButton)
        {
            child.Expect(child.Now < start + 120, "the round doesn't end");
            child.Expect(Array.TrueForAll(balls, IsInside), "a ball has left the board");
            if (watched is { IsFlying: true }) last = watched.Node.Position;
            else
            {
                // The watched ball has stopped flying more than 0.7 from the cat, which starts the
                // reaction time. A closer one leaves since at 0, and another ball is chosen at
                // once.
                if (watched != null && MathF.Abs(last.X - cat.X) > 0.7f && since == 0) since = child.Now;
                if (since > 0 && child.Now > since + Child.Late)
                {
                    // A ball that ended at X 1 with the cat at 3 gives sign 1, so the lever is
                    // pulled up to 11 degrees further.
                    goal = Math.Clamp(goal + MathF.Sign(cat.X - last.X) * child.Pick(Step), 5, Most);
                    since = 0;
                    watched = null;
                }
                // Gives null when no ball qualifies, and the search is repeated on the next pass.
                if (since == 0) watched = Array.FindLast(balls, ball => ball.IsFlying && ball.Node.Y < 0 && ball.Node.X < -3);
            }
            // The lever turns by at most 60 degrees a second, whatever the frame rate.
            angle += Math.Clamp(goal - angle, -60 * Time.RealDelta, 60 * Time.RealDelta);
            child.Host.Move(Knob(angle));
        }
        child.Host.Release(Pointer.Position);
        hasWon = game.PlayerCount >= 5;

        // The finger's place on a circle of radius 1.2 around the lever: 0 degrees gives the
        // offset (0, 1.2), 90 degrees (1.2, 0).
        Vector2 Knob(float degrees)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            return Camera.Main!.ToScreen(lever.WorldPosition + new Vector2(sin, cos) * 1.2f);
        }
    }

    /// <summary>
    /// An inactive ball passes wherever it is; an active one must keep within both limits.
    /// </summary>
    static bool IsInside(Ball ball) =>
        !ball.Node.Active || MathF.Abs(ball.Node.X) < PachinkoBoard.Side + 0.3f && ball.Node.Y is > -5.2f and < 5;
}
