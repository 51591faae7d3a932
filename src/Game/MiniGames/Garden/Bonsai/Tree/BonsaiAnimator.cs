using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Tree;

/// <summary>
/// The plant at every age. First it is a sprout that gets one joint after the other, then a tree: the trunk rises, branches push out of it,
/// and leaves unfold at their ends. Every part is a picture that grows from its joint.
/// </summary>
sealed class BonsaiAnimator : Component
{
    const float SproutSize = 0.92f;

    readonly List<Node> branches = [];
    readonly List<BonsaiLeaves> leaves = [];
    Sprout sprout = null!;
    Node trunk = null!;
    Sprite wire = null!;

    public required BonsaiData Data { get; init; }

    /// <summary>Points along the trunk, from its foot to its tip, in the world.</summary>
    public Vector2[] TrunkWay => [.. Art.Points(Data.Name + "-trunk", "way").Select(trunk.PointToWorld)];

    /// <summary>The clusters of leaves, which have to be cut.</summary>
    public IReadOnlyList<BonsaiLeaves> Leaves => leaves;

    public float LeavesTrimmedPercent => (float)leaves.Count(cluster => cluster.IsTrimmed) / leaves.Count;

    public bool IsAllLeavesTrimmed => leaves.All(cluster => cluster.IsTrimmed);

    public static BonsaiAnimator AddTo(Node pot, BonsaiData data)
    {
        var tree = pot.Add("Tree", new(0, 0.02f)).Add(new BonsaiAnimator { Data = data });
        tree.Build();
        return tree;
    }

    void Build()
    {
        sprout = Sprout.AddTo(Node, Data, SproutSize);
        trunk = Art.Put(Node, Data.Name + "-trunk", order: 12).Node;
        wire = Art.Put(trunk, Data.Name + "-wire", order: 13);
        var joints = Art.Points(Data.Name + "-trunk", "branches");
        for (var i = 0; i < joints.Length; i++) branches.Add(Art.Put(trunk, $"{Data.Name}-branch-{i}", joints[i], order: 11).Node);
        var places = Art.Points(Data.Name + "-trunk", "clusters");
        for (var i = 0; i < places.Length; i++) leaves.Add(BonsaiLeaves.AddTo(trunk, Data, i, places[i]));
        trunk.Active = false;
        trunk.SwayAlong(6, share => new(default, 0.7f * MathF.Sin(share * MathF.Tau), default)).Loop();
    }

    public Task SproutAppear() => sprout.Grow(0);

    public Task SproutGrowSecondPhase() => sprout.Grow(1);

    public Task SproutGrowThirdPhase() => sprout.Grow(2);

    /// <summary>Winds the wire up around the sprout.</summary>
    public Task SetBonsaiWired() => sprout.Wind();

    /// <summary>Replaces the sprout by a bare tree, which keeps the wire.</summary>
    public async Task BonsaiAppear()
    {
        await sprout.Node.ScaleTo(new Vector2(SproutSize, 0), 0.35f).With(Ease.InBack);
        sprout.Node.Active = false;
        Particles.Show(BonsaiEffects.Leaves(Data), Node.PointToWorld(new(0, 1)));
        Node.Position = Data.BonsaiPosition;
        trunk.Active = true;
        foreach (var branch in branches) branch.Scale = Vector2.Zero;
        trunk.ScaleTo(new Vector2(1, 1), 1.5f).From(new(0.25f, 0)).With(Ease.OutBack);
        await Delay.Seconds(1.1f);
        foreach (var branch in branches)
        {
            branch.ScaleTo(1, 0.8f).With(Ease.OutBack);
            branch.PunchRotation(10, 1.1f, 3);
            AudioController.PlaySound("bonsai-branch");
            await Delay.Seconds(0.38f);
        }
        await Delay.Seconds(0.6f);
    }

    /// <summary>Lets the wire fall off in pieces.</summary>
    public async Task SetBonsaiUnwired()
    {
        var way = TrunkWay;
        for (var i = 0; i < 4; i++)
        {
            Particles.Show(BonsaiEffects.BrassCrumbs, way[i], order: 50);
            wire.FadeTo(0.75f - 0.25f * i, 0.3f);
            await Delay.Seconds(0.45f);
        }
        wire.Node.Active = false;
        await trunk.PunchScale(new Vector2(0.05f, -0.04f), 0.6f, 4);
    }

    /// <summary>Unfolds the leaves, until there are far too many.</summary>
    public async Task BonsaiGrowToTrim()
    {
        foreach (var cluster in leaves)
        {
            cluster.Unfold();
            await Delay.Seconds(0.42f);
        }
        await Delay.Seconds(0.5f);
        foreach (var cluster in leaves)
        {
            cluster.RunWild();
            await Delay.Seconds(0.16f);
        }
        await Delay.Seconds(0.7f);
    }

    /// <summary>Moves the tree into another pot.</summary>
    public void SetInPosition(Vector2 world)
    {
        Node.WorldPosition = world;
        trunk.PunchRotation(3, 0.7f, 4);
    }
}
