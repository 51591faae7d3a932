namespace Game.MiniGames.Fashion.Accessories;

/// <summary>The particles of shining stones.</summary>
static class Glints
{
    /// <summary>For a stone that is set.</summary>
    public static readonly ParticleEffect Click =
        Effects.Stars with { Burst = 6, Area = new(0.4f), Speed = (1.5f, 3), Size = (0.3f, 0.6f) };

    /// <summary>For an accessory with stones, as long as it wears them.</summary>
    public static readonly ParticleEffect Shine =
        Effects.Sparkles with { Rate = 5, StartsFull = false, Area = new(5, 3.6f), Size = (0.5f, 1.3f) };
}
