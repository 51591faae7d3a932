namespace Game.MiniGames.Pool.Aerobics;

/// <summary>The probability of a kind of bubble. The last one of a list takes what the others leave.</summary>
readonly record struct GestureSpawnProbability(InteractionType InteractionType, float SpawnChance = 1);

/// <summary>The rules of one stage: which bubbles come, and what they bring or cost.</summary>
sealed record GameStageData(params GestureSpawnProbability[] SpawnProbabilities)
{
    public float DefaultScore { get; init; } = 0.1f;
    public float MissScore { get; init; } = -0.1f;

    /// <param name="share">A random number from 0 to 1, which chooses the kind.</param>
    public InteractionType KindFor(float share)
    {
        var sum = 0f;
        foreach (var (type, chance) in SpawnProbabilities.AsSpan(..^1))
            if ((sum += chance) >= share) return type;
        return SpawnProbabilities[^1].InteractionType;
    }
}
