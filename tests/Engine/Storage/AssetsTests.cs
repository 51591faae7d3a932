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

    /// <summary>Sounds are read by workers while content packs come and go.</summary>
    [Fact]
    public void Packs_come_and_go_while_workers_look_for_files()
    {
        string[] packs = [.. Enumerable.Range(0, 50).Select(i => Path.Join(Path.GetTempPath(), $"no-pack-{i}"))];
        var reading = Task.Run(() =>
        {
            for (var i = 0; i < 2000; i++) Assets.Find("data/nowhere.json");
        });
        while (!reading.IsCompleted)
        {
            Array.ForEach(packs, Assets.Mount);
            Array.ForEach(packs, Assets.Unmount);
        }
        Assert.Null(reading.Exception);
    }
}
