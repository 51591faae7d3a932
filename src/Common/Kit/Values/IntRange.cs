namespace Common.Kit.Values;

/// <summary>A range of whole numbers, both ends included.</summary>
public readonly record struct IntRange(int Min, int Max)
{
    public int GetRandom(bool lastExclusive = false) => Chance.Range(Min, lastExclusive ? Max : Max + 1);
}
