namespace Game.Kit.Values;

/// <summary>Places or sizes between two corners.</summary>
/// <param name="IsProportional">Both axes take the same share, so that sizes keep their shape.</param>
public readonly record struct VectorRange(Vector2 Min, Vector2 Max, bool IsProportional = false)
{
    public Vector2 GetRandom()
    {
        var share = Chance.Value;
        return Min + (Max - Min) * new Vector2(share, IsProportional ? share : Chance.Value);
    }
}
