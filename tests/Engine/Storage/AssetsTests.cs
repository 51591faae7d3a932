namespace Tests.Engine.Storage;

public class AssetsTests
{
    [Fact]
    public void Finds_art_icons_and_fonts()
    {
        Assert.StartsWith("<svg", Assets.ReadText("icons/lemon.svg"));
        Assert.NotNull(Assets.Find("fonts/Nunito_900Black.ttf"));
        Assert.Contains("art/ui/hand/hand.svg", Assets.List("art/ui", "*.svg"));
        Assert.Null(Assets.Find("art/nothing.svg"));
        Assert.Contains("art/nothing.svg", Assert.Throws<FileNotFoundException>(() => Assets.Open("art/nothing.svg")).Message);
    }

    [Theory]
    [InlineData("art/broken/picture.svg", "<svg width=\"9\" height=\"9\"><path", false)]
    [InlineData("art/broken/picture.svg", "", false)]
    [InlineData("art/broken/pieces.json", "{ \"picture.svg\": ", false)]
    [InlineData("sounds/broken/names.json", "{ \"", false)]
    [InlineData("sounds/broken/names.json", "{ \"odd\": [], \"fine\": \"camera\" }", true)]
    [ExpectError("broken")]
    public void A_damaged_or_missing_file_costs_only_itself(string file, string content, bool hasSound)
    {
        using var data = new FreshData();
        var path = Path.Join(data.Folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, content);
        Assets.Mount(data.Folder);
        try
        {
            var picture = Picture.Load("broken/picture");
            Assert.Equal((0, true), (picture.Pixels(1).PeekPixels().GetPixelColor(0, 0).Alpha, picture.IsBroken));
            var names = SoundName.ReadAll();
            Assert.Equal((true, hasSound), (names.TryGetValue("sfx_camera", out _), names.TryGetValue("fine", out _)));
        }
        finally
        {
            Assets.Unmount(data.Folder);
        }
    }

    /// <summary>Worker threads read sounds while content packs are mounted and removed.</summary>
    [Fact]
    public void Packs_come_and_go_while_workers_look_for_files()
    {
        string[] packs = [.. Enumerable.Range(0, 50).Select(i => Path.Join(Path.GetTempPath(), $"no-pack-{i}"))];
        var reading = Task.Run(() =>
        {
            for (var i = 0; i < 2000; i++) Assets.Find("data/nowhere.json");
        }, TestContext.Current.CancellationToken);
        while (!reading.IsCompleted)
        {
            Array.ForEach(packs, Assets.Mount);
            Array.ForEach(packs, Assets.Unmount);
        }
        Assert.Null(reading.Exception);
    }
}
