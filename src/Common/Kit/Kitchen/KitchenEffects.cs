namespace Common.Kit.Kitchen;

/// <summary>Particles that the kitchens share. They are white; tint them in the colour of the liquid or powder.</summary>
public static class KitchenEffects
{
    public static readonly StageArt Art = new("kitchen");

    /// <summary>For something that falls into a liquid: it stands up around the thing, and drops jump.</summary>
    public static readonly ParticleEffect Crown = new(Art["splash"])
    {
        Burst = 1, Seconds = 0.1f, Life = 0.4f, Size = 0.8f, SizeOverLife = [0.4f, 1, 1.05f], AlphaOverLife = [1, 1, 0],
    };
    public static readonly ParticleEffect Drops = new("effects/drop")
    {
        Burst = (5, 8), Seconds = 0.1f, Life = (0.4f, 0.65f), Speed = (1.8f, 3.2f), Fan = 60, Gravity = new(0, -10), Size = (0.25f, 0.55f),
        SizeOverLife = [1, 1, 0.5f],
    };

    /// <summary>For the place where a stream lands.</summary>
    public static readonly ParticleEffect Spray = new("effects/drop")
    {
        Rate = 22, Loops = true, Life = (0.25f, 0.45f), Speed = (1, 2.2f), Fan = 90, Gravity = new(0, -9), Size = (0.16f, 0.34f),
        SizeOverLife = [1, 1, 0.4f],
    };

    /// <summary>For a bowl in which somebody stirs.</summary>
    public static readonly ParticleEffect Stirred = new("effects/drop")
    {
        Rate = 9, Loops = true, Life = (0.35f, 0.55f), Source = ParticleSource.Rectangle, Area = new(2.6f, 0.1f), Speed = (1.2f, 2.4f),
        Fan = 50, Gravity = new(0, -9),
        Size = (0.16f, 0.36f), SizeOverLife = [1, 1, 0.4f],
    };

    /// <summary>For sugar, cocoa or salt that runs off a spoon's lip.</summary>
    public static readonly ParticleEffect Grains = new("effects/dot", "effects/crumb")
    {
        Rate = 150, Seconds = 0.5f, Life = (0.45f, 0.7f), Source = ParticleSource.Ellipse, Area = new(0.3f, 0.06f), Direction = -100,
        Fan = 24, Speed = (0.6f, 1.6f),
        Gravity = new(0, -11), Size = (0.1f, 0.26f), Rotation = (0, 360), AlphaOverLife = [1, 1, 1, 0], StaysBehind = true,
    };

    /// <summary>Snow for a freezer that works.</summary>
    public static readonly ParticleEffect Snow = new("effects/dot", "effects/sparkle")
    {
        Rate = 26, Loops = true, Life = (0.9f, 1.6f), Source = ParticleSource.Rectangle, Area = new(2.6f, 2), Direction = -90, Fan = 70,
        Speed = (0.3f, 0.9f),
        Size = (0.12f, 0.4f), Spin = (-60, 60), AlphaOverLife = [0, 1, 1, 0],
    };

    /// <summary>Foam and bubbles for a blender that works.</summary>
    public static readonly ParticleEffect Whirl = new("effects/bubble", "effects/dot")
    {
        Rate = 45, Loops = true, Life = (0.3f, 0.6f), Source = ParticleSource.Rectangle, Area = new(1.7f, 1.7f), Speed = (0.6f, 1.6f),
        Size = (0.15f, 0.5f),
        AlphaOverLife = [0, 0.9f, 0],
    };
}
