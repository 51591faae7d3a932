namespace Common.Economy.Counters;

/// <summary>What was spent flies out of the counter to the thing bought; the number falls with each piece that leaves.</summary>
public sealed class Consumption : AnimatedState
{
    /// <param name="count">It was paid already; here it is only shown.</param>
    /// <param name="to">In pixels of the screen.</param>
    public void Consume(int count, Func<Vector2> to)
    {
        View.Underway -= Math.Max(0, count);
        Fly(count, IconPlace, to);
    }

    protected override void Leave(int share)
    {
        View.Count(-share);
        Icon.PunchScale(-0.12f, 0.2f, 2);
    }
}
