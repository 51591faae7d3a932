using Tests.Engine;

namespace Tests.Common.Kit;

/// <summary>Tests of a zone in the middle, through which a basket with a ball in it is pushed.</summary>
public class ZoneTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Trigger zone;
    readonly Node basket;
    readonly List<string> told = [];

    sealed class Ball : Component;

    sealed class Basket : Component;

    public ZoneTests()
    {
        var place = host.Scene.Root.Add("Zone");
        place.Add(new BoxCollider(1, 1) { IsTrigger = true });
        zone = place.Add(new Trigger(place.Add(new TriggerEventsHandler { RaiseOnStayEvent = true })));
        basket = host.Scene.Root.Add("Basket", new(-3, 0));
        basket.Add(new Body { Kind = BodyKind.Kinematic });
        basket.Add("Side").Add(new BoxCollider(0.5f, 0.5f));
        basket.Add<Ball>();
        basket.Add<Basket>();
        host.Step();
    }

    void Push(float x)
    {
        basket.Require<Body>().MoveTo(new(x, 0));
        host.Run(0.3f);
    }

    /// <summary>One of the listeners removes itself while it is called.</summary>
    [Fact]
    public void A_zone_tells_each_listener_of_its_own_kind_of_things()
    {
        zone.AddListenerToEnter<Basket>(Once);
        zone.AddListenerToEnter<Ball>((_, ball) => told.Add($"ball in {ball.Node.Name}"));
        zone.AddListenerToEnter<Camera>((_, _) => told.Add("camera"));
        zone.AddListenerToExit<Ball>((_, _) => told.Add("ball gone"));
        var stays = 0;
        zone.AddListenerToStay<Ball>((_, _) => stays++);
        Push(0);
        Assert.InRange(stays, 5, 20);
        Push(3);
        Push(0);
        zone.Enabled = false;
        Push(-3);
        Assert.Equal(["basket", "ball in Basket", "ball gone", "ball in Basket"], told);

        void Once(Trigger place, Basket _)
        {
            told.Add("basket");
            place.RemoveListenerFromEnter<Basket>(Once);
        }
    }

    [Fact]
    public void What_lies_somewhere_is_found_by_its_kind_unless_its_layer_is_left_out()
    {
        var service = new RaycastService();
        Assert.True(service.TryToOverlapPoint<Basket>(new(-3, 0), out var found));
        Assert.Same(basket, found.Node);
        Assert.False(service.TryToOverlapPoint<Camera>(new(-3, 0), out _));
        service.SetFilter(layers: 1 << 7);
        Assert.False(service.TryToOverlapCircle<Basket>(new(-3, 0), 1, out _));
        service.ResetToDefaults();
        Assert.True(service.TryToOverlapCircle<Basket>(new(-2.5f, 0), 0.4f, out _));
    }
}
