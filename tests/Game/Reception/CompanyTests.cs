using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Tests.Game.Reception;

public class CompanyTests
{
    [Theory, MemberData(nameof(ArrivalTests.Floors), MemberType = typeof(ArrivalTests))]
    public void Whoever_opens_a_floor_soon_sees_several_dolls_and_hardly_ever_a_single_one(Scenes floor)
    {
        const int seconds = 180, soon = 10;
        var seen = "";
        for (var seed = 1; seed <= 6; seed++)
        {
            var host = new HeadlessHost(seed: seed).Start(floor.ToString());
            var start = seen.Length;
            for (var second = 0; second < seconds; second++)
            {
                host.Run(1);
                seen += ScriptsController.Instance!.floorController.GetAllDolls()
                    .Count(doll => Camera.Main!.View.Contains(doll.Node.WorldPosition));
            }
            Assert.Contains(seen[start..(start + soon)], count => count > '1');
        }
        Assert.DoesNotContain('0', seen);
        Assert.True(seen.Count(count => count == '1') <= 0.1f * seen.Length, seen);
    }

    [Theory]
    [InlineData(Scenes.ReceptionFloor_2)]
    [InlineData(Scenes.ReceptionFloor_3)]
    [InlineData(Scenes.ReceptionFloor_4)]
    [InlineData(Scenes.ReceptionFloor_Roof)]
    public void Company_comes_along_to_wherever_the_player_looks(Scenes floor)
    {
        var host = new HeadlessHost().Start(floor.ToString()).Run(6);
        for (var i = 0; i < 2; i++) host.Drag(new Vector2(1100, 60), new Vector2(150, 60)).Run(1);
        host.Run(8);
        var seen = "";
        for (var second = 0; second < 90; second++)
        {
            host.Run(1);
            seen += ScriptsController.Instance!.floorController.GetAllDolls()
                .Count(doll => Camera.Main!.View.Contains(doll.Node.WorldPosition));
        }
        Assert.True(Camera.Main!.Node.X > 10 && seen.Count(count => count == '0') <= 9, $"{Camera.Main.Node.X}: {seen}");
    }

    /// <summary>The salon's first view ends at a seat of the sofa.</summary>
    [Fact]
    public void Nobody_sits_down_where_the_side_of_the_view_would_cut_her_face()
    {
        for (var seed = 1; seed <= 7; seed++)
        {
            var host = new HeadlessHost(seed: seed).Start("ReceptionFloor_1");
            for (var second = 0; second < 40; second++)
            {
                host.Run(1);
                var view = Camera.Main!.View;
                Assert.DoesNotContain(ScriptsController.Instance!.floorController.GetAllDolls(), doll => doll.Where == Whereabouts.AtPlace
                    && MathF.Abs(MathF.Abs(doll.SkinsController.Doll.BoneToWorld("head").X - view.Center.X) - view.Width / 2) < 0.35f);
            }
        }
    }

    [Theory]
    [InlineData(Scenes.ReceptionFloor_3, TakerType.CHAISE_LOUNGE)]
    [InlineData(Scenes.ReceptionFloor_4, TakerType.MASSAGE_COUCH)]
    public void Nobody_lies_down_where_the_side_of_the_view_would_cut_her_face(Scenes floor, TakerType type)
    {
        var host = new HeadlessHost().Start(floor.ToString());
        var doll = ScriptsController.Instance!.floorController.GetAllDolls()[0];
        var place = host.Scene.Root.AllBelow<ActivityTaker>().First(place => place.TakerType == type);
        place.SetActivity(doll.ActivityComponent);
        host.Run(2);
        Camera.Main!.Node.X = doll.SkinsController.Doll.BoneToWorld("head").X + Camera.Main.View.Width / 2;
        Assert.True(FreePlaces.IsCutOff(place));
    }

    [Fact]
    public void Company_comes_to_where_a_button_has_led_the_view()
    {
        var host = new HeadlessHost().Start("ReceptionFloor_2").Run(2);
        ScriptsController.Instance!.cameraFollow.GoTo(World.Scene!.Root.Find("healthy-bar")!);
        host.Run(5);
        Assert.Contains(ScriptsController.Instance.floorController.GetAllDolls(), doll => doll.IsVisible());
    }
}
