using Game.Reception.Halls;
using Game.Reception.Roof.Lights;

namespace Game.Reception.Roof;

/// <summary>Coloured bulbs on a line from pole to pole.</summary>
static class Garland
{
    const int Order = FloorDepth.Wall + 20;

    /// <summary>Low enough for the line to be in view, and not only its bulbs.</summary>
    const float Top = HallLayout.FirstRow + 4;

    /// <param name="x">The x of the left pole.</param>
    /// <param name="number">The garland's number on the roof, from which its colours go on where the one before it ends.</param>
    public static void Hang(this Stretch part, float x, int number)
    {
        part.Put("garland-pole", x, 650, Order - 10);
        var line = part.Put("garland", x, Top, Order, anchor: new(0, 16));
        var bulbs = ArtPoints.All("roof/garland", "bulbs");
        for (var i = 0; i < bulbs.Length; i++)
        {
            var at = bulbs[i] - new Vector2(0, 16);
            var back = Lamps.Light(part.Part(line, "glow-back", at + new Vector2(0, 4), 1), 0.3f, 0.9f);
            var bulb = part.Part(line, "bulb", at - new Vector2(0, 16), 2);
            var front = Lamps.Light(part.Part(line, "glow-front", at + new Vector2(0, 4), 3), 0.2f, 1);
            var color = number * bulbs.Length + i;
            bulb.Add(new LightLamp(new(Lamps.Colors[color % Lamps.Colors.Length]), bulb.Require<Sprite>(), back, front));
            bulb.Add(new LoopBlinkingLight(0.35f, color % 3 * 0.66f));
        }
    }
}
