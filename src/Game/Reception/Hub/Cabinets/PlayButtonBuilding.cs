/*
 * Stacks a dim ring, a filling ring, the button and a trail of sparkles in one holder on a
 * separate canvas, and hands the moving parts to the CabinetPlayButton that drives them.
 */
namespace Game.Reception.Hub.Cabinets;

/// <summary>Builds the Play button of a floor.</summary>
public static class PlayButtonBuilding
{
    const int CanvasOrder = 30;
    const float Size = 250, Ring = 356;

    static readonly ParticleEffect trail = Effects.Sparkles with { Area = new(0.3f), Rate = 26, StartsFull = false };

    extension(Node root)
    {
        public CabinetPlayButton AddPlayButton()
        {
            var holder = root.AddCanvas("Cabinet", CanvasOrder).Node.AddFrame("Play button", size: new(Ring)).Node;
            var back = holder.AddImage("ui/buttons/selected-glow-round", size: new(Ring), name: "Ring");
            (back.Tint, back.TakesTouches) = (Color.White.WithAlpha(0.35f), false);
            var filled = holder.AddImage("ui/buttons/selected-glow-round", size: new(Ring), name: "Filled");
            (filled.Mode, filled.FillFrom, filled.TakesTouches) = (ImageMode.Filled, FillFrom.Round, false);
            var button = holder.AddButton("ui/menu/play", size: new(Size, Size * 330 / 320), name: "Enter");
            // It waits for CabinetPlayButton, which plays it once the button has grown to full
            // size and then moves its node around the ring.
            var particle = holder.AddStage("Trail").Add("Light").Add(new Particles(trail) { StartsByItself = false });
            // Sits on the holder, so that hiding or scaling its node takes both rings along.
            return holder.Add(new CabinetPlayButton { FilledImage = filled, Button = button, Particle = particle });
        }
    }
}
