using Game.MiniGames.Arcade.ConnectPairs;

namespace Walks.Arcade;

/// <summary>
/// Nine pairs of toys, the first one with the hand's help. The child pulls a band between twins that lie side by side, else between any. When
/// that tears, it does what the hand shows until some are close together.
/// </summary>
sealed class Pairs : WalkThrough
{
    const float Longest = 400;

    int pairs;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.CONNECT_PAIR;
    public override int Reward => pairs;

    protected override void Play(Child child)
    {
        pairs = Tutorial.IsNeedTutorial ? 9 : 8;
        child.PlayAlong(until: () => !Tutorial.IsNeedTutorial);
        var root = World.Scene!.Root;
        var (producer, score) = (root.GetBelow<PairItemProducer>()!, root.Get<Score>()!);
        for (var end = child.Now + Longest; score.TotalScore < pairs; child.Wait(Child.Late))
        {
            child.Expect(child.Now < end, $"only {score.TotalScore} pairs were found in {Longest} s");
            var toys = producer.PairItemsForBinding.ToArray();
            if (toys.Length == 0) continue;
            var first = child.Pick(toys);
            var isNear = producer.NearTwins != null;
            var pair = producer.NearTwins ?? [.. toys.Where(toy => toy.ID == first.ID)];
            Pull(child, pair[0].Node, pair[1].Node);
            if (!isNear) child.PlayAlong(until: () => producer.NearTwins != null || !producer.PairItemsForBinding.Any());
        }
    }

    /// <summary>Pulls a band between two toys. The finger follows them, because they may roll on meanwhile.</summary>
    static void Pull(Child child, Node from, Node to)
    {
        const float seconds = 0.6f;
        child.Do($"a band from {from.Name} at {child.Now:0}");
        child.Host.Press(HeadlessHost.PlaceOf(from));
        for (var time = 0f; time < seconds; time += Time.RealDelta)
            child.Host.Move(Vector2.Lerp(HeadlessHost.PlaceOf(from), HeadlessHost.PlaceOf(to), time / seconds));
        child.Host.Move(HeadlessHost.PlaceOf(to)).Release(Pointer.Position);
    }
}
