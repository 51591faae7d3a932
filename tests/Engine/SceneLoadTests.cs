namespace Tests.Engine;

public class SceneLoadTests
{
    sealed class Broken : Scene
    {
        protected override void Build() => throw new InvalidDataException("expected");
    }

    [Fact]
    [ExpectError("expected")]
    public void A_scene_that_fails_or_waits_never_blocks_the_next()
    {
        var host = Stage.Start();
        SceneList.Add("Next", typeof(Stage));
        SceneList.Add("Broken", typeof(Broken));
        var first = World.Scene;

        var broken = World.Load("Broken");
        host.Run(0.1f);
        Assert.True(broken.IsOver);
        Assert.IsType<InvalidDataException>(broken.Error);
        Assert.Same(first, World.Scene);
        Assert.Throws<ArgumentException>(() => World.Load("Nowhere"));

        var held = World.Load("Next");
        held.MayActivate = false;
        host.Run(1);
        Assert.Equal((1f, false, first), (held.Progress, held.IsOver, World.Scene));
        var wanted = World.Load("Next");
        World.SceneChanged += _ => throw new InvalidOperationException("expected");
        host.Run(0.1f);
        Assert.Equal((true, true, wanted.Scene), (held.IsOver, wanted.IsOver, World.Scene));
    }
}
