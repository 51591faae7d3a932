using Tests.Engine;

namespace Tests.Common.Economy;

public class CounterTests
{
    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    static ResourceViewAnimation AddCounter(HeadlessHost host, bool staysVisible = true)
    {
        host.Scene.Root.Add("Camera").Add(new Camera());
        return host.Scene.Root.AddCanvas().Node.AddCounter(staysVisible: staysVisible);
    }

    static IEnumerable<Node> Pieces(HeadlessHost host) => host.Find("Flying").Children.Where(piece => piece.Active);

    static int Flying(HeadlessHost host) => Pieces(host).Count();

    [Theory]
    [InlineData(30, new[] { 3, 3, 3, 3, 3, 3, 3, 3, 3, 3 })]
    [InlineData(25, new[] { 2, 3, 2, 3, 2, 3, 2, 3, 2, 3 })]
    [InlineData(3, new[] { 1, 1, 1 })]
    [InlineData(2_000_000_003,
        new[] { 200_000_000, 200_000_000, 200_000_000, 200_000_001, 200_000_000, 200_000_000, 200_000_001, 200_000_000,
        200_000_000, 200_000_001 })]
    [InlineData(0, new int[0])]
    public void What_is_earned_arrives_piece_by_piece_and_adds_up(int count, int[] shares)
    {
        var host = Stage.Start();
        Diamonds.Count = 0;
        var counter = AddCounter(host);
        host.Step();
        var view = counter.Node.Require<ResourceView>();
        var seen = new List<int>();
        var isOver = false;
        counter.AccrueState.OnResourceCollected += () => seen.Add(view.TextCount);
        counter.OnAnimationComplete += () => isOver = true;
        Diamonds.Count += count;
        counter.Accrue(count, new(200, 200));
        host.RunUntil(() => isOver, 2.3f);
        Assert.Equal(shares, seen.Prepend(0).Zip(seen, (before, after) => after - before));
        Assert.Equal(Diamonds.Count, view.TextCount);
    }

    [Theory]
    [InlineData(11, true)]
    [InlineData(12, false)]
    public void Diamonds_ring_unless_much_else_is_to_be_heard(int others, bool rings)
    {
        var host = Stage.Start();
        var counter = AddCounter(host);
        host.Step();
        for (var i = 0; i < others; i++) AudioController.PlaySound("machine-hum", StreamGroup.FX, 1, true);
        counter.Accrue(1, default);
        host.Run(0.1f);
        Assert.Equal(rings, AudioController.GetGroup(StreamGroup.FX).GetAllPlaying().Count() > others);
    }

    [Fact]
    public void A_hidden_counter_comes_for_what_is_spent_and_stays_for_the_last_piece()
    {
        var host = Stage.Start();
        Diamonds.Count = 100;
        var counter = AddCounter(host, staysVisible: false);
        host.Step();
        var view = counter.Node.Require<ResourceView>();
        var hidden = counter.Node.Y;
        Diamonds.Count -= 20;
        ResourceViewInteractive.Consume(20, ResourceType.Eggs, default);
        ResourceViewInteractive.Consume(20, ResourceType.Diamonds, default);
        host.Run(0.8f);
        ResourceView.ForceUpdateAll();
        Assert.InRange(view.TextCount, 81, 99);
        host.Run(1.5f);
        Assert.True(counter.Node.Y < hidden && counter.IsFlying);
        host.Run(1);
        Assert.Equal((hidden, 80), (counter.Node.Y, view.TextCount));
    }

    [Fact]
    public void A_counter_beside_tools_comes_and_goes_with_them_and_tells_what_is_left()
    {
        var host = Stage.Start();
        Diamonds.Count = 100;
        host.Scene.Root.Add("Camera").Add(new Camera());
        var canvas = host.Scene.Root.AddCanvas().Node;
        PanelMover AddTools()
        {
            var tools = canvas.AddImage("ui/panels/side-panel").Node.Add(new PanelMover { ShowPosition = default, HidePosition = new(900, 0) });
            canvas.AddCounterBeside(tools);
            return tools;
        }
        var (tools, more) = (AddTools(), AddTools());
        var view = Assert.Single(canvas.AllBelow<ResourceView>());
        bool IsInSight() => view.Node.Frame.Position.Y < 0;
        host.Run(0.5f);
        Assert.False(IsInSight());
        tools.ShowPanel();
        host.Run(0.5f);
        Assert.Equal((true, 100), (IsInSight(), view.TextCount));
        Diamonds.Count -= 30;
        ResourceViewInteractive.Consume(30, ResourceType.Diamonds, default);
        host.Run(4);
        Assert.Equal((true, 70), (IsInSight(), view.TextCount));
        tools.HidePanel();
        more.ShowPanel();
        host.Run(1);
        Assert.True(IsInSight());
        more.HidePanel();
        host.Run(1);
        Assert.False(IsInSight());
    }

    [Fact]
    public void The_reward_of_the_last_game_flies_in_once_on_the_floor()
    {
        var host = Stage.Start();
        (Diamonds.Count, var total) = (130, 130);
        var view = Arrive(host);
        Assert.Equal(total, view.TextCount);

        WinPanelAssistant.LoadWinPanel<YouWinState>(Scenes.MainMenu, 30, WinPanelType.Nails);
        view = Arrive(host);
        Assert.Equal(total - 30, view.TextCount);
        host.Run(0.4f);
        Assert.Equal(total - 30, view.TextCount);
        host.Run(0.2f);
        Assert.Equal(10, Flying(host));
        Assert.Single(Pieces(host).TakeLast(5).Select(piece => piece.WorldPosition).Distinct()); // they burst out one after the other
        host.Run(2.3f);
        Assert.Equal((total, 0), (view.TextCount, Flying(host)));

        view = Arrive(host);
        Assert.Equal(total, view.TextCount);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(1.2f)]
    [InlineData(4)]
    public void A_counter_that_was_hidden_meanwhile_comes_back_with_the_right_number(float hiddenAfter)
    {
        var host = Stage.Start();
        Diamonds.Count = 100;
        Arrive(host);
        WinPanelAssistant.LoadWinPanel<YouWinState>(Scenes.MainMenu, 30, WinPanelType.Nails);
        var view = Arrive(host);
        host.Run(hiddenAfter);
        var canvas = view.Node.Parent!;
        canvas.Active = false;
        Diamonds.Count += 5;
        ResourceViewInteractive.Accrue(5, ResourceType.Diamonds, default);
        host.Run(0.2f);
        canvas.Active = true;
        host.Run(3);
        Assert.Equal(105, view.TextCount);
    }

    /// <summary>Enters a floor and returns its counter.</summary>
    static ResourceView Arrive(HeadlessHost host)
    {
        host.Scene.Root.Find("Floor")?.Destroy();
        host.Step();
        var floor = host.Scene.Root.Add("Floor");
        var counter = floor.AddCanvas().Node.AddFloorCounter();
        host.Step();
        return counter.Node.Require<ResourceView>();
    }
}
