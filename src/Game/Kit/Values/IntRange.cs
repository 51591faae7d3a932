namespace Game.Kit.Values;

/// <summary>Whole numbers from the least to the most.</summary>
public readonly record struct IntRange(int Min, int Max)
{
    public int GetRandom(bool lastExclusive = false) => Chance.Range(Min, lastExclusive ? Max : Max + 1);
}
