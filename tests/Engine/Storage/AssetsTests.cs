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
}
