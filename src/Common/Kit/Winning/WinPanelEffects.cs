/*
 * Draws the two effects of a win on a canvas: confetti around the work, and pictures of the reward
 * that fly from the work to the panel's plate. FlyReward plans all flights at once with growing
 * delays, and each landing raises the number in the label. The wait that it returns ends after the
 * last landing.
 */
namespace Common.Kit.Winning;

static class WinPanelEffects
{
    const int MostFlying = 6;
    const float Flight = 0.55f, Apart = 0.08f;

    /// <summary>Throws confetti from both sides of what the child has made, and above it.</summary>
    public static void Confetti(Node canvas, Vector2 work)
    {
        foreach (var place in (Vector2[])[new(0, 300), new(-420, 60), new(420, 60)])
            canvas.AddStage("Confetti", work + place).Add(new Particles(Effects.Confetti));
    }

    /// <summary>Lets the reward fly from the child's work to the panel, where it is counted.</summary>
    public static object FlyReward(Node canvas, Vector2 work, Node plate, Label count, int total)
    {
        var flying = Math.Min(MostFlying, total);
        var jump = new CountingJump(count.Node, plate);
        for (var i = 1; i <= flying; i++)
        {
            // Multiplied before it is divided, so that the last piece shows exactly the total: 10
            // with 6 pieces counts 1, 3, 5, 6, 8, 10.
            var counted = total * i / flying;
            var pitch = MusicalScale.Pitch(i - 1);
            Fly(canvas, work, plate, (i - 1) * Apart, () =>
            {
                AudioController.PlaySound("diamond").Pitch(pitch);
                count.Text = counted.ToString();
                jump.Start();
            });
        }
        // The last of six pieces lands after 0.95 seconds; the wait lasts 1.03.
        return Wait.RealSeconds(flying * Apart + Flight);
    }

    static void Fly(Node canvas, Vector2 work, Node plate, float delay, Action arrived)
    {
        var image = canvas.AddImage(plate.Require<Image>().Picture!, work, new(120), name: "Won");
        image.TakesTouches = false;
        var piece = image.Node;
        piece.Scale = Vector2.Zero;
        piece.ScaleTo(1, 0.15f).After(delay).InRealTime();
        var goal = canvas.FromWorld(plate.WorldPosition);
        piece.JumpTo(goal, Chance.Range(160, 300), 1, Flight).With(Ease.InOutSine).After(delay).InRealTime().OnDone(() =>
        {
            piece.Destroy();
            arrived();
        });
    }
}
