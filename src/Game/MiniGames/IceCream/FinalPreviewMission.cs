using Game.Kit.Cameras;
using Game.Kit.Missions;
using Game.Kit.Recipes;

namespace Game.MiniGames.IceCream;

/// <summary>Shows the child what it has made: the camera moves close, and the thing sparkles for a moment.</summary>
/// <param name="last">An animation that completes the thing meanwhile, such as a spoon that is stuck in.</param>
sealed class FinalPreviewMission(DefaultCameraService camera, ActionCameraPreset view, Func<Node> made, Func<Task>? last = null)
    : GuidedMission
{
    const float Admiring = 1.4f;

    protected override async Task Play()
    {
        var sparkles = Effects.Sparkles with { Area = new(3.4f, 4.4f), Size = (0.6f, 1.4f) };
        made().Add("Sparkles", new(0, 1)).Add(new Particles(sparkles, Depth.Effects));
        AudioController.PlaySound("sparkle");
        await Task.WhenAll(camera.Show(view), last?.Invoke() ?? Task.CompletedTask);
        await Delay.Seconds(Admiring);
    }
}
