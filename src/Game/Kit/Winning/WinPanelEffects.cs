/*
 * Adds the moving parts of the celebration: confetti behind the panel, and reward pictures that
 * fly from the emblem to the counter. FlyReward starts the flights with staggered delays and
 * returns a wait that outlasts them.
 */
namespace Game.Kit.Winning;

static class WinPanelEffects
{
    const int MostFlying = 6;
    const float Flight = 0.45f, Apart = 0.07f;

    /// <summary>
    /// Both repeat places from WinPanel.Build and must move with them: the reward picture lies at
    /// 110 - 92 = 18 across the panel.
    /// </summary>
    static readonly Vector2 emblem = new(-200, -10), plate = new(18, -10);

    /// <summary>From behind the panel, at its top and both sides.</summary>
    public static void Confetti(Node panel)
    {
        foreach (var place in (Vector2[])[new(0, 200), new(-400, 60), new(400, 60)])
        {
            var stage = panel.Parent!.AddStage("Confetti", place);
            stage.SiblingIndex = panel.SiblingIndex;
            stage.Add(new Particles(Effects.Confetti));
        }
    }

    /// <summary>What was won jumps out of the emblem and is counted on the plate.</summary>
    public static object FlyReward(Node panel, Label count, string reward, int total)
    {
        var flying = Math.Min(MostFlying, total);
        for (var i = 1; i <= flying; i++)
        {
            // For 15 diamonds the six pieces show 2, 5, 7, 10, 12 and 15; the last gives the exact
            // total.
            var counted = total * i / flying;
            Fly(panel, reward, (i - 1) * Apart, () => count.Text = counted.ToString());
        }
        // The sixth piece lands after 0.35 + 0.45 = 0.8 s; the wait is 0.87 s.
        return Wait.RealSeconds(flying * Apart + Flight);
    }

    static void Fly(Node panel, string reward, float delay, Action arrived)
    {
        var piece = panel.AddImage("ui/counters/" + reward, emblem, new(84), name: "Won").Node;
        piece.Scale = Vector2.Zero;
        piece.ScaleTo(1, 0.15f).After(delay).InRealTime();
        piece.JumpTo(piece.Position + plate - emblem, Chance.Range(90, 170), 1, Flight).With(Ease.InOutSine).After(delay).InRealTime().OnDone(() =>
        {
            piece.Destroy();
            AudioController.PlaySound("diamond");
            arrived();
        });
    }
}
