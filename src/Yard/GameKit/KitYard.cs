/*
 * Gathers separate corners for trying things by hand in one scene and moves one camera between
 * them. Each corner builds itself under the node it is given; Build only places them and lets a
 * button step through the framings.
 */
using Yard.Corners;

namespace Yard.GameKit;

/// <summary>Shared pieces of mini-games to try by hand: panels to choose from, the helping hand, effects, camera framings.</summary>
public sealed class KitYard : Scene
{
    static readonly ActionCameraPreset all = ActionCameraPreset.Around(default, new(19.2f, 10.8f));
    /// <summary>
    /// This framing and the next enclose the places that Build gives to "Hands" and "Shelf", so
    /// moving a corner there means changing its framing too.
    /// </summary>
    static readonly ActionCameraPreset hands = new(new(new(-9.6f, -2.6f), new(3, 5.4f))) { FollowToSideType = FollowToSideType.TopLeft };
    static readonly ActionCameraPreset shelf =
        new(new(new(-9.6f, -5.4f), new(2.6f, -2.4f))) { FollowToSideType = FollowToSideType.BottomLeft };

    protected override void Build()
    {
        var camera = Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE3D3") }).Node.Add(new ActionCamera());
        HandCorner.Build(Root.Add("Hands", new(-6.5f, 4.3f)));
        EffectShelf.Build(Root.Add("Shelf", new(-8.4f, -4.2f)));
        Root.Add("Choices", new(4.1f, 0.6f)).Add<ChoiceCorner>();

        // The first tap shows the hands, the second the shelf, the third everything, and the
        // fourth the hands again, as the counter is taken modulo 3.
        ActionCameraPreset[] framings = [hands, shelf, all];
        var next = 0;
        var button = Root.AddCanvas("Buttons").Node.AddButton("ui/buttons/round-neutral", "ui/symbols/camera", position: new(120, -126),
            at: At.TopLeft, clicked: () => camera.MoveByPreset(framings[next++ % framings.Length])).Node;
        // The stars do not start by themselves; they are handed to TapParticleEffect on the
        // button.
        var stars = button.AddStage("Stars").Add(new Particles(Effects.Stars) { StartsByItself = false });
        button.Add(new TapParticleEffect(stars));
    }
}
