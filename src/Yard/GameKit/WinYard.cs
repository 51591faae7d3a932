/*
 * Build shows a cake and a MiniGameController, and a Player script completes the game without any
 * input from the user.
 */
namespace Yard.GameKit;

/// <summary>A finished cake whose win panel opens at once.</summary>
public sealed class WinYard : Scene
{
    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFD9E8") });
        camera.Node.Add(new ActionCamera { Edges = Box.Around(default, new(32, 10.8f)) });
        Root.Add("Plate", new(0, -3)).Add(new Sprite("room/rug"));
        var cake = Root.Add("Cake", new(0, -0.4f));
        cake.Scale = new(21);
        cake.Add(new Sprite("icons/cupcake", 1));
        var game = Root.Add(new MiniGameController { NextScene = Scenes.MainMenu, WinPanelType = WinPanelType.CreateAccessory });
        Root.Add(new Player(async () =>
        {
            // Leaves the cake in view for half a second before the game is completed.
            await Delay.Seconds(0.5f);
            game.CompleteMiniGame<WellDoneState>(45);
        }));
    }
}
