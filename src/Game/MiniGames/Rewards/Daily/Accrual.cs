namespace Game.MiniGames.Rewards.Daily;

/// <summary>Gives the player one kind of gift, and shows it.</summary>
abstract class Accrual : Component
{
    public abstract bool IsCanAccrualReward(Reward reward);

    /// <param name="from">The place from which the gifts fly, in pixels of the screen.</param>
    public abstract void AccrualReward(IReadOnlyList<Reward> rewards, Vector2 from);
}
