using SkiaSharp;

namespace Tests.Game;

public class WideScreenTests
{
    static readonly Color nothing = Color.Hex("#FF00FF");

    public static TheoryData<string> Names => [.. SceneList.Names.Where(name => Enum.TryParse<Scenes>(name, out var known)
        && known is not (Scenes.VideoPlayer or Scenes.DebugScene or Scenes.RateMeScene))];

    /// <summary>Every scene must have pictures up to both sides, also on the widest screens.</summary>
    [Theory, MemberData(nameof(Names))]
    public void No_scene_ends_within_the_window(string name)
    {
        var host = new HeadlessHost(1280, 360).Start(name).Run(1.5f);
        foreach (var camera in Camera.Live.Where(camera => camera.Background != null)) camera.Background = nothing;
        using var picture = host.Picture();
        using var pixels = SKBitmap.FromImage(picture);
        var empty = 0;
        foreach (var x in (int[])[2, 60, 120, pixels.Width - 120, pixels.Width - 60, pixels.Width - 3])
            for (var y = 0; y < pixels.Height; y++)
                if (pixels.GetPixel(x, y) is { Red: 255, Green: 0, Blue: 255 }) empty++;
        Assert.Equal(0, empty);
    }
}
