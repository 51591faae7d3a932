/*
 * Puts up a short-lived sign on a canvas of its own and takes it away again without help. Show
 * builds the pictures and starts Stay as a routine on the sign, which then times the whole run:
 * grow, wait, turn the sand, wait, shrink, destroy.
 */
namespace Game.Kit.Navigation;

/// <summary>A sign for doors that lead nowhere yet: somebody is at work behind them, and the sand runs.</summary>
public sealed class OpensSoon : Component
{
    const int CanvasOrder = 60;
    const float AppearSeconds = 0.3f, StaySeconds = 2.6f, TurnSeconds = 0.6f;

    /// <summary>One sign at a time.</summary>
    public static void Show()
    {
        var root = World.Scene!.Root;
        if (root.GetBelow<OpensSoon>() != null) return;
        AudioController.PlaySound("sfx_cloud_appearance");
        var sign = root.AddCanvas("OpensSoon", CanvasOrder).Node.AddImage("ui/panels/dialogue", new(0, 60), new(660, 400), name: "Sign");
        sign.TakesTouches = false;
        var worker = sign.Node.AddImage("icons/construction-worker-medium-light", new(-130, 0), new(250));
        var sand = sign.Node.AddImage("icons/hourglass-not-done", new(150, 0), new(190));
        worker.Node.PunchRotation(6, 1.2f, 3).Loop();
        sign.Node.Add<OpensSoon>().Run(Stay(sign.Node, sand.Node));
    }

    static IEnumerator Stay(Node sign, Node sand)
    {
        // Not waited for, so growing takes place within the first wait; with the shrinking at the
        // end, the sign lasts about 2.6 + 0.3 = 2.9 seconds.
        sign.ScaleTo(1, AppearSeconds).From(new(0.6f)).With(Ease.OutBack);
        yield return Wait.Seconds(StaySeconds / 2);
        sand.TurnBy(180, TurnSeconds).With(Ease.InOutSine);
        yield return Wait.Seconds(StaySeconds / 2);
        yield return sign.ScaleTo(0, AppearSeconds).With(Ease.InBack);
        // The parent is the canvas made in Show; destroying only the sign would leave an empty
        // canvas behind after each call.
        sign.Parent!.Destroy();
    }
}
