namespace Tests.Engine.Hosts;

public class PicturePlaceTests
{
    [Theory]
    [InlineData(960, 1010, 960, 720, "half of a screen")]
    [InlineData(720, 1280, 720, 540, "a tablet that stands upright")]
    [InlineData(1280, 1024, 1280, 960, "an old screen")]
    [InlineData(1920, 540, 1296, 540, "the lower half of a screen")]
    [InlineData(5120, 1440, 3456, 1440, "a screen as wide as two")]
    [InlineData(1023, 769, 1023, 769, "hardly narrower than 4:3")]
    [InlineData(2560, 1080, 2560, 1080, "called 21:9")]
    [InlineData(3840, 1600, 3840, 1600, "called 21:9, too")]
    public void The_picture_keeps_its_shape_in_the_middle_of_any_window_and_is_touched_there(int width, int height, int wide, int high,
        string why)
    {
        var place = PicturePlace.In(width, height);
        Assert.True((place.Width, place.Height) == (wide, high), $"{why}: {place}");
        Assert.InRange(width - place.Right - place.Left, 0, 1);
        Assert.InRange(height - place.Bottom - place.Top, 0, 1);
        Assert.Equal(new(0.25f, 0.1f), Touched(place.Left + 0.25f * wide, place.Bottom - 0.1f * high));
        Assert.Equal(new(1, 1), Touched(place.Right, place.Top));

        Vector2 Touched(float x, float y) =>
            Vector2.Round(PicturePlace.FromWindow(new(x / width, y / height), width, height) * 1000) / 1000;
    }
}
