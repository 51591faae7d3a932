using Tests.Engine.Storage;
using static Ovra.Languages;

namespace Tests.Framework;

public sealed class LanguageTests : IDisposable
{
    readonly FreshData data = new();

    public void Dispose() => data.Dispose();

    [Fact]
    public void Another_language_changes_the_texts_at_once_and_holds_after_a_restart()
    {
        var host = new HeadlessHost().Start("Yard");
        var label = host.Scene.Root.AddCanvas().Node.AddLabel("authored");
        label.Node.Add(new LanguageTextKey { text_key = "play_btn" });
        Assert.Equal("Play", label.Text);
        Languages.SetLanguage(Language.Russian);
        Assert.Equal("Играть", label.Text);
        Languages.SetLanguage(Language.German);
        Assert.Equal(Language.Russian, Languages.GetLanguage());

        new HeadlessHost().Start("Yard");
        Assert.Equal("Играть", LocalizationManager.GetString("play_btn"));
        Assert.Equal("####", LocalizationManager.GetString("no such key"));
        Assert.Equal(Language.English, Languages.GetNextLanguage());
    }

    [Fact]
    public void Both_tables_have_the_same_keys()
    {
        string[] Keys(string file) => [.. LocalizationText.TryParse(Assets.ReadText(file), TextFormat.JsonSingleRoot)!.data.Select(entry => entry.key).Order()];
        Assert.Equal(Keys("texts/english.json"), Keys("texts/russian.json"));
    }
}
