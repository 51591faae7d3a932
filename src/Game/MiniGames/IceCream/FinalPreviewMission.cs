using Game.Kit.Cameras;
using Game.Kit.Missions;
using Game.Kit.Recipes;

namespace Game.MiniGames.IceCream;

/// <summary>The child looks at what it has made: the view goes there, and it sparkles for a moment.</summary>
/// <param name="last">What is still added meanwhile, such as a spoon.</param>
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
