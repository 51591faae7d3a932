namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>Places and measures that several steps share. Places are in the world.</summary>
static class CosmeticsCreationCoreIndents
{
    /// <summary>The share that one second of sprinkling adds.</summary>
    public const float SprinkleIncome = 0.6f;

    /// <summary>The heights at which falling drops reach the mixture.</summary>
    public const float DropsYEndPosition = -2.7f, OilDropYEndPosition = -1.9f;

    /// <summary>The unpainted share of a pan of eye shadow at which the rest is finished by itself.</summary>
    public const float AutoFillShadowsPercent = 0.1f;

    /// <summary>The place of the bowl while something is chosen and filled.</summary>
    public static readonly Vector2 BowlEndPosition = new(-5.46f, 0.29f);
    public static readonly Vector2 MixHintPosition = new(-0.1f, -0.43f);

    public static readonly Color HoneyMixtureColor = new(0.929f, 0.851f, 0.533f);
}
