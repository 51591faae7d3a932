namespace Game.MiniGames.Kitchen.Coffee;

static class CoffeeEffects
{
    /// <summary>For a poured liquid that billows in the one below it, until the two have mixed.</summary>
    public static readonly ParticleEffect Clouds = new("effects/puff")
    {
        IsSoft = true, Rate = 13, Seconds = 1.1f, Life = (0.9f, 1.5f), Source = ParticleSource.Ellipse, Area = new(0.5f, 0.1f),
        Direction = -90, Fan = 90, Speed = (0.6f, 2), Drag = 1.2f, Size = (0.4f, 0.9f), Rotation = (0, 360), Spin = (-60, 60),
        SizeOverLife = [0.5f, 1, 1.7f], AlphaOverLife = [0, 0.8f, 0.5f, 0],
    };

    public static readonly ParticleEffect Steam =
        Effects.Steam with { StartsFull = false, Life = (2, 3), Area = new(1.3f, 0.1f), Speed = (0.8f, 1.3f), Size = (0.7f, 1.3f) };

    /// <summary>For drops that run down a window.</summary>
    public static readonly ParticleEffect Rain = new("minigames/kitchen/coffee/raindrop")
    {
        Rate = 4, Loops = true, StartsFull = true, Life = (1.6f, 2.6f), Source = ParticleSource.Rectangle,
        Area = new(3.2f, 1.6f), Direction = -90,
        Fan = 0, Speed = (0.3f, 1), Size = (0.5f, 1), AlphaOverLife = [0, 1, 1, 0],
    };
}
