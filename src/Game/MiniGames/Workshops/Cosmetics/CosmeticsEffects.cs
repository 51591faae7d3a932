namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>The particles of the workshop. Most are white, and are tinted in the colour of what flies.</summary>
static class CosmeticsEffects
{
    public static readonly ParticleEffect Glitter = new("effects/star", "effects/sparkle")
    {
        Rate = 55, Loops = true, Life = (0.6f, 0.85f), Source = ParticleSource.Ellipse, Area = new(0.7f, 0.2f), Direction = -90, Fan = 40,
        Speed = (0.8f, 2), Gravity = new(0, -6), Size = (0.5f, 1.1f), Rotation = (0, 360), Spin = (-300, 300), AlphaOverLife = [1, 1, 1, 0],
        StaysBehind = true,
    };

    /// <summary>For glitter that runs out of the bowl with the mixture.</summary>
    public static readonly ParticleEffect PouredGlitter = Glitter with
    {
        Rate = 30,
        Life = (0.4f, 0.5f),
        Area = new(0.3f, 0.1f),
        Fan = 6,
        Speed = (1.6f, 2),
        Gravity = new(0, -20),
        Size = (0.2f, 0.45f),
    };

    public static readonly ParticleEffect Talc = new("effects/dot", "effects/puff")
    {
        Rate = 90, Loops = true, Life = (0.6f, 0.95f), Source = ParticleSource.Ellipse, Area = new(0.8f, 0.2f), Direction = -90, Fan = 44,
        Speed = (0.8f, 2), Gravity = new(0, -5), Size = (0.2f, 0.6f), Rotation = (0, 360),
        AlphaOverLife = [0.9f, 0.9f, 0.7f, 0], StaysBehind = true,
    };

    /// <summary>Powder clouds over the mixture where talc lands.</summary>
    public static readonly ParticleEffect Dust = new("effects/puff")
    {
        Rate = 14, Loops = true, Life = (0.7f, 1.2f), Source = ParticleSource.Ellipse, Area = new(3.4f, 0.8f), Speed = (0.2f, 0.7f),
        Fan = 80, Size = (0.5f, 1.1f), Rotation = (0, 360), SizeOverLife = [0.5f, 1, 1.3f], AlphaOverLife = [0, 0.5f, 0],
    };

    /// <summary>For stirring, which throws up drops.</summary>
    public static readonly ParticleEffect Stirred = new("effects/drop", "effects/dot")
    {
        Rate = 12, Loops = true, Life = (0.35f, 0.6f), Source = ParticleSource.Ellipse, Area = new(4, 0.9f), Speed = (1.2f, 2.6f), Fan = 50,
        Gravity = new(0, -9), Size = (0.16f, 0.36f), SizeOverLife = [1, 1, 0.4f],
    };

    /// <summary>For something that is taken out of its pack, or falls into the bowl.</summary>
    public static readonly ParticleEffect Splash = new("effects/drop", "effects/dot")
    {
        Burst = (9, 13), Seconds = 0.1f, Life = (0.4f, 0.7f), Source = ParticleSource.Ellipse, Area = new(0.7f, 0.2f), Speed = (1.8f, 3.4f),
        Fan = 70, Gravity = new(0, -10), Size = (0.2f, 0.5f), SizeOverLife = [1, 1, 0.4f],
    };
}
