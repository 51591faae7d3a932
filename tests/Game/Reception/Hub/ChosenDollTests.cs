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

    /// <summary>Rides, and touches the arrows once more when the doors are closed.</summary>
    void Ride(string button, string floor)
    {
        host.Tap("Elevator button").Run(0.6f).Tap(button).Run(1).Tap("Next doll");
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
    [InlineData("Next doll")]
    [InlineData("Previous doll")]
    public void Who_is_chosen_by_the_arrows_follows_taps_and_rides_even_if_somebody_else_waits_in_the_cabin(string arrow)
    {
        host.Start("ReceptionFloor_1").Run(3);
        Floor.elevatorController!.elevatorTaker.SetActivity(Chosen.ActivityComponent);
        host.Run(0.5f);
        Choose(arrow);
        Floor.elevatorController.ShowUIPanel(false);
        var (chosen, goal) = (Chosen, new Vector2(Camera.Main!.Node.X - 2, 15.6f));
        host.Tap(Camera.Main.ToScreen(goal)).RunUntil(() => Vector2.Distance(chosen.Node.WorldPosition, goal) < 0.6f, 8);
        Ride("Floor 2", "ReceptionFloor_2");
        Assert.Equal((chosen.GetSkinIndex(), Chosen), (Passenger!.GetSkinIndex(), Passenger));
        host.RunUntil(() => Passenger == null, 3).Run(1.5f);
        Assert.Equal([Chosen], Ringed);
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
