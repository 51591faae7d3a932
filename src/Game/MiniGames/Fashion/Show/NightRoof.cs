namespace Game.MiniGames.Fashion.Show;

/// <summary>Draws the roof by night: city, stage lamps with their beams, and an audience that moves and takes pictures.</summary>
static class NightRoof
{
    const float SkySize = 1.36f;

    /// <summary>The audience's flashes: few, small and far apart, because flashes all over the picture could harm sensitive eyes.</summary>
    static readonly ParticleEffect flashes = new("effects/sparkle")
    {
        Rate = 2.2f, Loops = true, Life = (0.3f, 0.5f), Source = ParticleSource.Rectangle, Area = new(4.6f, 1.4f), Size = (1, 2),
        Rotation = (0, 45), Colors = [Color.White, Color.Hex("#D6F6FF")], SizeOverLife = [0.2f, 1, 0],
    };

    static readonly (string Name, float Y)[] sky = [("sky", 1.44f), ("city-far", 1.99f), ("city-middle", 1.72f), ("city-near", 0.77f)];

    static readonly (float X, float Turn, string Color)[] beams =
        [(-5.6f, 24, "#FF9CE0"), (-2.3f, 9, "#FFE9A8"), (2.3f, -9, "#FFE9A8"), (5.6f, -24, "#9CE8FF")];

    /// <param name="floor">How far the catwalk is lowered, in units, and with it the near houses, which stand at its edge.</param>
    public static void AddTo(Node place, float floor = 0)
    {
        var art = FashionShowScene.Art;
        foreach (var (i, (name, y)) in sky.Index())
        {
            var height = name == "city-near" ? y - floor : y;
            art.Put(place, $"roof/{name}-night", new(0, height), ShowDepth.Sky + i).Node.Scale = new(SkySize);
        }
        art.Put(place, "runway", new(-13, -floor), ShowDepth.Floor);
        art.Put(place, "truss", new(0, 5.4f), ShowDepth.Truss);
        foreach (var (x, turn, color) in beams) AddBeam(place, x, turn, Color.Hex(color));
    }

    static void AddBeam(Node place, float x, float turn, Color color)
    {
        var beam = FashionShowScene.Art.Put(place, "beam", new(x, 4.2f), ShowDepth.Beams);
        (beam.Tint, beam.Node.Rotation) = (color.WithAlpha(0.55f), turn - 7);
        beam.Node.TurnTo(turn + 7, 3.1f + MathF.Abs(x) * 0.2f).BackAndForth();
    }

    /// <summary>Adds a row of heads at both sides, with the right one as a mirror image.</summary>
    /// <param name="inner">The distance from the middle at which the row ends.</param>
    public static void AddCrowd(Node place, string row, float inner, float y, int order, float beat)
    {
        foreach (var side in (float[])[1, -1])
        {
            var people = FashionShowScene.Art.Put(place, row, new(-side * inner, y), order);
            people.Node.Scale = new(side, 1);
            people.Node.MoveBy(new(0, 0.09f), beat).BackAndForth();
        }
    }

    public static void AddFlashes(Node place, float y)
    {
        foreach (var side in (float[])[-1, 1])
            place.Add("Flashes", new(side * 6.2f, y)).Add(new Particles(flashes, ShowDepth.CrowdBehind + 5));
    }
}
