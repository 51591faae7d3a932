namespace Common.Kit.Art;

/// <summary>
/// Small effects that many games share: <c>Particles.Show(Effects.Stars, place)</c> plays one once,
/// <c>node.Add(new Particles(Effects.Steam))</c> keeps it going, <c>Effects.Splash with { Colors = [juice] }</c> has other colours.
/// The scene "Effects" shows them all.
/// </summary>
public static class Effects
{
    static readonly Color
        pink = Color.Hex("#FF7EB9"), red = Color.Hex("#FF5C8A"), yellow = Color.Hex("#FFD34D"), mint = Color.Hex("#5CD6C0"),
        violet = Color.Hex("#8C7CFF");

    /// <summary>For something that was done right.</summary>
    public static readonly ParticleEffect Stars = new("effects/star", "effects/sparkle")
    {
        Burst = 16, Seconds = 0.1f, Life = (0.5f, 0.9f), Source = ParticleSource.Rim, Area = new(0.6f), Speed = (2, 4.5f), Drag = 3,
        Size = (0.5f, 1.1f), Rotation = (0, 72), Spin = (-180, 180), Colors = [yellow, yellow, pink, Color.White],
        SizeOverLife = [0.4f, 1, 0.9f, 0],
    };

    /// <summary>For a game that was won.</summary>
    public static readonly ParticleEffect Confetti = new("effects/confetti", "effects/confetti", "effects/petal", "effects/star")
    {
        Burst = 90, Seconds = 0.1f, Life = (1.6f, 2.8f), Speed = (4, 11), Fan = 70, Gravity = new(0, -7), Drag = 1.4f,
        Size = (0.6f, 1.2f), Rotation = (0, 360), Spin = (-400, 400), AlphaOverLife = [1, 1, 1, 0],
        Colors = [red, yellow, mint, violet, pink],
    };

    /// <summary>For somebody who likes something.</summary>
    public static readonly ParticleEffect Hearts = new("effects/heart")
    {
        Rate = 7, Seconds = 1, Life = (1, 1.6f), Source = ParticleSource.Ellipse, Area = new(1, 0.5f), Speed = (0.8f, 1.6f),
        Fan = 30, Size = (0.4f, 0.9f), Rotation = (-20, 20), Colors = [red, pink], SizeOverLife = [0, 1, 1, 0.8f],
        AlphaOverLife = [1, 1, 0],
    };

    /// <summary>For something clean, new or precious. The effect runs until it is stopped.</summary>
    public static readonly ParticleEffect Sparkles = new("effects/sparkle")
    {
        Rate = 9, Loops = true, StartsFull = true, Life = (0.5f, 1), Source = ParticleSource.Ellipse, Area = new(1.8f),
        Size = (0.4f, 1), Rotation = (0, 45), Colors = [Color.White, yellow], SizeOverLife = [0, 1, 0],
    };

    /// <summary>For something that lands, appears or vanishes.</summary>
    public static readonly ParticleEffect Puff = new("effects/puff")
    {
        Burst = 12, Seconds = 0.1f, Life = (0.4f, 0.7f), Source = ParticleSource.Rim, Area = new(0.8f, 0.4f), Speed = (1, 2.2f),
        Drag = 3, Size = (0.4f, 0.8f), Rotation = (0, 360), SizeOverLife = [0.5f, 1, 1.2f], AlphaOverLife = [0.9f, 0.6f, 0],
    };

    /// <summary>For the place of a touch.</summary>
    public static readonly ParticleEffect Tap = new("effects/ring")
    {
        Burst = 1, Seconds = 0.1f, Life = 0.35f, Size = 0.8f, SizeOverLife = [0.2f, 0.8f, 1], AlphaOverLife = [0.9f, 0],
    };

    public static readonly ParticleEffect Bubbles = new("effects/bubble")
    {
        Rate = 10, Loops = true, StartsFull = true, Life = (1.2f, 2.4f), Source = ParticleSource.Rectangle, Area = new(1.4f, 0.1f),
        Speed = (0.5f, 1.2f), Fan = 40, Size = (0.25f, 0.9f), SizeOverLife = [0.4f, 1], AlphaOverLife = [0, 1, 1, 0],
    };

    /// <summary>For water that falls into water. Set the colours for other drinks.</summary>
    public static readonly ParticleEffect Splash = new("effects/drop")
    {
        Burst = 22, Seconds = 0.1f, Life = (0.5f, 0.8f), Speed = (2, 5), Fan = 90, Gravity = new(0, -12), Size = (0.3f, 0.7f),
        Colors = [Color.Hex("#7FD4FF"), Color.Hex("#B9E8FF")], SizeOverLife = [1, 1, 0.4f],
    };

    /// <summary>For hot drinks, hot food and showers. The effect runs until it is stopped.</summary>
    public static readonly ParticleEffect Steam = new("effects/puff")
    {
        IsSoft = true, Rate = 6, Loops = true, StartsFull = true, Life = (1.4f, 2.2f), Source = ParticleSource.Ellipse,
        Area = new(0.6f, 0.1f), Speed = (0.5f, 0.9f), Fan = 25, Size = (0.5f, 0.9f), Rotation = (0, 360), Spin = (-30, 30),
        SizeOverLife = [0.4f, 1, 1.3f], AlphaOverLife = [0, 0.45f, 0.25f, 0],
    };

    /// <summary>For something that is cut, bitten or broken. Set the colours to those of the thing.</summary>
    public static readonly ParticleEffect Crumbs = new("effects/crumb")
    {
        Burst = 14, Seconds = 0.1f, Life = (0.5f, 0.9f), Speed = (1.5f, 3.5f), Fan = 140, Gravity = new(0, -12), Size = (0.4f, 1),
        Rotation = (0, 360), Spin = (-300, 300), Colors = [Color.Hex("#D99A5B"), Color.Hex("#B9763C"), Color.Hex("#F0C48A")],
        AlphaOverLife = [1, 1, 0],
    };

    /// <summary>For music. The effect runs until it is stopped.</summary>
    public static readonly ParticleEffect Notes = new("effects/note")
    {
        Rate = 3, Loops = true, StartsFull = true, Life = (1.4f, 2), Source = ParticleSource.Ellipse, Area = new(0.8f, 0.3f),
        Speed = (0.8f, 1.3f), Fan = 60, Size = (0.5f, 0.9f), Rotation = (-15, 15), Spin = (-20, 20), Colors = [violet, pink, mint],
        SizeOverLife = [0, 1, 1], AlphaOverLife = [1, 1, 0],
    };

    /// <summary>Lets petals fall over the whole width of the screen.</summary>
    public static readonly ParticleEffect Petals = new("effects/petal")
    {
        Rate = 6, Loops = true, StartsFull = true, Life = (5, 8), Source = ParticleSource.Rectangle, Area = new(20, 0.5f),
        Speed = (1.2f, 2), Direction = -80, Fan = 30, Size = (0.5f, 1), Rotation = (0, 360), Spin = (-90, 90),
        Colors = [Color.Hex("#FFC1DC"), Color.Hex("#FFE1EE")],
    };
}
