namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>The particle effects of the soda. They take on the drink's colour.</summary>
static class DrinkEffects
{
    static readonly StageArt art = CarbonatedDrinksScene.Art;

    /// <summary>Bubbles that cling to the place where they grow, come loose and rise faster and faster.</summary>
    public static readonly ParticleEffect Bubbles = new(art["bubble"])
    {
        Rate = 34, Loops = true, Life = (1.6f, 2.6f), Source = ParticleSource.Rectangle, Gravity = new(0, 0.45f),
        Size = (0.12f, 0.36f), SizeOverLife = [0, 0.7f, 0.9f, 1], AlphaOverLife = [1, 1, 1, 0.8f],
    };

    /// <summary>Tiny bubbles that jump out of the surface.</summary>
    public static readonly ParticleEffect Fizz = new(art["bubble"])
    {
        Rate = 26, Seconds = 2.5f, Life = (0.3f, 0.6f), Source = ParticleSource.Ellipse, Speed = (0.8f, 1.8f), Fan = 50,
        Gravity = new(0, -3),
        Size = (0.08f, 0.2f), AlphaOverLife = [1, 1, 0],
    };

    /// <summary>Clouds of a taste that sink into the drink.</summary>
    public static readonly ParticleEffect Syrup = new("effects/puff")
    {
        Rate = 22, Seconds = 0.7f, Life = (0.9f, 1.3f), Source = ParticleSource.Ellipse, Area = new(0.5f, 0.05f), Direction = -90, Fan = 60,
        Speed = (0.5f, 1.8f), Drag = 0.6f, Size = (0.8f, 1.4f), Rotation = (0, 360), SizeOverLife = [0.6f, 1, 1.6f],
        AlphaOverLife = [0.6f, 1, 1, 0],
    };

    /// <summary>Bubbles in the machine's glass tank.</summary>
    public static readonly ParticleEffect Tank = new(art["bubble"])
    {
        Rate = 16, Loops = true, Life = (0.4f, 0.6f), Source = ParticleSource.Rectangle, Area = new(0.7f, 0.1f), Speed = (0.5f, 0.9f),
        Fan = 20,
        Size = (0.15f, 0.4f), SizeOverLife = [0.5f, 1], AlphaOverLife = [0, 1, 1, 0],
    };

    /// <summary>Drops on the outside of the cold glass, some of which run down.</summary>
    public static readonly ParticleEffect Dew = new(art["dew"])
    {
        Rate = 6, Loops = true, Life = (3, 5), Source = ParticleSource.Rectangle, Area = new(2, 2), Gravity = new(0, -0.06f),
        Size = (0.14f, 0.3f),
        SizeOverLife = [0, 0.8f, 1, 1], AlphaOverLife = [0.9f, 0.9f, 0.9f, 0],
    };
}
