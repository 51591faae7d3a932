namespace Game.MiniGames.Pool.Race;

/// <summary>
/// The traces of a swimmer in the water. While it stands, there are rings. When it swims, there are a wave before its chest, foam at its
/// feet, and a wake that gets longer with its speed. Each stroke lets the wave rise.
/// </summary>
sealed class Wake(Swimmer swimmer, WaterSheet water, float size, int order) : Component
{
    /// <summary>The distances from the middle of the body to its chest, its hand and its feet, for a size of 1.</summary>
    const float Chest = 1.5f, Hand = 3.3f, Feet = -2.9f;

    const float FullSpeed = 0.8f, Haste = 6;

    static readonly ParticleEffect kicks = Effects.Splash with
    {
        Burst = 0,
        Rate = 34,
        Loops = true,
        Speed = (1.5f, 3.6f),
        Fan = 70,
        Gravity = new(0, -11),
        Size = (0.3f, 0.75f),
        Area = new(0.5f, 0.1f),
        Colors = [Color.White, Color.Hex("#D8F6FF")],
    };

    readonly Sprite[] sides = new Sprite[2];
    WaterRings rings = null!;
    Sprite bow = null!;
    Particles feet = null!;
    float strength;

    protected override void OnCreate()
    {
        rings = Node.Add(new WaterRings { Water = water, Size = size * 1.9f, Orders = (order + 2, order + 10) });
        for (var i = 0; i < 2; i++) sides[i] = PoolSide.Art.Put(Node, "wake", new(Chest * size, 0), i == 0 ? order + 3 : order + 11);
        bow = PoolSide.Art.Put(Node, "bow-wave", new(Chest * size, 0), order + 12);
        feet = Node.Add("Feet", new(Feet * size, 0)).Add(new Particles(kicks, order + 11) { StartsByItself = false });
        feet.Node.Scale = new(size);
        swimmer.Stroked += Surge;
        swimmer.Skeleton.Moment += Hear;
        Spread();
    }

    protected override void OnDestroy()
    {
        swimmer.Stroked -= Surge;
        swimmer.Skeleton.Moment -= Hear;
    }

    protected override void OnUpdate() => Spread();

    void Spread()
    {
        Node.X = swimmer.Lane.WorldPosition.X / SwimmingCompetitionScene.Scale;
        (rings.IsInWater, rings.IsSwimming) = (swimmer.IsInWater, swimmer.IsSwimming);
        var wanted = swimmer.IsSwimming ? Math.Clamp(swimmer.Body.Velocity.X / FullSpeed, 0, 1.2f) : 0;
        strength += (wanted - strength) * (1 - MathF.Exp(-Haste * Time.Delta));
        var height = water.HeightAt(Node.X + Chest * size);
        for (var i = 0; i < 2; i++)
        {
            sides[i].Node.Y = height;
            sides[i].Node.Scale = new Vector2(0.4f + 0.7f * strength, i == 0 ? -0.5f : 1) * size; // the far side looks flatter
            sides[i].Tint = Color.White.WithAlpha(MathF.Min(1, strength));
        }
        (bow.Node.Y, bow.Tint) = (height - 0.16f * size, Color.White.WithAlpha(MathF.Min(1, 1.5f * strength)));
        bow.Node.Scale = new(size * (0.5f + 0.4f * strength));
        if (strength > 0.3f == feet.IsRunning) return;
        if (feet.IsRunning) feet.Stop();
        else feet.Play();
    }

    void Surge()
    {
        strength = 1.6f;
        water.Stir(Node.X + Chest * size, 0.3f);
        Splash(0.7f);
    }

    /// <summary>Shows a splash where the hand goes in.</summary>
    void Splash(float strength) => WaterSplash.Show(Node, new(Hand * size, -0.1f), order + 13, strength * size);

    void Hear(string moment)
    {
        if (moment != "splash" || !swimmer.IsInWater) return;
        water.Stir(Node.X, 0.12f);
        Splash(0.4f);
    }
}
