namespace Common.Economy.Counters;

/// <summary>Lets spent pieces fly out of the counter to the thing bought; the number falls with each piece that leaves.</summary>
public sealed class Consumption : AnimatedState
{
    /// <param name="count">The amount to show; it was taken from the player's account already.</param>
    /// <param name="to">Returns the goal, in pixels of the screen.</param>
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
