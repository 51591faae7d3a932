namespace Tests.Engine.Hosts;

public class ScreenPaceTests
{
    [Theory]
    [InlineData(60, 60, true, "a usual screen")]
    [InlineData(144, 144, true, "a quick screen")]
    [InlineData(0, 60, true, "a screen whose rate nobody knows")]
    [InlineData(144, 48, true, "a screen that follows a slow card")]
    [InlineData(60, 90, false, "the driver doesn't wait")]
    [InlineData(0, 90, false, "nor here")]
    [InlineData(144, 500, false, "nor here")]
    public void A_driver_is_trusted_until_pictures_come_faster_than_the_screen_shows_them(int screen, int rate, bool isKept, string why)
    {
        var pace = new ScreenPace();
        var (now, wasKept) = (0.0, true);
        for (var picture = 0; picture < 300; picture++)
        {
            // while a scene loads, the driver gets room for three pictures, which it then takes at once
            now += (picture % 100) switch { 59 => 0.5, > 59 and < 63 => 0, _ => 1.0 / rate };
            wasKept &= pace.IsKept(now, () => screen);
        }
        Assert.True(wasKept == isKept, why);
    }
}
