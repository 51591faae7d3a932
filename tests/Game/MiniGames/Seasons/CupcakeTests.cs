/*
 * Makes a whole cupcake, layer by layer, and checks the layers and the pay. The order of the
 * layers array is the order in which the game asks for them, so each round waits for the button,
 * chooses or not, and presses on.
 */
using Game.MiniGames.Seasons.Cupcake;
using Walks;
using Cake = Game.MiniGames.Seasons.Cupcake.Cupcake;

namespace Tests.Game.MiniGames.Seasons;

public class CupcakeTests
{
    static readonly Items[] layers = [Items.Mold, Items.Cream, Items.Decoration, Items.Other];

    readonly HeadlessHost host = new(day: new(2028, 4, 14));

    /// <summary>The button is pressed as quickly as possible, and some layers stay as they are.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_cupcake_pays_once_and_lacks_no_layer(bool chooses)
    {
        Player.FinishStartUp();
        host.Start("Cupcake");
        var (cupcake, next) = (host.Scene.Root.GetBelow<Cake>()!, host.Scene.Root.GetBelow<CompleteStepButton>()!);
        var eggs = ResourceSystem.GetResource(ResourceType.Eggs).Count;
        foreach (var layer in layers)
        {
            host.RunUntil(() => next.IsShown);
            // A layer is still null when its turn comes. This also shows that the many presses of
            // the round before have not run ahead.
            Assert.Null(cupcake[layer]);
            // Item 4 is tapped twice and then item 3, so 3 must remain. Who taps nothing gets item
            // 0.
            if (chooses) host.Run(0.5f).Tap($"{layer}s4").Tap($"{layer}s4").Tap($"{layer}s3");
            for (var press = 0; press < 6; press++) host.Tap("Complete");
            host.Run(0.5f);
            Assert.Equal(chooses ? 3 : 0, cupcake[layer]);
        }
        Assert.Equal(eggs + 20, ResourceSystem.GetResource(ResourceType.Eggs).Count);
        // The count is read again after 5.5 seconds, because a second payment could come with the
        // win panel.
        host.Run(5.5f);
        Assert.Equal(eggs + 20, ResourceSystem.GetResource(ResourceType.Eggs).Count);
        Assert.NotNull(host.Scene.Root.GetBelow<WinPanel>());
    }
}
