using Game.MiniGames.Arcade.ConnectPairs;

namespace Walks.Arcade;

/// <summary>
/// Nine pairs of toys, the first one with the hand's help. The child needs 0.4 s to see twins that are close together; if there are none,
/// it tilts the machine, and at times it lets the toys be mixed.
/// </summary>
sealed class Pairs : WalkThrough
{
    const float Reaction = 0.4f, Longest = 400;

    int pairs;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.CONNECT_PAIR;
    public override int Reward => pairs;

    protected override void Play(Child child)
    {
        pairs = Tutorial.IsNeedTutorial ? 9 : 8;
        child.PlayAlong(until: () => !Tutorial.IsNeedTutorial);
        var root = World.Scene!.Root;
        var (producer, score, dish) = (root.GetBelow<PairItemProducer>()!, root.Get<Score>()!, root.GetBelow<TiltDish>()!);
        var tilts = 0;
        for (var end = child.Now + Longest; score.TotalScore < pairs; child.Wait(Reaction))
        {
            child.Expect(child.Now < end, $"only {score.TotalScore} pairs were found in {Longest} s");
            var pair = producer.PairItemsForBinding.GroupBy(item => item.ID).Select(twins => twins.ToArray())
                .FirstOrDefault(twins => twins.Length == 2 && IsNear(twins[0].Node, twins[1].Node));
            if (pair != null) Pull(child, pair[0].Node, pair[1].Node);
            else if (producer.PairItemsForBinding.Any()) Help(child, dish.Node, tilts++);
        }
    }

    static bool IsNear(Node a, Node b) => Vector2.Distance(a.Position, b.Position) < PairItemsBinder.DistanceForBinding - 0.2f;

    /// <summary>The toys may roll on meanwhile: the finger goes after them.</summary>
    static void Pull(Child child, Node from, Node to)
    {
        const float seconds = 0.4f;
        child.Do($"a band from {from.Name} at {child.Now:0}");
        child.Host.Press(HeadlessHost.PlaceOf(from));
        for (var time = 0f; time < seconds; time += Time.RealDelta)
            child.Host.Move(Vector2.Lerp(HeadlessHost.PlaceOf(from), HeadlessHost.PlaceOf(to), time / seconds));
        child.Host.Move(HeadlessHost.PlaceOf(to)).Release(Pointer.Position);
    }

    static void Help(Child child, Node dish, int number)
    {
        if (number % 5 == 4) child.Tap("shuffle");
        else
        {
            var (middle, (sin, cos)) = (HeadlessHost.PlaceOf(dish), MathF.SinCos(child.Pick(8) * MathF.Tau / 8));
            child.Do($"a tilt at {child.Now:0}");
            child.Host.Press(middle).Run(0.05f).Move(middle + new Vector2(cos, sin) * 80).Run(1).Release(Pointer.Position);
        }
    }
}
