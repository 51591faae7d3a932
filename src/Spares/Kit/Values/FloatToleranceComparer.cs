namespace Spares.Kit.Values;

/// <summary>Numbers that differ by less than the tolerance are the same.</summary>
public sealed class FloatToleranceComparer(float tolerance) : IEqualityComparer<float>
{
    public bool Equals(float x, float y) => MathF.Abs(x - y) < tolerance;

    /// <summary>One for all: numbers that are the same must not have different ones.</summary>
    public int GetHashCode(float number) => 0;
}
