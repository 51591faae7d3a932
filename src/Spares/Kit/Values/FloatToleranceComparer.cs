namespace Spares.Kit.Values;

/// <summary>Treats numbers that differ by less than the tolerance as equal.</summary>
public sealed class FloatToleranceComparer(float tolerance) : IEqualityComparer<float>
{
    public bool Equals(float x, float y) => MathF.Abs(x - y) < tolerance;

    /// <summary>The same for all numbers, because equal numbers must not have different hash codes.</summary>
    public int GetHashCode(float number) => 0;
}
