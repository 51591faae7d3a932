namespace Spares.Kit.Values;

/// <summary>A range of vectors: either each axis varies by itself, or the vectors lie on the line between both ends.</summary>
public readonly record struct VectorRange(Vector2 Min, Vector2 Max, bool IsProportional = false)
{
    public Vector2 GetRandom() =>
        IsProportional ? Vector2.Lerp(Min, Max, Chance.Value) : new(Chance.Range(Min.X, Max.X), Chance.Range(Min.Y, Max.Y));
}
