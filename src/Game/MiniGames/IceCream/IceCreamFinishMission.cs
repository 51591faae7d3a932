namespace Game.MiniGames.IceCream;

/// <summary>
/// Ends every recipe. It pays, and shows the child what it has made: the camera moves close, and the thing shines and sparkles. Then comes
/// the win panel.
/// </summary>
/// <param name="last">An animation that completes the thing meanwhile, such as a spoon that is stuck in.</param>
sealed class IceCreamFinishMission(
    MiniGameController game, DefaultCameraService camera, ActionCameraPreset view, Func<Node> made, Func<Task>? last = null) : MissionBase
{
    const float Admiring = 1.4f;

    protected override void Mission()
    {
        game.CompleteMiniGame(Admire);
        End();
    }

    async Task Admire()
    {
        Shine();
        Node.Scene!.Root.GetBelow<Onlooker>()?.Rejoice();
        var sparkles = Effects.Sparkles with { Area = new(3.4f, 4.4f), Size = (0.6f, 1.4f) };
        made().Add("Sparkles", new(0, 1)).Add(new Particles(sparkles, IceCreamDepth.Effects));
        AudioController.PlaySound("sparkle");
        await Task.WhenAll(camera.Show(view), last?.Invoke() ?? Task.CompletedTask);
        await Delay.Seconds(Admiring);
    }

    /// <summary>Adds warm rays that turn slowly behind the thing.</summary>
    void Shine()
    {
        var rays = Node.Scene!.Root.Add("Rays", view.Bounds.Center);
        rays.Add(new Sprite("ui/win/rays", IceCreamDepth.Rays)).FadeTo(0.4f, 1).From(0);
        rays.TurnBy(-360, 40).With(Ease.Linear).Loop();
    }
}
