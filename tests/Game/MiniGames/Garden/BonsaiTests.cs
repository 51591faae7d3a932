using Game.DevTools;
using Game.MiniGames.Garden.Bonsai;
using Game.MiniGames.Garden.Bonsai.Pot;
using Game.MiniGames.Garden.Bonsai.States;
using Game.MiniGames.Garden.Bonsai.Tools;
using Game.MiniGames.Garden.Bonsai.Tree;
using Walks;

namespace Tests.Game.MiniGames.Garden;

/// <summary>Tests of mistakes and haste in the bonsai game.</summary>
public class BonsaiTests
{
    readonly HeadlessHost host = new();

    Node Root => host.Scene.Root;

    BonsaiGrowingStateMachine Steps => Root.GetBelow<BonsaiGrowingStateMachine>()!;

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    void Start() => host.Start("BonsaiGrowing").Run(2.5f);

    void PlayTo(BonsaiGrowingStates step, string tree = "pine")
    {
        Start();
        host.Tap("Card-" + tree).Run(1);
        new Child(host, seed: 1).PlayAlong(until: () => Steps.Current == step);
    }

    [Fact]
    public void Two_cards_at_once_plant_one_tree()
    {
        Start();
        host.Tap("Card-maple").Tap("Card-pine").Run(4);
        Assert.Equal("maple", Assert.Single(Root.AllBelow<BonsaiAnimator>()).Data.Name);
        Assert.Equal(BonsaiGrowingStates.SoilFillUp, Steps.Current);
    }

    [Fact]
    public void A_tool_that_misses_its_place_glides_back()
    {
        Start();
        host.Tap("Card-pine").Run(5);
        var pack = Root.Find("SoilPack")!;
        var home = pack.WorldPosition;
        host.Drag(HeadlessHost.PlaceOf(pack), HeadlessHost.PlaceOf(pack) + new Vector2(0, 200), 0.5f).Run(1.5f);
        Assert.Equal(home.X, pack.WorldPosition.X, 0.05);
        Assert.Equal(home.Y, pack.WorldPosition.Y, 0.05);
        Assert.Equal(BonsaiGrowingStates.SoilFillUp, Steps.Current);
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(1, 2)]
    [InlineData(0.75f, 3)]
    public void A_bug_has_enough_after_some_hits_and_says_so_once(float damage, int hits)
    {
        Start();
        var (pot, killed) = (Root.GetBelow<DefaultPotModel>()!, 0);
        var bug = pot.Bugs[0];
        bug.OnKilled += _ => killed++;
        pot.ShowAllBugs();
        for (var i = 1; i <= hits + 2; i++)
        {
            bug.TakeDamage(damage);
            Assert.Equal(i >= hits, bug.IsDead);
            host.Run(0.2f);
        }
        Assert.Equal(1, killed);
        Assert.Equal(0.25f, pot.BugsClearedPercent);
    }

    /// <summary>A finger that stays on a stone for a moment means only that one. A stroke breaks all below it.</summary>
    [Theory, InlineData(0), InlineData(0.2f), InlineData(1)]
    public void The_shovel_breaks_the_stone_that_is_touched_and_none_beside_it(float seconds)
    {
        PlayTo(BonsaiGrowingStates.SoilDigUp);
        host.Run(4);
        var pot = Root.GetBelow<DefaultPotModel>()!;
        for (var left = pot.Stones.Count - 1; left >= 2; left--)
        {
            var tapped = pot.Stones.MinBy(stone => stone.Node.WorldPosition.X)!;
            var place = HeadlessHost.PlaceOf(tapped.Node);
            host.Press(place).Run(seconds).Release(place).Run(2);
            Assert.Equal(left, pot.Stones.Count);
            Assert.True(tapped.IsCleared);
        }
        host.Drag(HeadlessHost.PlaceOf(pot.Stones[0].Node), HeadlessHost.PlaceOf(pot.Stones[1].Node)).Run(0.1f);
        Assert.Empty(pot.Stones);
    }

    [Fact]
    public void The_spray_comes_to_each_bug_that_is_tapped()
    {
        PlayTo(BonsaiGrowingStates.InsecticideTreatment);
        host.Run(4);
        var pot = Root.GetBelow<DefaultPotModel>()!;
        foreach (var bug in pot.Bugs.ToArray())
            for (var i = 0; i < 2; i++) host.Tap(HeadlessHost.PlaceOf(bug.Node)).Run(2);
        Assert.True(pot.IsAllBugsKilled);
    }

    [Fact]
    public void A_skipped_game_pays_once_and_stays_at_its_end()
    {
        Start();
        host.Tap("Card-cherry").Run(1);
        var before = Diamonds;
        DevToolsFunctionals.Skip();
        DevToolsFunctionals.Skip();
        host.Run(0.1f);
        Assert.Equal((before + 30, false), (Diamonds, Root.AllBelow<WinPanel>().Any())); // paid before the panel opens
        host.Run(12);
        Assert.Equal(BonsaiGrowingStates.Final, Steps.Current);
        Assert.Equal(before + 30, Diamonds);
        Assert.Single(Root.AllBelow<WinPanel>());
    }

    /// <summary>The wild twigs stick out two units from the middle of their cluster. Scissors that are only put back cut nothing.</summary>
    [Theory, InlineData("cherry"), InlineData("maple"), InlineData("pine")]
    public void Scissors_that_are_let_go_on_a_twig_cut_it(string name)
    {
        PlayTo(BonsaiGrowingStates.ScissorsTrimming, name);
        var scissors = Root.Find("ScissorsLeaves")!.Require<BonsaiInstrument>();
        host.Run(2);
        var tree = Root.GetBelow<BonsaiAnimator>()!;
        var home = scissors.Node.WorldPosition;
        var cluster = tree.Leaves.MaxBy(leaves => leaves.Node.WorldPosition.X)!;

        Carry(new(-0.7f, 0.6f));
        Assert.All(tree.Leaves, leaves => Assert.False(leaves.IsTrimmed));
        Carry(cluster.Node.WorldPosition + new Vector2(1.7f, -0.6f) - scissors.Tip - home);
        Assert.Same(cluster, Assert.Single(tree.Leaves, leaves => leaves.IsTrimmed));
        var tapped = tree.Leaves.MinBy(leaves => leaves.Node.WorldPosition.X)!;
        host.Tap(Camera.Main!.ToScreen(tapped.Node.WorldPosition + new Vector2(-1.4f, 0.5f))).Run(2.5f);
        Assert.Equal((true, 2), (tapped.IsTrimmed, tree.Leaves.Count(leaves => leaves.IsTrimmed)));

        void Carry(Vector2 way)
        {
            var grip = HeadlessHost.PlaceOf(scissors.Node);
            host.Drag(grip, grip + Camera.Main!.ToScreen(way) - Camera.Main!.ToScreen(default), 1).Run(2.5f);
        }
    }

    [Fact]
    public void Tools_of_steps_with_other_names_have_no_name_of_their_own()
    {
        Assert.Equal(BonsaiAnalyticsStep.wiring_bonsai, BonsaiAnalyticsStateConverter.ConvertToAnalyticsStep(BonsaiInstrumentType.Wire));
        var error = Assert.Throws<ArgumentOutOfRangeException>(() =>
            BonsaiAnalyticsStateConverter.ConvertToAnalyticsStep(BonsaiInstrumentType.Shovel));
        Assert.Contains("State Shovel is not supported to convert.", error.Message);
    }
}
