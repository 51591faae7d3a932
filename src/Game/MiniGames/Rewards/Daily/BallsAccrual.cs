/*
 * Adds the won balls to the stash at once, and then plays the cards that show it. AddTo makes one
 * hidden card for each kind; AccrualReward puts Show, Fly and Hide for the kinds that were won on
 * one timeline. The sparkle of Fly writes the new number on the card when it lands.
 */
namespace Game.MiniGames.Rewards.Daily;

/// <summary>
/// Gives balls for the machines. For each kind a card comes up with the number that the player had, a sparkle flies to it, the number
/// grows, and the card leaves.
/// </summary>
sealed class BallsAccrual : Accrual
{
    const float DelayBetween = 0.25f, UntilSparkle = 0.3f, DelayForHide = 2, FlightSeconds = 0.8f, Arc = 100;

    ItemContainer[] itemContainers = null!;
    Node sky = null!;

    public static BallsAccrual AddTo(Node canvas)
    {
        RewardType[] kinds = [RewardType.CommonBall, RewardType.UncommonBall, RewardType.RareBall];
        return canvas.Add(new BallsAccrual
        {
            sky = canvas,
            itemContainers = [.. kinds.Select((kind, i) => ItemContainer.AddTo(canvas, kind, new(-120 + i * 230, -395)))]
        });
    }

    public override bool IsCanAccrualReward(Reward reward) => reward.Ball != Rarity.None;

    public override void AccrualReward(IReadOnlyList<Reward> rewards, Vector2 from)
    {
        // The stash is filled before the timeline begins, so the gift doesn't depend on the
        // animation reaching its end.
        foreach (var reward in rewards) BannersStash.AddToStash(reward.Ball, reward.Number);
        var timeline = new Sequence().BoundTo(Node);
        var start = 0f;
        foreach (var card in itemContainers)
        {
            // A kind that wasn't won takes no time, as start grows only after a match.
            if (rewards.FirstOrDefault(reward => reward.Type == card.RewardType) is not { } won) continue;
            // The stash already holds the gift, so the old number is found by subtraction: with 7
            // in it after a gift of 2, the card first shows x5.
            var before = BannersStash.GetFromStashNumber(won.Ball) - won.Number;
            timeline.Call(start, () => card.Show(before));
            timeline.Call(start + UntilSparkle, () => Fly(from, card, won.Ball));
            // The sparkle lands 0.3 + 0.8 = 1.1 seconds after the card's start, which leaves 0.9
            // to see the new number.
            timeline.Call(start + DelayForHide, card.Hide);
            start += DelayBetween;
        }
    }

    void Fly(Vector2 from, ItemContainer card, Rarity ball)
    {
        var stage = sky.AddStage("Sparkle");
        var (start, end) = (Interface.PlaceFor(stage, from), card.Node.WorldPosition);
        stage.WorldPosition = start;
        var particles = stage.Add(new Particles(Effects.Sparkles with { Rate = 40, Area = new(0.5f), StaysBehind = true }));
        stage.MoveAlong([start, (start + end) / 2 + new Vector2(0, Arc), end], FlightSeconds).OnDone(() =>
        {
            AudioController.PlaySound("Collect");
            particles.Stop();
            particles.Ended += stage.Destroy;
            card.ApplyNumber(BannersStash.GetFromStashNumber(ball));
        });
    }
}
