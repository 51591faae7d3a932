using Game.MiniGames.Arcade.Pachinko;

namespace Walks.Arcade;

/// <summary>Thirty balls. The child holds the lever where it seems right, and often moves it a little.</summary>
sealed class Pachinko : WalkThrough
{
    /// <summary>Degrees to which the lever should be turned, and how far the child is off.</summary>
    const int Best = 52, Roughness = 8;

    bool hasWon;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.PACHINKO;
    public override int Reward => hasWon ? 20 : 10;

    protected override void Play(Child child)
    {
        child.Wait(4);
        var lever = child.Find("Lever");
        var game = lever.Parent!.Get<PachinkoController>()!;
        var (start, angle, goal, balls) = (child.Now, 0f, 0f, lever.Parent.AllBelow<Ball>().ToArray());
        game.OnCaught += () => child.Do($"catch {game.PlayerCount}");
        child.Do("the lever");
        child.Host.Press(Knob(0));
        while (lever.Require<SwipeButton>().ActivateButton)
        {
            child.Expect(child.Now < start + 120, "the round doesn't end");
            child.Expect(Array.TrueForAll(balls, IsInside), "a ball has left the board");
            if (MathF.Abs(goal - angle) < 1) goal = Best + child.Pick(2 * Roughness + 1) - Roughness;
            angle += Math.Clamp(goal - angle, -60 * Time.RealDelta, 60 * Time.RealDelta);
            child.Host.Move(Knob(angle));
        }
        child.Host.Release(Pointer.Position);
        hasWon = game.PlayerCount >= 5;

        Vector2 Knob(float degrees)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            return Camera.Main!.ToScreen(lever.WorldPosition + new Vector2(sin, cos) * 1.2f);
        }
    }

    static bool IsInside(Ball ball) =>
        !ball.Node.Active || MathF.Abs(ball.Node.X) < PachinkoBoard.Side + 0.3f && ball.Node.Y is > -5.2f and < 5;
}
