namespace Game.MiniGames.Workshops.Perfume;

/// <summary>The particles of the greenhouse.</summary>
static class PerfumeEffects
{
    /// <summary>The colour of the essence, which the perfume has until it gets its own.</summary>
    public static readonly Color Essence = Color.Hex("#FF9FD2");

    public static readonly ParticleEffect Boil =
        Effects.Bubbles with { Rate = 26, Area = new(2.2f, 0.3f), Speed = (1, 2.2f), Life = (0.7f, 1.3f), StartsFull = false };

    /// <summary>For the mash, which falls in bits of its petals' colours.</summary>
    public static readonly ParticleEffect Crumbs = new("effects/crumb", "effects/dot")
    {
        Rate = 24, Loops = true, Life = (0.5f, 0.8f), Source = ParticleSource.Ellipse, Area = new(0.5f, 0.2f), Direction = -90, Fan = 30,
        Speed = (0.5f, 1.5f), Gravity = new(0, -9), Size = (0.14f, 0.34f), Rotation = (0, 360), AlphaOverLife = [1, 1, 1, 0],
        StaysBehind = true,
    };
}
