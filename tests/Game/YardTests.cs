using Yard;

namespace Tests.Game;

public class YardTests
{
    /// <summary>The yard has a bit of everything, so it shows any randomness that the seed doesn't decide.</summary>
    [Fact]
    public void Two_runs_with_the_same_seed_give_the_same_picture()
    {
        byte[] first = Play(7), second = Play(7), other = Play(8);
        Assert.Equal(first, second);
        Assert.NotEqual(first, other);
    }

    static byte[] Play(int seed)
    {
        var host = new HeadlessHost(640, 360, seed).Start("Yard").Run(1);
        host.Tap(new Vector2(300, 200)).Drag(new Vector2(540, 130), new(600, 100)).Run(0.5f);
        using var image = host.Picture();
        using var pixels = image.PeekPixels();
        return pixels.GetPixelSpan().ToArray();
    }

    [Theory, InlineData(2400, 2), InlineData(1920, 1)]
    public void Things_grow_on_a_very_wide_screen(int width, float size)
    {
        var scaled = new HeadlessHost(width, 1080).Start("ScreenshotYard").Find("Scaled");
        Assert.Equal(new Vector2(size), scaled.Scale);
    }

    [Theory]
    [InlineData("front_hair/front_hair_3", "front_hair_3_7.png")]
    [InlineData("hair/..\\..\\start:up", "startup_7.png")]
    [InlineData("none", "_7.png")]
    public void A_photograph_stays_in_its_folder_whatever_the_thing_is_called(string skin, string file) =>
        Assert.Equal(file, ScreenshotController.FileName(skin, 7));
}
