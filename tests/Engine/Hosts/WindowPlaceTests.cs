using SDL;

namespace Tests.Engine.Hosts;

public class WindowPlaceTests
{
    [Theory]
    [InlineData(1366, 720, 1, 0, 0, 1198, 674, "a new player on a small laptop with a taskbar")]
    [InlineData(3840, 2112, 2, 0, 0, 3591, 2020, "a fine screen has a larger frame")]
    [InlineData(1080, 1880, 1, 0, 0, 1064, 598, "a screen that stands upright")]
    [InlineData(1920, 1032, 1, 900, 700, 900, 700, "as the last start ended")]
    [InlineData(1366, 720, 1, 1800, 900, 1348, 674, "the large screen is gone")]
    [InlineData(1366, 720, 1, 7, 2_000_000_000, 1198, 674, "damaged")]
    [InlineData(1366, 720, 1, 100_000, 500, 1198, 674, "damaged, or far too wide")]
    [InlineData(1366, 720, 1, -1280, -720, 1198, 674, "damaged")]
    public void The_window_fits_the_screen_with_its_frame(int free, int high, float scale, int lastWidth, int lastHeight, int width, int height,
        string why)
    {
        var screen = new SDL_Rect { x = -200, y = 48, w = free, h = high };
        var place = WindowPlace.Find(screen, scale, lastWidth, lastHeight);

        Assert.True((place.Width, place.Height) == (width, height), $"{why}: {place}");
        Assert.InRange(place.X, screen.x + 8 * scale, screen.x + free - width - 8 * scale);
        Assert.InRange(place.Y, screen.y + 31 * scale, screen.y + high - height - 8 * scale);
    }
}
