/*
 * Builds the sand court and recolours it as a whole. AddTo puts the two ground pictures, the
 * pattern and the hills under one node. SetColorData passes the shades of one colour to all of
 * them and remembers it in Current, from which ParticlesColor gives tools and decorations their
 * dust colour.
 */
using static Game.MiniGames.Garden.RockGarden.RockGardenScene;

namespace Game.MiniGames.Garden.RockGarden.Ground;

/// <summary>The court's sand with its hills and its pattern.</summary>
sealed class Sand : Component
{
    /// <summary>The middle of the sand's pictures on the stage.</summary>
    public static readonly Vector2 Middle = new(0, -1.2f);

    /// <summary>
    /// The court is a trapezium, narrower at the top. Halfway up, at y -1.2, Contains accepts x up
    /// to 6.21 to either side, the mean of the two half widths.
    /// </summary>
    const float Top = 2.05f, Bottom = -4.45f, TopHalf = 5.52f, BottomHalf = 6.9f;

    /// <summary>
    /// The levelling mission waits for every heap listed here.
    /// </summary>
    static readonly (SandHillType Type, Vector2 Place)[] heaps =
    [
        (SandHillType.Type_1, new(-3.9f, 0.5f)), (SandHillType.Type_3, new(0.4f, 0.9f)), (SandHillType.Type_2, new(4.2f, -0.1f)),
        (SandHillType.Type_2, new(-4.3f, -2.9f)), (SandHillType.Type_1, new(1.6f, -2.6f)),
    ];

    static readonly ParticleEffect dust = new(Art["dust"])
    {
        Burst = 46, Seconds = 0.2f, Life = (0.7f, 1.3f), Source = ParticleSource.Rectangle, Area = new(13, 5), Speed = (0.4f, 1), Fan = 60,
        Size = (0.5f, 1), SizeOverLife = [0.5f, 1, 1.3f], AlphaOverLife = [0, 0.8f, 0],
    };

    bool isFirstSet = true;

    public required IReadOnlyList<Sprite> SandSprites { get; init; }
    public required IReadOnlyList<SandHill> SandHills { get; init; }
    public required SandPattern SandPattern { get; init; }

    public SandByColorData? Current { get; private set; }
    /// <summary>
    /// Falls back to the first colour in the list until one is set.
    /// </summary>
    public Color ParticlesColor => (Current ?? SandByColorData.All[0]).GetSandPatternColor();

    public static Sand AddTo(Node root)
    {
        var node = root.Add("Sand");
        // Orders -90 and -89 keep the light above the ground and both below the pattern, which
        // starts at -80.
        Sprite[] sprites = [.. ((string[])["sand", "sand-light"])
            .Select((picture, i) => Art.Put(node, picture, Middle, -90 + i))];
        return node.Add(new Sand
        {
            SandSprites = sprites, SandPattern = SandPattern.AddTo(node),
            SandHills = [.. heaps.Select(heap => SandHill.AddTo(node, heap.Type, heap.Place))],
        });
    }

    /// <summary>Whether there is sand at a place.</summary>
    public static bool Contains(Vector2 place) =>
        place.Y is > Bottom and < Top && MathF.Abs(place.X) < float.Lerp(BottomHalf, TopHalf, (place.Y - Bottom) / (Top - Bottom));

    /// <summary>
    /// Changes the sand's colour, with a sound except for the first one. If the sand has the colour already, nothing changes.
    /// </summary>
    public void SetColorData(SandByColorData data)
    {
        // Before the first call Current is null, which equals no colour, so that call goes
        // through.
        if (Current?.Color == data.Color) return;
        Current = data;
        var colors = data.GetSandColors();
        // Needs a colour for each sprite. The first tint takes 0.01 seconds, so that no fade is
        // seen.
        for (var i = 0; i < SandSprites.Count; i++) SandSprites[i].TintTo(colors[i], isFirstSet ? 0.01f : 0.45f);
        foreach (var hill in SandHills) hill.SetHillSpriteColor(data.GetSandColorsByType(hill.HillType), data.GetSandPatternColor());
        SandPattern.SetColorPattern(data.GetSandPatternColor());
        if (!isFirstSet)
        {
            AudioController.PlaySound("rockgarden-colour");
            Particles.Show(dust with { Colors = [data.Main, data.GetSandPatternColor()] }, Middle, order: 200);
        }
        // Cleared last, because the tints and the effects above still read it.
        isFirstSet = false;
    }

    public void FastSmoothSand()
    {
        // Hills that are smooth already ignore the call.
        foreach (var hill in SandHills) hill.CompleteSmooth();
    }
}
