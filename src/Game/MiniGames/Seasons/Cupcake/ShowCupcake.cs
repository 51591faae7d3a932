/*
 * Ends the game's step with a timed show: the cupcake slides to the middle, hops under sparkles
 * and rests until Celebration is over.
 */
namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>Moves the cupcake to the middle, where it hops for joy.</summary>
sealed class ShowCupcake(Cupcake cupcake, EventKitchen kitchen) : SceneState
{
    const float Arrival = 0.9f, Celebration = 3;

    protected override async Task Play()
    {
        kitchen.Ending.Finish(Celebration);
        // The parent slides while the cupcake's own node is left for the hop.
        cupcake.Node.Parent!.MoveXTo(0, Arrival).With(Ease.InOutSine);
        await Delay.Seconds(Arrival);
        kitchen.ShowOff(cupcake.Area, cupcake.Top);
        AudioController.PlaySound("sfx_flash_confetti");
        AudioController.PlaySound("cupcake-hop");
        var sparkles = cupcake.Node.Add(new Particles(Effects.Sparkles with { Area = new(3.4f, 5) }, CupcakeDepth.Bag));
        await cupcake.Node.JumpTo(default, 0.9f, 2, 1.1f);
        cupcake.Node.DoJelly();
        // The waits add up to Celebration: 0.9 for the slide, 1.1 for the hop and 1.0 here.
        await Delay.Seconds(Celebration - Arrival - 1.1f);
        sparkles.Stop();
    }
}
