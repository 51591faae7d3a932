namespace Tests.Common.Infrastructure;

public sealed class InputServiceTests
{
    [Fact]
    public void A_press_without_movement_is_a_tap_and_the_first_movement_starts_a_drag_once()
    {
        var host = new HeadlessHost().Start(SceneList.NameOf(typeof(InitScene)));
        var camera = host.Find("Camera").Require<Camera>();
        var runner = World.Persistent.Add<UpdateRunner>();
        var input = World.Persistent.Add(new MonoInputSystemInitializer(camera, runner)).GetInputSystem();
        var phases = new List<CustomTouchPhase>();
        input.OnDifferentTouchState += phases.Add;

        host.Tap(new Vector2(640, 360));
        Assert.Equal([CustomTouchPhase.clickStart, CustomTouchPhase.clickEnd], phases);
        Assert.Equal(Vector2.Zero, input.GetWorldTouchPosition());

        phases.Clear();
        host.Drag(new Vector2(640, 360), new Vector2(840, 360), 0.1f);
        Assert.Equal(CustomTouchPhase.clickStart, phases[0]);
        Assert.Equal(CustomTouchPhase.touchHold, phases[1]);
        Assert.Single(phases, CustomTouchPhase.holding);
        Assert.Equal(CustomTouchPhase.clickEnd, phases[^1]);

        phases.Clear();
        input.Enable(false);
        var before = input.TouchPosition;
        host.Tap(new Vector2(10, 10));
        Assert.Empty(phases);
        Assert.Equal(before, input.TouchPosition);
    }
}
