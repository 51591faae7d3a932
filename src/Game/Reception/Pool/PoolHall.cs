/*
 * Builds the third floor from a table of six parts, each a left edge, a cabinet and a method that
 * furnishes it. Build is lazy: it furnishes one part per step and gives its root back, so that the
 * scene can spread the work over frames, and it puts the pillars only after the last part. The
 * furnishing methods place pictures at x from their own left edge, and PoolThings.All then gives
 * those pictures their behaviour by name. The extension methods are shared pieces of scenery.
 */
using Game.Reception.Activities;
using Game.Reception.Halls;
using Game.Reception.Pool.Water;

namespace Game.Reception.Pool;

/// <summary>What stands on the third floor, part by part.</summary>
static class PoolHall
{
    /// <summary>
    /// Lies above the ceiling lights, which hang at OnWall + 600.
    /// </summary>
    const int Pillar = FloorDepth.OnWall + 700;

    static readonly (float Start, CabinetType Cabinet, Action<Stretch> Furnish)[] parts =
    [
        (PoolLayout.Sauna, CabinetType.SAUNA, SaunaRoom.Build),
        (PoolLayout.Entrance, CabinetType.RECEPTION_FLOOR_III, Entrance),
        (PoolLayout.Showers, CabinetType.RECEPTION_FLOOR_III, Showers),
        (PoolLayout.Terrace, CabinetType.RECEPTION_FLOOR_III, Terrace),
        (PoolLayout.Pool, CabinetType.POOL, GreatPool.Build),
        (PoolLayout.Spa, CabinetType.SPA, SpaRoom.Build),
    ];

    /// <summary>
    /// The caller has to run through to the end, because the pillars come after the last yield.
    /// </summary>
    public static IEnumerable<Node> Build(Node hall)
    {
        foreach (var (start, cabinet, furnish) in parts)
        {
            // The node takes the name of the furnishing method, so renaming a method renames its
            // node.
            var part = new Stretch(hall.Add(furnish.Method.Name), "floor3", PoolLayout.At(start, 0));
            furnish(part);
            // Comes after furnishing, when the pictures of the part are in place.
            Furnishings.BringToLife(part.Root, cabinet, PoolThings.All);
            yield return part.Root;
        }
        // Pillars cover the joints between parts. The last, at Spa + 960, covers the joint between
        // the two backgrounds of the spa.
        var seams = new Stretch(hall.Add("Seams"), "floor3", PoolLayout.At(0, 0));
        foreach (var x in (ReadOnlySpan<float>)[PoolLayout.Entrance, PoolLayout.Showers, PoolLayout.Terrace, PoolLayout.Pool,
            PoolLayout.Spa, PoolLayout.Spa + 960])
            seams.Put("pillar", x, 640, Pillar);
    }

    /// <summary>Adds a closed wall with the floor before it.</summary>
    public static void Wall(this Stretch part, string wall = "hall-wall", float x = 0) => part.Tile(wall, "hall-floor", x);

    /// <summary>Adds a wall of glass, behind which the sea lies in the sun.</summary>
    public static void Glass(this Stretch part, float x, float[] palms, float? island, params (float X, float Y)[] clouds)
    {
        // The view is stacked from Wall upwards: sea, glitter, island, clouds, palms, and the
        // window wall at + 10.
        part.Tile("sea", "hall-floor", x);
        part.Root.Add("Glitter", part.At(x + 480, 400))
            .Add(new Particles(Effects.Sparkles with { Area = new(9, 1.4f), Rate = 5, Size = (0.15f, 0.4f) }, FloorDepth.Wall + 1));
        if (island is { } isle) part.Put("island", x + isle, 312, FloorDepth.Wall + 2, 0.9f);
        // Clouds take orders from + 3 on, so a sixth would reach the palms at + 8. Periods of 24,
        // 33 and more seconds keep them out of step.
        for (var i = 0; i < clouds.Length; i++)
            part.Put($"cloud-{i % 2 + 1}", x + clouds[i].X, clouds[i].Y, FloorDepth.Wall + 3 + i).Add(new Drifts(0.9f, 24 + 9 * i));
        foreach (var palm in palms) part.Put("palm-outside", x + palm, 478, FloorDepth.Wall + 8, 0.95f).Require<Sprite>()
            .Shading = new Bend { WaveHeight = 3, WaveLength = 900, WaveSpeed = 0.25f };
        part.Put("pool-background", x, 0, FloorDepth.Wall + 10, anchor: Vector2.Zero);
    }

    /// <summary>Adds a sign in a ring of lamps.</summary>
    /// <param name="ceiling">The height at which the sign hangs, below the buttons of the screen; in pixels.</param>
    public static void Sign(this Stretch part, string name, float x, float scale = 0.86f, float ceiling = HallLayout.FirstRow - 44)
    {
        var sign = part.Put($"{name}-sign", x, ceiling, FloorDepth.Sign, scale);
        part.Lamps(sign, "sign-lamp");
    }

    /// <summary>Lays a small thing from the icon set onto the floor.</summary>
    public static void OnFloor(this Stretch part, string icon, float x, float y, float size)
    {
        // The y is the lower edge: a volleyball of size 100 at 960 has its centre at 910 and a
        // scale of 100 / 32 = 3.125. Depth follows the lower edge, not the centre.
        var thing = part.Put($"icons/{icon}", x, y - size / 2, FloorDepth.At(part.At(0, y).Y), size / 32);
        thing.Require<Sprite>().Pivot = Picture.Load($"icons/{icon}").Size / 2;
    }

    /// <summary>
    /// PoolThings pushes the Swings added here when the light is touched.
    /// </summary>
    static void Light(this Stretch part, float x) =>
        part.Put("ceiling-light", x, HallLayout.FirstRow - 80, FloorDepth.OnWall + 600, 0.72f).Add(new Swings());

    static void Entrance(Stretch part)
    {
        part.Wall();
        part.Light(500);
        part.Put("bath-mat-1", 710, 856, FloorDepth.Rug, 0.7f);
        // The scene puts the mat for changing at Entrance + 710 too, so move the cabin and that
        // point together.
        part.Stand("swimsuit-cabin", 710, 760);
        part.Stand("decor-0-floor-3", 92, 740, 0.86f);
        part.OnFloor("thong-sandal", 900, 900, 84);
        part.OnFloor("ring-buoy", 190, 1000, 112);
        part.Put("puddle-1", 480, 1010, FloorDepth.Rug);
    }

    static void Showers(Stretch part)
    {
        part.Wall();
        part.Light(480);
        part.Stand("shower", 180, 716);
        part.Stand("shower", 420, 716);
        part.Put("puddle-2", 300, 768, FloorDepth.Rug);
        part.Put("puddle-1", 480, 810, FloorDepth.Rug);
        part.Stand("towel-rack", 650, 716, 0.94f);
        var stand = part.Hang("lifebuoy-stand", 650, 270);
        // The lifebuoy is a picture of its own, so that it can answer a touch apart from its
        // stand.
        part.On(stand, "lifebuoy", "lifebuoy");
        part.Stand("decor-1-floor-3", 826, 806, 0.84f);
        part.Stand("chaise-lounge-2", 270, 950, Stretch.ForDolls);
        part.SideTable(700, 990, "towel-folded-2", "icons/lotion-bottle");
    }

    static void Terrace(Stretch part)
    {
        part.Glass(0, [130, 860], 540, (300, 150), (700, 190));
        part.Light(480);
        part.Stand("sunshade-1-open", 240, 740);
        part.Stand("chaise-lounge-1", 250, 850, Stretch.ForDolls);
        part.Stand("bar-cart", 710, 780);
        part.Put("bath-mat-2", 240, 990, FloorDepth.Rug, 0.66f);
        part.OnFloor("sunglasses", 170, 1000, 96);
        part.Stand("floor1/magazine", 310, 1010);
        part.OnFloor("volleyball", 850, 960, 100);
        part.SideTable(600, 990, "icons/watermelon");
    }
}
