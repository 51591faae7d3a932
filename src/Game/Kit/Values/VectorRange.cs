namespace Game.Kit.Values;

/// <summary>From the least to the most, for each axis by itself or, with one share for both, on the line between them.</summary>
public readonly record struct VectorRange(Vector2 Min, Vector2 Max, bool IsProportional = false)
{
    public Vector2 GetRandom() =>
        IsProportional ? Vector2.Lerp(Min, Max, Chance.Value) : new(Chance.Range(Min.X, Max.X), Chance.Range(Min.Y, Max.Y));
}
