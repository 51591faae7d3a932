using Tests.Engine.Storage;
using static Ovra.Languages;

namespace Tests.Framework;

public sealed class LanguageTests : IDisposable
{
    readonly FreshData data = new();

    public void Dispose() => data.Dispose();

    [Fact]
    [ExpectError("not available for project German")]
    [ExpectError("no such key")]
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
    [ExpectError("can't be read")]
    public void A_table_from_the_net_is_fetched_once_unless_its_file_is_damaged()
    {
        var host = new HeadlessHost().Start("Yard");
        var asked = new List<string>();
        Download.Answer = (url, _) =>
        {
            asked.Add(url);
            return Task.FromResult(new HttpResponseMessage { Content = new StringContent("""{ "data": [{ "key": "a", "text": "A" }] }""") });
        };
        for (var i = 0; i < 3; i++)
        {
            LocalizationText? texts = null;
            var loader = new LoadableLangText(new PathInfo("https://texts.example/", ""), TextFormat.JsonSingleRoot,
                (table, _) => texts = table, Language.English).LoadAsync();
            host.RunUntil(() => loader.isDone, 1);
            Assert.Equal("A", texts!["a"]);
            if (i == 1) File.WriteAllText(Directory.GetFiles(Path.Join(data.Folder, "CachedText")).Single(), "{");
        }
        Download.Answer = null;
        Assert.Equal(["https://texts.example/english.json", "https://texts.example/english.json"], asked);
    }

    [Theory]
    [InlineData(TextFormat.JsonSingleRoot, """{ "data": [{ "key": "a", "text": "Hello, doll" }, { "key": "b", "text": "7" }, { "key": "a", "text": "late" }] }""")]
    [InlineData(TextFormat.XmlSingleRoot, """<LocalizationText><data><String key="a" text="Hello, doll" /><String key="b" text="7" /></data></LocalizationText>""")]
    [InlineData(TextFormat.Obsolete, "Keys,Russian,English\r\na,Привет,\"Hello\\, doll\"\n\nb,7, 007 ")]
    public void A_table_of_texts_may_be_written_in_three_ways(TextFormat format, string content)
    {
        var texts = LocalizationText.TryParse(content, format, "English")!;
        Assert.Equal(("Hello, doll", "7"), (texts["a"], texts["b"]));
        Assert.Equal(format == TextFormat.Obsolete, LocalizationText.TryParse(content, format, "German") == null);
    }

    [Fact]
    public void Each_table_has_the_same_keys_in_both_languages()
    {
        static string[] Keys(string language) =>
        [
            .. from file in Assets.List("texts", language + ".json")
               from entry in LocalizationText.TryParse(Assets.ReadText(file), TextFormat.JsonSingleRoot)!.data
               select $"{Path.GetDirectoryName(file)}: {entry.key}" into key
               orderby key
               select key,
        ];
        Assert.Equal(Keys("english"), Keys("russian"));
    }

    /// <summary>Two games that are written at the same time may choose the same key.</summary>
    [Fact]
    public void An_entry_that_stands_in_two_files_is_refused_with_both_places()
    {
        var table = new JoinedTable<int>(StringComparer.OrdinalIgnoreCase);
        table.Add("names.json", "pour", 1);
        table.Add("soda/names.json", "fizz", 2);
        var twice = Assert.Throws<InvalidDataException>(() => table.Add("coffee/names.json", "Pour", 3));
        Assert.Equal("coffee/names.json: \"Pour\" stands in names.json already.", twice.Message);
        Assert.Throws<InvalidDataException>(() => table.Add("soda/names.json", "fizz", 4));
    }
}
