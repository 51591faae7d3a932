namespace Tests.Engine.Storage;

public sealed class PreferencesTests : IDisposable
{
    readonly FreshData data = new();

    public void Dispose() => data.Dispose();

    [Fact]
    public void Values_come_back_after_a_restart()
    {
        Preferences.SetInt("level", int.MinValue);
        Preferences.SetFloat("volume", 0.1f);
        Preferences.SetFloat("odd", float.NaN);
        Preferences.SetString("name", "Аня \"1\"");
        Preferences.SetBool("music", true);
        Preferences.SetInt("gone", 1);
        Preferences.DeleteKey("gone");
        Assert.True(Preferences.Save());
        Preferences.SetInt("level", 5);
        Preferences.Reset();

        Assert.Equal(int.MinValue, Preferences.GetInt("level"));
        Assert.Equal(0.1f, Preferences.GetFloat("volume"));
        Assert.Equal("Аня \"1\"", Preferences.GetString("name"));
        Assert.True(Preferences.GetBool("music"));
        Assert.False(Preferences.HasKey("gone"));
        Assert.Equal(7, Preferences.GetInt("name", 7));
        Preferences.DeleteAll();
        Assert.False(Preferences.HasKey("level"));
    }

    [Fact]
    [ExpectError("preferences.json")]
    public void Damage_costs_at_most_the_last_change()
    {
        var file = Path.Join(data.Folder, "preferences.json");
        for (var i = 1; i <= 2; i++)
        {
            Preferences.SetInt("level", i);
            Preferences.Save();
        }
        File.WriteAllText(file, "{ \"level\": ");
        Preferences.Reset();
        Assert.Equal(1, Preferences.GetInt("level"));

        File.WriteAllText(file, "null");
        File.WriteAllText(file + ".backup", "");
        Preferences.Reset();
        Assert.Equal(0, Preferences.GetInt("level"));
        Preferences.SetInt("level", 3);
        Assert.True(Preferences.Save());
        Preferences.Reset();
        Assert.Equal(3, Preferences.GetInt("level"));
    }

    [Fact]
    [ExpectError("No space left")]
    public void What_a_full_disk_refuses_is_saved_later()
    {
        FreshData.FillDiskOnce();
        Preferences.SetInt("level", 4);
        Assert.False(Preferences.Save());
        Assert.True(Preferences.Save());
        Preferences.Reset();
        Assert.Equal(4, Preferences.GetInt("level"));
    }

    [Fact]
    public void Diamonds_are_written_also_while_more_of_them_come()
    {
        var diamonds = 0;
        Assert.True(SpinWait.SpinUntil(() =>
        {
            Preferences.SetInt("diamonds", ++diamonds);
            return File.Exists(Path.Join(data.Folder, "preferences.json"));
        }, 60_000));
    }
}
