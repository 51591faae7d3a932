/*
 * Adds each diamond gift to the player's balance first, and then lets the counter show the same
 * amount coming from the given place.
 */
namespace Game.MiniGames.Rewards.Daily;

sealed class DiamondsAccrual : Accrual
{
    public required ResourceViewAnimation Counter { get; init; }

    public override bool IsCanAccrualReward(Reward reward) => reward.Type == RewardType.Diamonds;

    public override void AccrualReward(IReadOnlyList<Reward> rewards, Vector2 from)
    {
        foreach (var reward in rewards)
        {
            ResourceSystem.GetResource(ResourceType.Diamonds).Count += reward.Number;
            Counter.Accrue(reward.Number, from);
        }
    }
}
