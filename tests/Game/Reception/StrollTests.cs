using Game.Reception.Dolls;
using Game.Reception.Hub;
using Walks;

namespace Tests.Game.Reception;

public class StrollTests
{
    static List<PersonageController> Dolls => ScriptsController.Instance!.floorController.GetAllDolls();

    [Theory, MemberData(nameof(ArrivalTests.Floors), MemberType = typeof(ArrivalTests))]
    public void Nobody_who_strolls_is_before_a_thing_in_one_moment_and_behind_it_in_the_next(Scenes floor)
    {
        const int seconds = 240;
        var host = new HeadlessHost().Start(floor.ToString()).Run(5);
        var places = ScriptsController.Instance!.freePlaces!;
        var through = new List<string>();
        for (var i = 0; i < 10 * seconds; i++)
        {
            var before = Dolls.Where(doll => doll.Where == Whereabouts.OnFloor && doll.MovementController.IsMoving)
                .Select(doll => (doll, doll.Node.WorldPosition, Lane: places.Lane(doll.Node.WorldPosition))).ToArray();
            host.Run(0.1f);
            foreach (var (doll, from, lane) in before)
                if (doll.Where == Whereabouts.OnFloor && doll.Node.WorldPosition is var place && MathF.Abs(place.X - from.X) < 0.3f
                    && places.Lane(place with { Y = from.Y }) == lane && (place.Y < lane.Front || place.Y > lane.Back))
                    through.Add($"{from} to {place}");
        }
        Assert.True(through.Count <= 2, string.Join("\n", through)); // a push by somebody else may do it
    }

    [Fact]
    public void Who_meets_a_master_goes_around()
    {
        var (met, through) = (0, 0);
        for (var seed = 1; seed <= 8; seed++)
        {
            var host = new HeadlessHost(seed: seed);
            Player.OpenRooms();
            host.Start("ReceptionFloor_1").Run(2);
            var master = ScriptsController.Instance!.floorController.GetMaster(CabinetType.BARBER)!;
            var doll = Alone();
            master.KillAllMovements();
            Camera.Main!.Node.X = master.Node.WorldPosition.X;
            doll.MovementController.SetOnPosition(master.Node.WorldPosition - new Vector2(3, 0));
            SetOut(doll);
            for (var way = Way(); way.X > 0 && Time.Now < 15; way = Way())
            {
                host.Step();
                if (Way().X > 0) continue;
                met++;
                if (MathF.Abs(way.Y) < 0.5f) through++;
            }

            Vector2 Way() => master.Node.WorldPosition - doll.Node.WorldPosition;
        }
        Assert.True(met > 1 && through == 0, $"{through} of {met} walked through the master");
    }

    /// <summary>The chosen doll stays near her place, and the view wants company: both leave her only a narrow strip.</summary>
    [Fact]
    public void Who_has_little_room_does_not_tremble()
    {
        var host = new HeadlessHost().Start("ReceptionFloor_2").Run(2);
        var doll = Alone();
        var movement = doll.MovementController;
        movement.SetOnPosition(new(10, 16));
        Camera.Main!.Node.X = 15.9f + Camera.Main.View.Width / 4;
        SetOut(doll);
        var (turns, direction, last) = (0, movement.Direction, 0.0);
        while (Time.Now < 60)
        {
            host.Step();
            if (movement.Direction == direction) continue;
            if (Time.Now - last < 0.9) turns++;
            (direction, last) = (movement.Direction, Time.Now);
        }
        Assert.InRange(turns, 0, 2);
    }

    [Fact]
    public void Who_is_behind_the_fountain_comes_into_sight_and_stays_there()
    {
        for (var seed = 1; seed <= 4; seed++)
        {
            var host = new HeadlessHost(seed: seed).Start("ReceptionFloor_Roof").Run(2);
            var (doll, places) = (Alone(), ScriptsController.Instance!.freePlaces!);
            doll.MovementController.SetOnPosition(new(-3.8f, 17.2f));
            Camera.Main!.Node.X = -3.8f;
            SetOut(doll);
            var hidden = 0;
            for (var i = 0; i < 600; i++)
            {
                host.Run(0.1f);
                if (places.HidesHands(doll.Node.WorldPosition)) hidden++;
            }
            Assert.InRange(hidden / 10f, 0, 10);
        }
    }

    /// <summary>Between furniture and a pool or another piece, the ways around both may exclude each other.</summary>
    [Theory]
    [InlineData("ReceptionFloor_1", 4.1f, 16.8f)]
    [InlineData("ReceptionFloor_3", -0.7f, 15.5f)]
    public void Nobody_walks_on_the_spot(string floor, float x, float y)
    {
        for (var seed = 1; seed <= 4; seed++)
        {
            var host = new HeadlessHost(seed: seed).Start(floor).Run(2);
            var doll = Alone();
            doll.MovementController.SetOnPosition(new(x, y));
            Camera.Main!.Node.X = x;
            SetOut(doll);
            var (place, since) = (default(Vector2), Time.Now);
            while (Time.Now < 100)
            {
                host.Run(0.1f);
                var isWalking = doll.SkinsController.Doll.Playing()?.Animation.StartsWith("walk") == true;
                if (!isWalking || Vector2.Distance(doll.Node.WorldPosition, place) > 0.2f) (place, since) = (doll.Node.WorldPosition, Time.Now);
                Assert.True(Time.Now - since < 2, $"with seed {seed}, at {place} since {since:0}");
            }
        }
    }

    [Theory]
    [InlineData(-0.9f, 16.8f, 0, true)] // behind the sofa, which hides only their legs
    [InlineData(-0.9f, 16.4f, 0, false)] // so close to it that it hides their hands
    [InlineData(-0.9f, 16.8f, 7, false)] // where the side of the view cuts a face, too
    [InlineData(11, 17, 11, false)] // on the way into the fashion show
    public void Who_meets_somebody_on_the_roof_talks_where_faces_and_hands_are_seen(float x, float y, float view, bool talks)
    {
        var host = new HeadlessHost().Start("ReceptionFloor_Roof").Run(2);
        var doll = Alone();
        var other = Dolls.Find(other => other != doll)!;
        other.MovementController.IsCanMove = true;
        other.EnableMainCollider(true);
        doll.MovementController.SetOnPosition(new(x, y));
        other.MovementController.SetOnPosition(new(x + 2.5f, y));
        if (view != 0) Camera.Main!.Node.X = view;
        doll.MovementController.Rotate(true);
        doll.StartCheckActivities(true);
        host.Run(1.2f);
        Assert.Equal((talks, talks), (doll.IsOnDialog, other.IsOnDialog));
    }

    /// <summary>The served doll, while the others stand far away.</summary>
    static PersonageController Alone()
    {
        var served = ScriptsController.Instance!.floorController.GetCurrentDoll()!;
        foreach (var doll in Dolls.Where(doll => doll != served))
        {
            doll.ActivateBlockingMode();
            doll.MovementController.SetOnPosition(new(60, 16));
        }
        served.KillAllMovements();
        return served;
    }

    /// <summary>Lets a doll stroll that no seat tempts.</summary>
    static void SetOut(PersonageController doll)
    {
        doll.OnStartGame();
        doll.StartCheckActivities(false);
    }
}
