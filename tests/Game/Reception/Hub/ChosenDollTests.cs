using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Tests.Game.Reception.Hub;

/// <summary>The doll that the child has chosen is in the picture, wears the ring, goes where the floor is tapped, and rides.</summary>
public class ChosenDollTests
{
    readonly HeadlessHost host = new();

    static ReceptionController Floor => ScriptsController.Instance!.floorController;
    static PersonageController Chosen => Floor.GetCurrentDoll()!;
    static PersonageController? Passenger => Floor.elevatorController!.Passenger;

    /// <summary>The dolls that wear the ring.</summary>
    static IEnumerable<PersonageController> Ringed => Floor.GetAllDolls()
        .Where(doll => doll.Shine.Node.AllBelow<Sprite>().Any(look => look is { Picture.Name: "signs/chosen", Tint.A: 1 }));

    /// <summary>Rides, and touches the arrows once more before the doors close.</summary>
    void Ride(string button, string floor)
    {
        if (!Floor.elevatorController!.FloorsButtonsPanel.IsShown) host.Tap("Elevator button").Run(0.6f);
        host.Tap(button).Run(0.3f).Tap("Next doll");
        Assert.Equal(Passenger, Chosen);
        host.RunUntil(() => host.Scene.Name == floor, 8).RunUntil(() => Passenger != null, 2);
    }

    void Choose(string arrow)
    {
        var before = Chosen;
        host.Tap(arrow).Run(1.5f);
        Assert.NotEqual(before, Chosen);
        Assert.Equal(Chosen.IsOnTaker ? [] : [Chosen], Ringed);
        Assert.Equal(Chosen.SkinsController, Floor.ActiveDollsInReception[host.Scene.Root.GetBelow<ChangeDoll>()!.Index]);
    }

    [Theory]
    [InlineData("Next doll", false)]
    [InlineData("Previous doll", true)]
    public void Who_is_chosen_by_the_arrows_follows_taps_and_rides_unless_somebody_else_stands_in_the_cabin(string arrow, bool isTaken)
    {
        host.Start("ReceptionFloor_1").Run(3);
        if (isTaken) Floor.elevatorController!.elevatorTaker.SetActivity(Chosen.ActivityComponent);
        host.Run(0.5f);
        Choose(arrow);
        Floor.elevatorController!.ShowUIPanel(false);
        var (chosen, goal) = (Chosen, new Vector2(Camera.Main!.Node.X - 2, 15.6f));
        host.Tap(Camera.Main.ToScreen(goal)).RunUntil(() => Vector2.Distance(chosen.Node.WorldPosition, goal) < 0.6f, 8);
        Assert.Equal(isTaken, Passenger != null);
        var rider = (Passenger ?? chosen).GetSkinIndex();
        Ride("Floor 2", "ReceptionFloor_2");
        Assert.Equal((rider, Chosen), (Passenger!.GetSkinIndex(), Passenger));
        host.RunUntil(() => Passenger == null, 3).Run(1.5f);
        Assert.Equal([Chosen], Ringed);
    }

    /// <summary>Lifts a doll before the elevator, and puts her down there or in the cabin.</summary>
    void Lift(PersonageController doll, bool intoCabin = false)
    {
        var elevator = Floor.elevatorController!.Node;
        foreach (var one in Floor.GetAllDolls().Where(one => one != Passenger))
        {
            one.KillAllMovements();
            one.Node.WorldPosition = elevator.WorldPosition + new Vector2(one == doll ? 3 : 15, -2.5f);
        }
        Camera.Main!.Node.X = elevator.WorldPosition.X;
        var body = Camera.Main.ToScreen(doll.Node.WorldPosition + new Vector2(0, 1.3f));
        host.Run(0.1f).Drag(body, intoCabin ? HeadlessHost.PlaceOf(host.Find("Cabin")) : body + new Vector2(40, 20)).Run(0.6f);
    }

    /// <summary>A child that wants to let two friends ride touches both.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_was_put_into_the_elevator_rides_whoever_is_touched_also_if_the_child_closes_the_panel(bool closes)
    {
        host.Start("ReceptionFloor_1").Run(1);
        var (inside, friend) = (Floor.GetAllDolls()[1], Floor.GetAllDolls()[0]);
        Lift(inside, intoCabin: true);
        if (closes) host.Tap("Elevator button").Run(0.6f);
        Lift(friend);
        foreach (var way in (int[])[5, 8])
        {
            var goal = Floor.elevatorController!.Node.WorldPosition + new Vector2(way, -3);
            host.Tap(Camera.Main!.ToScreen(goal)).RunUntil(() => Vector2.Distance(friend.Node.WorldPosition, goal) < 0.6f, 8);
            host.Tap("Elevator button").Run(0.6f); // taps mean her whether the panel is shown or not
        }
        Lift(friend, intoCabin: true);
        Assert.Equal((inside, closes ? friend : inside), (Passenger, Chosen));
        Assert.Equal(closes ? [friend] : [], Ringed);
        var (riding, staying) = (inside.GetSkinIndex(), friend.GetSkinIndex());
        Ride("Floor 2", "ReceptionFloor_2");
        Assert.Equal((riding, riding), (Passenger!.GetSkinIndex(), Chosen.GetSkinIndex()));
        host.Run(0.5f).Tap("Elevator button");
        Lift(Floor.GetAllDolls().First(doll => doll.GetSkinIndex() == staying)); // nobody has put the other one there
        Assert.Equal((riding, staying), (Passenger!.GetSkinIndex(), Chosen.GetSkinIndex()));
    }

    [Fact]
    public void Who_is_chosen_on_her_seat_while_another_arrives_stays_there_and_the_other_walks_on()
    {
        host.Start("ReceptionFloor_1").Run(1);
        Ride("Floor 4", "ReceptionFloor_4");
        var (rider, friend) = (Passenger!, Floor.GetAllDolls().First(doll => doll != Passenger));
        var seat = host.Scene.Root.AllBelow<ActivityTaker>().First(place => place.TakerType == TakerType.SOFT_CHAIR);
        seat.SetActivity(friend.ActivityComponent);
        host.Run(0.5f);
        while (Chosen != friend) Choose("Next doll");
        host.RunUntil(() => Passenger == null, 3).RunUntil(() => rider.MovementController.IsMoving, 12);
        Assert.Equal((friend, seat, false), (Chosen, friend.GetCurrentTaker(), friend.MovementController.IsMoving));
    }

    /// <summary>She was brought to another part of the floor long ago, and would go back there.</summary>
    [Fact]
    public void Who_is_chosen_by_the_arrows_stays_where_she_was_found()
    {
        host.Start("ReceptionFloor_4").Run(3);
        foreach (var doll in Floor.GetAllDolls())
        {
            doll.KillAllMovements();
            doll.Node.WorldPosition = new(-20, Floor.yPersMIN);
        }
        Choose("Next doll");
        for (var second = 0; second < 60; second++) Assert.True(host.Run(1) is { } && Chosen.IsVisible(), $"gone after {second} s");
    }
}
