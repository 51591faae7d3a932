namespace Tests.Framework;

public sealed class CanvasConstructorTests
{
    [Fact]
    public void A_switch_shows_its_state_before_anybody_touches_it()
    {
        var host = new HeadlessHost().Start("None");
        var heard = new List<string>();
        var row = CanvasConstructor.AddHorizontal(new CanvasConstructor("Panel").baseObject, 100, 50);
        var toggle = CanvasConstructor.AddToggle(row, "Sound", true, (_, on) => heard.Add("sound " + on));
        CanvasConstructor.AddButton(row, "Close", () => heard.Add("close"));
        host.Step();
        Assert.True(toggle.OnMark!.Active && !toggle.OffMark!.Active);
        Assert.Empty(heard);

        host.Tap(new Vector2(900, 653));
        host.Tap(new Vector2(300, 653));
        Assert.Equal(["close", "sound False"], heard);
        Assert.True(toggle.OffMark!.Active);
    }
}
