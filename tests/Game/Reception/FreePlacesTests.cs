using Game.Reception.Arcade;
using Game.Reception.Hub;

namespace Tests.Game.Reception;

public class FreePlacesTests
{
    [Theory, MemberData(nameof(ArrivalTests.Floors), MemberType = typeof(ArrivalTests))]
    public void Who_stops_can_be_seen(Scenes floor)
    {
        var host = new HeadlessHost();
        host.Start(floor.ToString()).Run(5);
        var places = ScriptsController.Instance!.freePlaces!;
        var (stops, hidden) = (0, 0);
        for (var second = 0; second < 300; second++)
        {
            var before = ScriptsController.Instance.floorController.GetAllDolls()
                .ToDictionary(doll => doll, doll => doll.Node.WorldPosition);
            host.Run(1);
            foreach (var (doll, place) in before)
            {
                if (doll.IsOnTaker || doll.IsPlayActivity || !doll.Node.IsLive || Vector2.Distance(place, doll.Node.WorldPosition) > 0.05f)
                    continue;
                stops++;
                // who talks shows hands and face, who only stands there all of it
                if (doll.IsOnDialog ? places.HidesHands(place) : !places.IsFree(place, doll.Node)) hidden++;
            }
        }
        Assert.True(hidden <= 2 + 0.15f * stops, $"{hidden} of {stops}");
    }

    [Fact]
    public void Who_is_let_go_on_the_fountain_does_not_stand_behind_it()
    {
        var host = new HeadlessHost().Start("ReceptionFloor_Roof").Run(2);
        var floor = ScriptsController.Instance!;
        var doll = floor.floorController.GetAllDolls()[0];
        var fountain = host.Find("fountain").Require<Sprite>().WorldBounds;
        Camera.Main!.Node.X = fountain.Center.X;
        doll.KillAllMovements();
        doll.MovementController.SetOnPosition(fountain.Min - new Vector2(2, 0.5f));
        host.Run(0.1f).Drag(Camera.Main.ToScreen(doll.Node.WorldPosition + new Vector2(0, 1.3f)),
            Camera.Main.ToScreen(fountain.Center + new Vector2(0, 1))).Run(0.5f);
        Assert.InRange(doll.Node.WorldPosition.X, fountain.Min.X - 2, fountain.Max.X + 2);
        Assert.False(floor.freePlaces!.IsHidden(doll.Node.WorldPosition));
    }

    [Fact]
    public void Who_is_let_go_over_the_bar_comes_down_below_the_finger_with_face_and_hands_in_sight()
    {
        new HeadlessHost().Start("ReceptionFloor_2").Run(2);
        var (floor, bar) = (ScriptsController.Instance!, ArcadeLayout.Hall.Basins[0]);
        var doll = floor.floorController.GetAllDolls()[0];
        for (var x = bar.Min.X; x < bar.Max.X; x += 0.5f)
        {
            Camera.Main!.Node.X = x + 7; // with the finger close to the left edge
            doll.MovementController.SetOnPosition(new(x, bar.Max.Y));
            doll.MovementController.StandInSight();
            Assert.Equal(x, doll.Node.WorldPosition.X, 2.01f);
            Assert.True(doll.Node.WorldPosition.X > Camera.Main.View.Min.X + 0.5f);
            Assert.False(floor.freePlaces!.HidesHands(doll.Node.WorldPosition));
        }
    }

    [Fact]
    public void Who_arrives_is_not_hidden_by_a_master()
    {
        new HeadlessHost().Start("ReceptionFloor_1").Run(2);
        var floor = ScriptsController.Instance!.floorController;
        var doll = floor.GetAllDolls()[0];
        foreach (var master in floor.GetAllMasters().Select(master => master.Node.WorldPosition))
        {
            doll.MovementController.ComeInView(master + new Vector2(0.2f, 0.5f));
            Assert.True(Vector2.Distance(master, doll.Node.WorldPosition) > 1, $"{master}");
        }
    }
}
