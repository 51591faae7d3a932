using Game.MiniGames.Garden.RockGarden;
using Game.MiniGames.Garden.RockGarden.Decor;
using Game.MiniGames.Garden.RockGarden.Ground;
using Game.MiniGames.Garden.RockGarden.Tools;
using Walks;

namespace Tests.Game.MiniGames.Garden;

public class RockGardenTests
{
    readonly HeadlessHost host = new();
    readonly Sand sand;

    public RockGardenTests()
    {
        host.Start("RockGarden").Run(2);
        sand = host.Find("Sand").Require<Sand>();
    }

    [Theory]
    [InlineData(30)]
    [InlineData(120)]
    public void A_hill_goes_after_65_percent_at_every_frame_rate(int frames)
    {
        var (hill, gone) = (sand.SandHills[0], 0);
        hill.OnSmoothed += () => gone++;
        for (var i = 0; i < 4; i++)
        {
            hill.Smooth(9.6f); // 16 % of the hill
            host.Step(1f / frames);
        }
        Assert.Equal((false, 64, 0), (hill.IsSmoothed, MathF.Round(hill.SmoothedPercent), gone));
        hill.Smooth(0.6f);
        hill.Smooth(0.6f);
        sand.FastSmoothSand();
        Assert.Equal((true, false, 1), (hill.IsSmoothed, hill.Node.Active, gone));
    }

    [Fact]
    public void Who_follows_only_the_hand_levels_all_hills()
    {
        new Child(host, seed: 1).PlayAlong(() => host.Scene.Root.GetBelow<Leveler>()!.DragNDrop2D.IsInteractable);
        new Child(host, seed: 1) { FollowsOnlyHand = true }.PlayAlong(() => sand.SandHills.All(hill => hill.IsSmoothed));
    }

    /// <summary>A careful child stays on the hill, instead of stroking all over it. A small one only taps, again and again.</summary>
    [Fact]
    public void Who_rubs_to_and_fro_or_drums_on_a_hill_levels_it()
    {
        var child = new Child(host, seed: 1);
        child.PlayAlong(() => host.Scene.Root.GetBelow<Leveler>()!.DragNDrop2D.IsInteractable);
        host.Run(1);
        var hill = sand.SandHills[4];
        var place = Camera.Main!.ToScreen(hill.Node.WorldPosition);
        host.Press(place);
        for (var stroke = 0; stroke < 16; stroke++) host.Run(0.3f).Move(place + new Vector2(stroke % 2 == 0 ? 40 : -40, 0));
        host.Run(0.3f).Release(place);
        Assert.True(hill.IsSmoothed, $"{hill.SmoothedPercent} %");
        foreach (var drummed in new[] { sand.SandHills[3], sand.SandHills[0] }) // the handle stands before the second one
        {
            for (var tap = 0; tap < 6; tap++) child.Drum(drummed.Node.WorldPosition);
            Assert.True(drummed.IsSmoothed, $"{drummed.SmoothedPercent} %");
        }
        hill = sand.SandHills[1];
        var top = Camera.Main.ToScreen(hill.SandHillSprites[0].WorldBounds.Max with { X = hill.Node.WorldPosition.X } - new Vector2(0, 0.6f));
        for (var tap = 0; tap < 4; tap++) host.Tap(top).Run(0.7f);
        Assert.True(hill.IsSmoothed, $"{hill.SmoothedPercent} %");
    }

    [Fact]
    public void A_new_pattern_is_raked_from_the_beginning()
    {
        var pattern = sand.SandPattern;
        pattern.SetPatternType(SandPatternType.Type_4);
        for (var x = -3f; x < 3; x += 0.2f) pattern.Draw(new(x, -1));
        Assert.InRange(pattern.Progress, 0.05f, 0.4f);
        pattern.SetPatternType(SandPatternType.Type_5);
        Assert.Equal(0, pattern.Progress);
        pattern.FastDraw();
    }

    [Fact]
    public void Where_a_panel_hides_half_of_her_face_the_doll_stays_out_of_view_until_no_further_one_follows()
    {
        host.Resize(1600, 720);
        var panel = host.Scene.Root.GetBelow<SelectableItemsPanel>()!.Node;
        var doll = host.Scene.Root.GetBelow<RockGardenCharacter>()!.Node;
        bool IsSeenAfter(float seconds, bool isOpen)
        {
            panel.Active = isOpen;
            host.Run(seconds);
            return doll.X < Camera.Main!.View.Max.X;
        }
        Assert.True(IsSeenAfter(4, isOpen: true)); // only her hair lies behind it
        host.Resize(1480, 720);
        Assert.False(IsSeenAfter(4, isOpen: true));
        Assert.False(IsSeenAfter(0.7f, isOpen: false));
        Assert.False(IsSeenAfter(2, isOpen: true));
        Assert.True(IsSeenAfter(4, isOpen: false));
    }

    [Fact]
    public void On_wide_screens_too_the_yoga_is_seen_before_the_win_panel_comes()
    {
        host.Resize(1600, 720);
        host.StartAt("RockGarden", 4);
        bool IsAtYoga() => host.Scene.Root.GetBelow<RockGardenCharacter>()!.IsAtYoga;
        new Child(host, seed: 1).PlayAlong(IsAtYoga);
        host.Run(2);
        Assert.Equal((true, null), (IsAtYoga(), host.Scene.Root.GetBelow<WinPanel>()));
        host.RunUntil(() => host.Scene.Root.GetBelow<WinPanel>() != null, 2);
    }

    [Fact]
    public void A_tool_that_is_put_away_leaves_the_hand()
    {
        var leveler = host.Scene.Root.GetBelow<Leveler>()!;
        leveler.ShowAndStartGardenFunctional();
        host.Run(1);
        host.Press(HeadlessHost.PlaceOf(leveler.Node)).Run(0.1f);
        Assert.True(leveler.DragNDrop2D.IsDragged);
        leveler.HideAndCompleteGardenFunctional();
        host.Run(1).Move(new(300, 300)).Run(0.3f);
        Assert.True(!leveler.DragNDrop2D.IsDragged && leveler.Node.Y < -8);
        host.Release(new(300, 300));
    }

    [Fact]
    public void What_is_pulled_onto_the_free_sand_goes_to_the_nearest_spot_and_everywhere_at_a_tap()
    {
        host.StartAt("RockGarden", 4);
        host.Run(4);
        var panel = host.Scene.Root.AllBelow<SelectableItemsPanel>().First(one => one.Mover.IsShown);
        var spots = host.Scene.Root.AllBelow<GardenObjectTarget>().Where(spot => spot.GardenDecorType == GardenDecorType.Rock).ToArray();
        int[] Shown() => [.. spots.Select(spot => spot.ObjectBySpriteSelector.Selected)];
        host.Drag(HeadlessHost.PlaceOf(panel.SelectButtons[3].Node), Camera.Main!.ToScreen(new(1.3f, -1.4f))).Run(1);
        Assert.Equal([0, 3, 0], Shown());
        Assert.Equal(0, panel.Selected?.Id);
        host.Tap(HeadlessHost.PlaceOf(panel.SelectButtons[0].Node)).Run(1);
        Assert.Equal([0, 0, 0], Shown());
        foreach (var spot in spots)
            host.Drag(HeadlessHost.PlaceOf(panel.SelectButtons[3].Node), HeadlessHost.PlaceOf(spot.Node)).Run(1);
        Assert.Equal([3, 3, 3], Shown());
        Assert.Equal(3, panel.Selected?.Id);
    }

    [Fact]
    public void What_stands_there_already_is_not_placed_again()
    {
        var spot = host.Scene.Root.GetBelow<GardenObjectTarget>()!;
        var stones = Picture.Load(RockGardenScene.Art["rock-1"]);
        spot.ChangeObjectSprite(stones);
        host.Run(1);
        var before = host.Scene.Root.AllBelow<Particles>().Count();
        spot.ChangeObjectSprite(stones);
        Assert.Equal(before, host.Scene.Root.AllBelow<Particles>().Count());
        Assert.Equal((1, 1), (spot.ObjectBySpriteSelector.Selected, spot.Node.Children.Count(one => one.Active)));
    }
}
