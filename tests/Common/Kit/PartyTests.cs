namespace Tests.Common.Kit;

/// <summary>Plays once with each piece of the yard's party, which no game uses.</summary>
public class PartyTests
{
    readonly HeadlessHost host = new HeadlessHost().Start("PartyYard");

    [Fact]
    public void The_camera_comes_from_near_by_until_the_wall_fills_the_screen_and_a_second_one_keeps_up()
    {
        host.Run(0.3f);
        Assert.Equal([3f, 3f], Camera.Live.Select(camera => camera.Size));
        host.Run(2);
        var size = ActionCamera.GetOrthoSizeByBounds(host.Find("Wall").Require<Sprite>().WorldBounds, FitType.FirstSmall);
        Assert.All(Camera.Live, camera => Assert.Equal(size, camera.Size, 0.01f));
    }

    [Fact]
    public void Balloons_get_their_strings_and_a_push_a_moment_later()
    {
        var balloons = host.Find("Balloons").AllBelow<Body>().Select(body => body.Node).ToArray();
        var before = balloons.Select(balloon => balloon.X).ToArray();
        var strings = host.Find("Balloons").AllBelow<Line>().ToArray();
        Assert.DoesNotContain(strings, line => line.Enabled);
        host.Run(1);
        Assert.All(strings, line => Assert.True(line.Enabled));
        Assert.All(balloons.Zip(before), pair => Assert.InRange(MathF.Abs(pair.First.X - pair.Second), 0.05f, 1.5f));
    }

    [Fact]
    public void A_ball_on_a_leash_stays_in_its_ring_and_falls_when_it_is_let_go()
    {
        host.Run(2);
        var (ball, leash) = (host.Find("volleyball"), host.Find("Leash"));
        host.Press(HeadlessHost.PlaceOf(ball)).Move(new(1200, 700)).Run(0.3f);
        Assert.Equal(1.8f, Vector2.Distance(ball.WorldPosition, leash.WorldPosition), 0.05f);
        host.Release(new(1200, 700)).Run(1.5f);
        Assert.InRange(ball.WorldPosition.Y, leash.WorldPosition.Y - 2, leash.WorldPosition.Y - 1);
    }

    [Fact]
    public void Presents_are_mixed_up_and_tidied_unless_the_buttons_are_deaf()
    {
        host.Run(2);
        var shelf = host.Find("Presents");
        string Places() => string.Join(" ", shelf.Children.Select(thing => thing.Position));
        var tidy = Places();
        host.Tap("sleeping-face").Tap("restart");
        Assert.Equal(tidy, Places());
        host.Run(2).Tap("restart");
        Assert.NotEqual(tidy, Places());
        host.Tap("ok");
        Assert.Equal(tidy, Places());
    }

    [Fact]
    public void The_arrow_beside_a_list_leaves_at_its_end()
    {
        var arrow = host.Run(0.5f).Find("Arrow").Require<Image>();
        Assert.Equal(1, arrow.Tint.A, 0.01f);
        var list = host.Find("Wishes").Require<ScrollView>();
        list.Place = default;
        host.Run(0.1f);
        Assert.Equal(0, arrow.Tint.A, 0.01f);
    }
}
