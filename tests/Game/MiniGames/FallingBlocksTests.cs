using Game.MiniGames.Arcade.FallingBlocks;

namespace Tests.Game.MiniGames;

public class FallingBlocksTests
{
    readonly HeadlessHost host = new();
    readonly GridHandler grid = new();
    readonly Node well = new("Well");

    /// <summary>Fills the lowest rows of the well, written as they look; the rows above are empty.</summary>
    void Fill(params string[] rows)
    {
        for (var i = 0; i < rows.Length; i++)
            for (var x = 0; x < GridHandler.Width; x++)
                if (rows[i][x] != '.') Put(new(x, rows.Length - 1 - i));

        void Put(Cell cell)
        {
            var block = well.Add("Block").Add<Block>();
            block.MoveTo(cell);
            grid.SetBlocksToGrid([block]);
        }
    }

    string[] Seen(int rows) =>
        [.. Enumerable.Range(0, rows)
            .Select(i => string.Concat(Enumerable.Range(0, GridHandler.Width)
            .Select(x => grid.At(new(x, rows - 1 - i)) == null ? '.' : 'x')))];

    [Fact]
    public void Full_rows_vanish_and_the_others_come_down_as_a_whole()
    {
        var rows = 0;
        grid.OnDestroyedRows += count => rows += count;
        Fill("x........", ".xx...xx.", "xxxxxxxxx", "xxxx.xxxx", "xxxxxxxxx");
        grid.TryToDestroyRows();
        grid.CollapseBlocks();
        Assert.Equal(["x........", ".xx...xx.", "xxxx.xxxx"], Seen(3));
        Assert.Equal(2, rows);
        Assert.False(grid.IsNeedToDestroyRows);
    }

    [Fact]
    public void A_bar_in_the_top_row_casts_its_ghost_on_the_floor_and_turns_only_where_there_is_room()
    {
        var game = Begin();
        var bar = Figure.AddTo(host.Find("Well"), Shape.Bar);
        bar.Place(new(4, GridHandler.Height - 1), 0);
        host.Find("Well").Get<Ghost>()!.UpdateView(bar);
        Assert.All(host.Find("Well").Children.Where(child => child.Name == "ghost"),
            ghost => Assert.Equal(GridHandler.CellSize / 2, ghost.Y, 3));
        Assert.False(game.Grid.IsCanRotate(bar, 1));
        bar.Place(new(4, 5), 0);
        Assert.True(game.Grid.IsCanRotate(bar, 1));
    }

    Mover Begin()
    {
        Preferences.SetInt(TutorialController.TutorialKey, 1);
        host.Start("FallingBlocks");
        Assert.All(host.Find("Well").Children.Where(child => child.Name is "ghost" or "column"),
            ghost => Assert.Equal(0, ghost.Require<Sprite>().Tint.A)); // until there is a figure to land
        host.RunUntil(() => host.Scene.Root.Get<Mover>()!.Figure != null, 5);
        return host.Scene.Root.Get<Mover>()!;
    }

    [Fact]
    public void A_finger_in_the_well_pulls_the_figure_turns_it_and_hurries_it_down_but_not_the_next_one()
    {
        var mover = Begin();
        var figure = mover.Figure!;
        var (column, turns) = (figure.Position.X, figure.Turns);
        host.Drag(At(4, 8), At(2, 8), 0.3f);
        Assert.Equal((column - 2, turns), (figure.Position.X, figure.Turns));
        host.Run(1.5f).Tap(At(2, 8)).Tap(At(2, 8));
        Assert.Equal(figure.Shape.IsTurning ? turns + 2 : turns, figure.Turns);
        var row = figure.Position.Y;
        host.Press(At(2, 8)).Move(At(2, 5)).Run(1);
        Assert.True(row - figure.Position.Y > 3);
        host.RunUntil(() => mover.Figure != figure).Run(2);
        Assert.InRange(mover.Figure!.Shape.SpawnPosition.Y - mover.Figure.Position.Y, 1, 4);

        Vector2 At(int x, int y) => Camera.Main!.ToScreen(host.Find("Well").PointToWorld(GridHandler.GetCellPosition(new(x, y))));
    }

    /// <param name="aside">The finger's way to the right, in cells.</param>
    [Theory]
    [InlineData(0.7f, 0.2f, 0.4f, 1, 0)]
    [InlineData(1.7f, 0, 0.4f, 2, 0)]
    [InlineData(0.5f, 0, 0.4f, 0, 1)]
    [InlineData(0.7f, 0.2f, 0.15f, 0, 1)]
    [InlineData(0.8f, 3, 0.4f, 0, 0)]
    public void A_short_pull_moves_the_figure_but_a_slip_turns_it_and_a_hand_may_stray_on_its_way_down(
        float aside, float down, float seconds, int columns, int turns)
    {
        var figure = Begin().Figure!;
        while (!figure.Shape.IsTurning) figure = Begin().Figure!;
        var (column, turned) = (figure.Position.X, figure.Turns);
        var (from, way) = (host.Find("Well").WorldPosition + new Vector2(3, 5), new Vector2(aside, -down) * GridHandler.CellSize);
        host.Drag(Camera.Main!.ToScreen(from), Camera.Main.ToScreen(from + way), seconds);
        Assert.Equal((column + columns, turned + turns), (figure.Position.X, figure.Turns));
    }

    [Fact]
    public void A_pulled_figure_stays_if_the_finger_trembles_and_comes_back_with_it()
    {
        var figure = Begin().Figure!;
        var (column, from) = (figure.Position.X, host.Find("Well").WorldPosition + new Vector2(3, 5));
        host.Press(Camera.Main!.ToScreen(from)).Run(0.4f);
        (float, int)[] way = [(0.5f, 0), (0.7f, 1), (0.3f, 1), (0.7f, 1), (1.7f, 2), (0.9f, 1), (-0.1f, 0)];
        foreach (var (aside, columns) in way)
        {
            host.Move(Camera.Main.ToScreen(from + new Vector2(aside * GridHandler.CellSize, 0)));
            Assert.Equal(column + columns, figure.Position.X);
        }
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_first_row_is_fallen_at_once_then_one_each_step_on_every_screen(int framesPerSecond)
    {
        host.FrameSeconds = 1f / framesPerSecond;
        var mover = Begin();
        Assert.Equal(10, mover.Figure!.Position.Y);
        host.Run(0.7f * 3 + 0.05f);
        Assert.Equal(7, mover.Figure.Position.Y);
        var down = HeadlessHost.PlaceOf(host.Find("Down"));
        host.Press(down);
        Assert.Equal(6, mover.Figure.Position.Y);
        host.Run(0.3f * 3 + 0.05f);
        Assert.Equal(3, mover.Figure.Position.Y);
        host.Release(down);
        Assert.Equal(2, mover.Figure.Position.Y);
    }

    /// <summary>Stars become diamonds when the game is over, so that who leaves early loses none that were counted already.</summary>
    [Theory, InlineData("house"), InlineData("Escape")]
    public void Who_leaves_early_has_stars_but_no_diamonds(string way)
    {
        Preferences.SetInt(TutorialController.TutorialKey, 1);
        host.Start("ReceptionFloor_2");
        SceneLoader.SwitchToScene(Scenes.FallingBlocks);
        host.RunUntil(() => host.Scene.Name == "FallingBlocks" && host.Scene.Root.Get<Mover>()!.Figure != null, 20);
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        host.Press(HeadlessHost.PlaceOf(host.Find("Down"))).RunUntil(() => host.Scene.Root.Get<Score>()!.TotalScore > 0, 12);
        host.Release(Pointer.Position).Run(1);
        if (way == "house") host.Tap("Home");
        else host.Press(Key.Escape);
        host.Run(1).Tap("Accept").RunUntil(() => host.Scene.Name == "ReceptionFloor_2" && !SceneLoaderBase.IsLoadingLevel(), 10).Run(3);
        Assert.Equal(before, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
    }

    [Fact]
    public void A_press_acts_in_its_frame_and_puts_down_what_rests()
    {
        var mover = Begin();
        var (figure, score) = (mover.Figure!, host.Scene.Root.Get<Score>()!);
        host.Press(HeadlessHost.PlaceOf(host.Find("Left")));
        Assert.Equal(3, figure.Position.X);
        host.Release(Pointer.Position);
        host.RunUntil(() => !mover.Grid.IsCanMoveTo(Cell.Down, figure), 12);
        Assert.Equal(0, score.TotalScore);
        host.Press(HeadlessHost.PlaceOf(host.Find("Rotate")));
        Assert.Equal(1, score.TotalScore);
        Assert.NotSame(figure, mover.Figure);
    }
}
