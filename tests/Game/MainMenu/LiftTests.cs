using Game.MainMenu;
using Game.Reception.Hub;
using Walks;

namespace Tests.Game.MainMenu;

public class LiftTests
{
    [Fact]
    public void Called_on_its_way_it_goes_on_to_that_floor_without_a_rest()
    {
        var host = new HeadlessHost().Start("MainMenu");
        var lift = host.Scene.Root.GetBelow<Lift>()!;
        var (start, before, rest) = (lift.Node.Y, 0f, 0);
        host.RunUntil(() => lift.Node.Y != start, 5);
        var floor = lift.Node.Y > start ? 0 : MenuArt.LiftStops.Length - 1;
        lift.Call(floor);
        host.RunUntil(() =>
        {
            rest += lift.Node.Y == before ? 1 : 0;
            before = lift.Node.Y;
            return MathF.Abs(before - MenuArt.Place(0, MenuArt.LiftStops[floor]).Y) < 0.01f;
        }, 15);
        Assert.InRange(rest, 0, 10);
        host.Run(0.2f);
        Assert.Contains(Sound.Voices, voice => voice.Clip.Name.Contains("elevator-bell"));
    }

    [Fact]
    public void The_play_button_is_touched_at_its_rim_but_not_in_the_corners_where_a_feasts_figure_stands()
    {
        var play = new HeadlessHost().Start("MainMenu").Run(4).Find("Play");
        var half = play.Frame.Size / 2;
        bool IsTouched(Vector2 at) => Interface.Touched(Interface.PlaceOnScreen(play, at * half)) == play;
        Assert.All((Vector2[])[new(0.95f, 0), new(0, -0.95f), new(-0.65f, 0.65f), new(0.65f, -0.65f)], at => Assert.True(IsTouched(at)));
        Assert.False(IsTouched(new(0.8f, -0.8f)));
    }

    [Theory]
    [InlineData(true, false, Scenes.ReceptionFloor_3)]
    [InlineData(true, true, Scenes.ReceptionFloor_3)]
    [InlineData(false, false, Scenes.ReceptionFloor_1)]
    public void Play_leads_to_the_floor_of_the_lift_for_those_who_know_it_and_a_hand_shows_it_to_others(
        bool knowsLift, bool getsPresents, Scenes floor)
    {
        var host = new HeadlessHost();
        if (!knowsLift) Preferences.DeleteKey(TutorialForElevator.TutorialKey);
        host.Start("MainMenu").Run(7);
        Assert.Equal(!knowsLift, host.Scene.Root.AllBelow<Finger>(inactiveToo: false).Any());
        MainGameController.Instance!.HasSeenPresents = !getsPresents;
        host.Tap("Sign 3").Run(8).Tap("Play");
        var child = new Child(host, 1);
        if (getsPresents)
        {
            child.AwaitScene(Scenes.DailyReward);
            child.Tap("FreeReward");
            child.Tap("Home");
        }
        child.AwaitScene(floor);
    }
}
