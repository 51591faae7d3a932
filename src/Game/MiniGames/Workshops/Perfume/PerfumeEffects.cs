namespace Game.MiniGames.Workshops.Perfume;

/// <summary>Small things that fly in the laboratory.</summary>
static class PerfumeEffects
{
    /// <summary>The colour of the essence, before the perfume gets its own.</summary>
    public static readonly Color Essence = Color.Hex("#FF9FD2");

    public static readonly ParticleEffect Boil = Effects.Bubbles with
    {
        Rate = 26,
        Area = new(2.2f, 0.3f),
        Speed = (1, 2.2f),
        Life = (0.7f, 1.3f),
        StartsFull = false,
    };
}
