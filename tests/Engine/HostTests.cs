namespace Tests.Engine;

public class HostTests
{
    [Fact]
    public void A_test_decides_about_keys_wheel_window_and_day()
    {
        var host = Stage.Start(day: new(2027, 10, 31));
        Assert.Equal(new(2027, 10, 31), WallClock.Now.Date);
        host.Run(60);
        Assert.InRange(WallClock.Now.TimeOfDay.TotalSeconds, 59, 62);
        host.Hold(Key.Left);
        Assert.Equal(-1, Keys.Tilt.X);
        host.LetGo(Key.Left);
        Assert.Equal(0, Keys.Tilt.X);
        var turned = 0f;
        host.Scene.Root.Add(new Watcher(() => turned += Pointer.Wheel));
        host.Wheel(new(100, 100), -3);
        Assert.Equal(-3, turned);
        var pauses = new List<bool>();
        World.Paused += pauses.Add;
        host.Minimise().Minimise(false).Resize(1000, 700);
        Assert.Equal([true, false], pauses);
        Assert.Equal(new(1000, 700), Screen.Size);
    }

    sealed class Watcher(Action look) : Component
    {
        protected internal override void OnUpdate() => look();
    }
}
