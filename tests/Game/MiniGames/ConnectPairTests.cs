using Game.MiniGames.Arcade.ConnectPairs;
using Walks;

namespace Tests.Game.MiniGames;

public class ConnectPairTests
{
    readonly HeadlessHost host = new();
    readonly PairItemProducer producer;

    public ConnectPairTests()
    {
        Preferences.SetInt(Tutorial.SaveKey, 1);
        host.Start("ConnectPair");
        producer = host.Find("Toys").Get<PairItemProducer>()!;
        host.RunUntil(() => producer.PairItemsForBinding.Any(), 2);
    }

    PairItem[] Free => [.. producer.PairItemsForBinding];

    /// <summary>Removes all toys but one pair, which floats at this distance.</summary>
    PairItem[] Leave(float distance)
    {
        host.Run(0.6f);
        foreach (var item in Free.Skip(2)) item.Node.Active = false;
        var twins = Free;
        for (var i = 0; i < 2; i++)
            (twins[i].Node.Position, twins[i].Body.Velocity, twins[i].Body.GravityScale) = (new((i - 0.5f) * distance, 0), default, 0);
        return twins;
    }

    [Theory]
    [InlineData(2.9f, 0, true)]
    [InlineData(2.9f, 0.6f, true)]
    [InlineData(3.1f, 0, false)]
    [InlineData(3.1f, -0.6f, false)]
    public void Only_twins_that_are_close_enough_snap_together_wherever_the_finger_is_on_the_second(float distance, float beside, bool isJoined)
    {
        var twins = Leave(distance);
        host.Drag(HeadlessHost.PlaceOf(twins[0].Node), Camera.Main!.ToScreen(twins[1].Node.WorldPosition + new Vector2(beside, 0)), 0.2f);
        host.Run(0.4f);
        Assert.All(twins, twin => Assert.True(twin.Node.Active));
        host.Run(0.15f);
        Assert.All(twins, twin => Assert.Equal(!isJoined, twin.Node.Active));
    }

    [Fact]
    public void A_band_that_is_too_long_tears_and_then_a_hand_tilts_the_machine()
    {
        var twins = Leave(6);
        host.Press(HeadlessHost.PlaceOf(twins[0].Node)).Move(HeadlessHost.PlaceOf(twins[1].Node)).Run(0.1f);
        Assert.True(host.Find("Band").Require<Band>().IsTorn);
        host.Release(Pointer.Position);
        var dish = host.Find("Tilt").Require<TiltDish>();
        new Child(host, seed: 1) { FollowsOnlyHand = true }.PlayAlong(() => dish.Tilt.Length() > 0.5f);
        Assert.InRange(Time.Now, 0, 8);
    }

    [Fact]
    public void After_a_tap_a_hand_shows_how_to_pull()
    {
        var twins = Leave(2);
        host.Tap(HeadlessHost.PlaceOf(twins[0].Node)).Run(0.2f);
        new Child(host, seed: 1) { FollowsOnlyHand = true }.PlayAlong(() => !twins[0].Node.Active);
        Assert.InRange(Time.Now, 0, 7);
    }

    [Fact]
    public void The_dish_tilts_the_machine_but_toys_that_pop_up_float_for_a_second()
    {
        Assert.Equal(default, Physics.Gravity);
        host.Run(1.1f);
        Assert.Equal(-10, Physics.Gravity.Y, 1);
        var dish = HeadlessHost.PlaceOf(host.Find("Tilt"));
        host.Press(dish).Move(dish - new Vector2(300, 0)).Run(1);
        Assert.Equal(-50, Physics.Gravity.X, 1);
        Assert.Equal(0, Physics.Gravity.Y, 1);
        host.Release(Pointer.Position).Hold(Key.Right).Run(1);
        Assert.Equal(50, Physics.Gravity.X, 1);
    }

    [Fact]
    public void A_shown_pair_lights_up_for_a_moment_and_the_button_rests_afterwards()
    {
        Leave(2);
        var (button, line) = (host.Find("hint").Get<ButtonCooldown>()!, host.Scene.Root.Find("Band")!);
        host.Tap(HeadlessHost.PlaceOf(button.Node));
        host.Run(1.2f);
        Assert.True(line.Active);
        host.Run(0.9f);
        Assert.False(line.Active || button.IsReady);
        host.Run(4.4f);
        Assert.False(button.IsReady);
        host.Run(0.8f);
        Assert.True(button.IsReady);
    }

    [Fact]
    public void In_the_first_game_no_band_is_pulled_while_a_pair_is_shown()
    {
        Preferences.DeleteKey(Tutorial.SaveKey);
        host.Start("ConnectPair");
        host.Tap(HeadlessHost.PlaceOf(host.Find("hint")));
        host.Run(1);
        var binder = host.Scene.Root.Get<PairItemsBinder>()!;
        host.RunUntil(() => !host.Scene.Root.Get<BindHelperSystem>()!.IsHelping || binder.Enabled, 4);
        Assert.False(host.Scene.Root.Get<BindHelperSystem>()!.IsHelping);
    }

    [Fact]
    public void Toys_change_places_unless_only_one_pair_is_left()
    {
        var button = host.Find("shuffle").Get<ButtonCooldown>()!;
        Leave(2);
        host.Tap(HeadlessHost.PlaceOf(button.Node));
        Assert.True(button.IsReady);
        producer.SpawnPairs(2);
        host.Tap(HeadlessHost.PlaceOf(button.Node));
        Assert.False(button.IsReady);
        Assert.Throws<InvalidOperationException>(() => producer.SpawnPairs(producer.MaxNumberPairs));
    }
}
