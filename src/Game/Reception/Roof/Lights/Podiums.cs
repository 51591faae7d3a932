/*
 * Assembles the stage from an arch with two small searchlights, the podium and the carpet. Bulbs
 * and Fountains hang particles on these parts that do not start by themselves, and pair each with
 * a delay. One PodiumLightController on the arch receives all the pairs and does the starting and
 * stopping.
 */
using Game.Reception.Halls;

namespace Game.Reception.Roof.Lights;

/// <summary>The stage of the fashion show, and the carpet beside it.</summary>
static class Podiums
{
    static readonly ParticleEffect bulb = new("roof/podium-lamp")
    {
        Burst = 1, Seconds = 1.5f, Loops = true, Life = 1.5f, Size = 1, SizeOverLife = [0.7f, 1.1f, 0.8f, 0.7f],
        AlphaOverLife = [0.3f, 1, 0.8f, 0.3f],
    };

    static readonly ParticleEffect sparks = new("effects/sparkle", "roof/twinkle")
    {
        Rate = 22, Loops = true, Life = (0.5f, 1), Speed = (3.2f, 5), Fan = 22, Gravity = new(0, -6), Size = (0.25f, 0.6f),
        Spin = (-200, 200),
        Colors = [Color.White, Color.Hex("#FFE08A"), Color.Hex("#FFC4EC")], SizeOverLife = [1, 0.8f, 0],
    };

    public static void Podium(this Stretch part, float x, float y)
    {
        var arch = part.Stand("podium-arch", x, y);
        part.Snow(arch);
        part.Shine(arch, 280, Color.Hex("#FF9CE0"), 2.3f, 0.7f, order: -1);
        part.Spot(arch, 0, Color.Hex("#FFE9A8"), 24);
        part.Spot(arch, 1, Color.Hex("#FFB3E0"), -24);
        var podium = part.Stand("podium", x, y + 96);
        var carpet = part.Put("walk-box", x + 870, 900, FloorDepth.Rug);
        // Bulbs counts from zero on each call, so arch, podium and carpet light up side by side
        // and not in turn.
        arch.Add(new PodiumLightController(
            [.. Bulbs(part, arch, 1), .. Bulbs(part, podium, 0.6f), .. Bulbs(part, carpet, 0.62f), .. Fountains(podium)]));
    }

    /// <summary>The bulbs on a part of the stage, which light up from one end to the other.</summary>
    static IEnumerable<DelayedParticlePlay> Bulbs(Stretch part, Node thing, float size)
    {
        var sprite = thing.Require<Sprite>();
        var lamps = ArtPoints.All(sprite.Picture!.Name, "lamps");
        var pivot = sprite.Pivot ?? sprite.Picture.Size / 2;
        for (var i = 0; i < lamps.Length; i++)
        {
            // Turns pixels with y downwards into units with y upwards: a lamp 50 right of the
            // pivot and 20 below it lands at (0.5, -0.2).
            var at = (lamps[i] - pivot) * new Vector2(0.01f, -0.01f);
            var node = thing.Add("Lamp", at);
            node.Scale = new(size);
            // The delay starts over every ten bulbs: bulb 9 waits 1.35, bulb 10 waits 0 again.
            yield return new(node.Add(new Particles(bulb, sprite.SortingOrder + 1) { StartsByItself = false }), i % 10 * 0.15f);
        }
    }

    static IEnumerable<DelayedParticlePlay> Fountains(Node podium)
    {
        // Both fountains wait 1.2, as long as the bulb with index 8.
        foreach (var x in (float[])[-2.6f, 2.6f])
            yield return new(podium.Add("Sparks", new(x, 0.2f))
                .Add(new Particles(sparks, podium.Require<Sprite>().SortingOrder + 2) { StartsByItself = false }), 1.2f);
    }
}
