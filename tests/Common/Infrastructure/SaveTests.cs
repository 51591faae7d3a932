using System.Text.Json;
using Tests.Engine.Storage;

namespace Tests.Common.Infrastructure;

public sealed class SaveTests : IDisposable
{
    readonly FreshData data = new();

    public SaveTests() => Restart();

    public void Dispose() => data.Dispose();

    string File => Path.Join(data.Folder, "Save.json");

    static HeadlessHost Restart()
    {
        Preferences.Save();
        Preferences.Reset();
        return new();
    }

    sealed record Doll(int Index) : ISavedDoll
    {
        public int GetSkinIndex() => Index;
    }

    [Fact]
    public void Only_the_first_launch_gives_diamonds()
    {
        var diamonds = () => ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        Restart().Start("None");
        Assert.Equal(100, diamonds());
        Restart().Start("None");
        Assert.Equal(100, diamonds());
    }

    [Fact]
    public void The_file_appears_with_the_first_change()
    {
        Assert.Equal([0, 8, 9, 10, 11, 12, 13], SaveManager.GetActiveCabinets());
        SaveManager.SetActiveCabinet((int)CabinetType.POOL);
        Assert.False(System.IO.File.Exists(File));
        SaveManager.SetActiveCabinet((int)CabinetType.RECEPTION_FLOOR_II);
        SafeFile.Finish();
        using var saved = JsonDocument.Parse(System.IO.File.ReadAllText(File));
        Assert.Equal(8, saved.RootElement.GetProperty("activeCabinets").GetArrayLength());
    }

    [Theory]
    [InlineData("{ \"activeCabinets\": [ 1, 2", true)]
    [InlineData("", true)]
    [InlineData("{}", true)]
    [InlineData("null", false)]
    [InlineData("[]", false)]
    [ExpectError("Save.json")]
    public void A_damaged_file_still_leads_to_a_playable_start(string damage, bool hasBackup)
    {
        SaveManager.SetActiveCabinet(14);
        SafeFile.Finish();
        SaveManager.SetActiveCabinet(15);
        SafeFile.Finish();
        System.IO.File.WriteAllText(File, damage);
        if (!hasBackup) System.IO.File.Delete(File + ".backup");
        Restart();
        Assert.Equal(hasBackup, SaveManager.ActiveCabinet(14));
        Assert.True(SaveManager.ActiveCabinet((int)CabinetType.POOL));
        SaveManager.SetActiveCabinet(16);
        Restart();
        Assert.True(SaveManager.ActiveCabinet(16));
    }

    [Fact]
    public void What_other_versions_wrote_is_understood_and_kept()
    {
        System.IO.File.WriteAllText(File, """
            { "allUserSkins": [ { "ID": 3, "SiblingIndex": 2, "Skins": ["body/brown"] } ], "characters": null, "pets": [7] }
            """);
        Restart();
        Assert.Equal(Save.FirstCabinets, SaveManager.GetActiveCabinets());
        SaveManager.SetPriority(new Doll(3), 5);
        SaveManager.SetLifeTime(new Doll(3), 1.25f);
        Restart();
        Assert.Equal("body/brown", SaveManager.GetSkinVariant(3).Skins[0]);
        Assert.Equal((5, 1.25f, -1), (SaveManager.GetPriority(3), SaveManager.GetLifeTime(3), SaveManager.GetPriority(4)));
        Assert.Contains("pets", System.IO.File.ReadAllText(File));
    }

    [Theory]
    [InlineData("\"allUserSkins\"", "\"allUserSkin\"")]
    [InlineData("\"allUserSkins\"", "\"allUserSkins\": null, \"others\"")]
    [InlineData("\"activeCabinets\"", "\"activeCabinets\": { \"0\": 14 }, \"others\"")]
    [InlineData("\"ID\": 14", "\"ID\": \"1x\"")]
    [ExpectError("A part is missing")]
    public void A_save_of_another_shape_gives_way_to_its_backup_or_is_kept(string sound, string damaged)
    {
        foreach (var room in (int[])[14, 15])
        {
            SaveManager.SetSkinVariant(new(room, ["body/dark"]));
            SaveManager.SetActiveCabinet(room);
            SafeFile.Finish();
        }
        void Damage(string file) => System.IO.File.WriteAllText(file, System.IO.File.ReadAllText(file).Replace(sound, damaged));
        Damage(File);
        Restart();
        Assert.True(SaveManager.SaveHaveDollbyIndex(14) && SaveManager.ActiveCabinet(14));

        SaveManager.SetDollTypeBuy(14, DollTypeBuy.Rare);
        SafeFile.Finish();
        string[] both = [File, File + ".backup"];
        foreach (var file in both) Damage(file);
        for (var start = 1; start <= 2; start++)
        {
            Restart();
            Assert.Equal((DollTypeBuy.Rare, true), (SaveManager.GetDollTypeBuy(14), SaveManager.ActiveCabinet((int)CabinetType.RECEPTION_FLOOR_I)));
            SafeFile.Finish();
        }
        foreach (var file in both) Assert.Contains(damaged, System.IO.File.ReadAllText(file + ".kept"));
        Assert.Equal(both.Length, Directory.GetFiles(data.Folder, "*.kept*").Length);
    }

    /// <summary>
    /// A manual change, a crash or another version may have left odd entries in the file. Each may cost only its own value, and nothing of
    /// doll 3.
    /// </summary>
    [Theory]
    [InlineData("null")]
    [InlineData("7, \"doll\", [], {}")]
    [InlineData("{ \"ID\": null, \"Skins\": [] }")]
    [InlineData("{ \"ID\": 4, \"SiblingIndex\": 1099511627776, \"Skins\": [null, \"outfit/none\"] }", 4)]
    [InlineData("{ \"ID\": \"4\", \"SiblingIndex\": 1.5 }", 4)]
    [InlineData("{ \"ID\": 3, \"Skins\": [\"body/dark\"] }")]
    public void Odd_entries_cost_only_themselves(string odd, params int[] others)
    {
        var entry = odd.Replace("ID", "index").Replace("SiblingIndex", "priority").Replace("Skins", "dollTypeBuy");
        System.IO.File.WriteAllText(File, $$"""
            {
              "activeCabinets": [13, {{(odd[0] == '{' ? "1.5" : odd)}}],
              "allUserSkins": [{ "ID": 3, "SiblingIndex": 2, "Skins": ["body/brown", null], "Name": "Ann" }, {{odd}}],
              "characters": [{ "index": 3, "priority": "5", "lifeTime": 1e300, "mood": 3 }, {{entry}}],
              "dollTypeBuySettings": [{{entry}}, { "index": 3, "dollTypeBuy": "Legendary" }, { "index": 5, "dollTypeBuy": 3 }],
              "customizationSettings": [{{entry}}, { "index": 2, "customizationType": "Chair_0" }]
            }
            """, new System.Text.UTF8Encoding(encoderShouldEmitUTF8Identifier: true));
        for (var run = 1; run <= 2; run++)
        {
            Restart();
            Assert.Equal([3, .. others], SaveManager.GetAllUserSkinsIndexes());
            Assert.Equal(["body/brown", "null"], SaveManager.GetSkinVariant(3).Skins);
            Assert.Equal(SkinVariant.Default[LookEntry.Hair], SaveManager.GetSkinVariant(3)[LookEntry.Hair]);
            Assert.Equal((5, 0f, DollTypeBuy.Common, DollTypeBuy.Rare),
                (SaveManager.GetPriority(3), SaveManager.GetLifeTime(3), SaveManager.GetDollTypeBuy(3), SaveManager.GetDollTypeBuy(5)));
            Assert.Equal((true, 2), (SaveManager.ActiveCabinet(13), SaveManager.GetCustomizationSettings(Item.Chair_0, 0)));
            SaveManager.SetSkinVariant(new(3, ["body/brown", "null"]));
            SafeFile.Finish();
        }
        var saved = System.IO.File.ReadAllText(File);
        Assert.True(saved.Contains("Ann") && saved.Contains("mood"));
        Assert.Empty(Directory.GetFiles(data.Folder, "*.damaged*"));
    }

    [Theory]
    [InlineData("-500", 0)]
    [InlineData("2147483647", Resource.MostCount)]
    [InlineData("1e999", Resource.MostCount)]
    [InlineData("\"777\"", 777)]
    [InlineData("77.5", 77)]
    [InlineData("null", 60)]
    [InlineData("[\"many\"]", 60)]
    public void A_damaged_count_of_diamonds_is_the_nearest_that_makes_sense(string stored, int expected)
    {
        System.IO.File.WriteAllText(Path.Join(data.Folder, "preferences.json"), $$"""{ "ResourceCount-Diamonds": {{stored}}, "ResourcePrevCount-Diamonds": 60, "pets": { "cat": 1 } }""");
        Preferences.Reset();
        var diamonds = new Resource(0, ResourceType.Diamonds);
        Assert.Equal(expected, diamonds.Count);
        diamonds.Count += 20;
        Assert.Equal(Math.Min(expected + 20, Resource.MostCount), diamonds.Count);
        Preferences.Save();
        Assert.Contains("\"cat\": 1", System.IO.File.ReadAllText(Path.Join(data.Folder, "preferences.json")));
    }

    [Fact]
    [ExpectError("A part is missing")]
    public void Diamonds_that_are_no_number_are_those_of_the_version_before()
    {
        var file = Path.Join(data.Folder, "preferences.json");
        var diamonds = new Resource(0, ResourceType.Diamonds);
        foreach (var count in (int[])[60, 80])
        {
            diamonds.Count = count;
            Preferences.Save();
        }
        System.IO.File.WriteAllText(file, System.IO.File.ReadAllText(file).Replace(": 80", ": \"many\""));
        Preferences.Reset();
        Assert.Equal(60, new Resource(0, ResourceType.Diamonds).Count);
    }

    [Fact]
    [ExpectError("No space left")]
    public void A_doll_that_was_bought_with_a_full_disk_is_there_at_the_next_start()
    {
        FreshData.FillDiskOnce();
        using var refused = new ManualResetEventSlim();
        void Hear(LogKind kind, string text, string source) => refused.Set();
        Log.Written += Hear;
        SaveManager.SetSkinVariant(new(30, ["body/dark"]));
        Assert.True(refused.Wait(5000, TestContext.Current.CancellationToken));
        Log.Written -= Hear;
        World.RaiseQuitting();
        Restart();
        Assert.True(SaveManager.SaveHaveDollbyIndex(30));
        Assert.Contains("body/dark", System.IO.File.ReadAllText(File));
    }

    [Fact]
    public void Every_new_doll_gets_a_number_of_its_own()
    {
        for (var i = 0; i < 40; i++) SaveManager.SetSkinVariant(new(SaveManager.GetFreeId(), ["body/white"]) { SiblingIndex = i });
        Assert.Equal(Enumerable.Range(0, 40), SaveManager.GetAllUserSkinsIndexes());
        SaveManager.SetSkinVariant(new(3, ["body/brown"]) { SiblingIndex = 9 });
        Assert.Equal((3, "body/brown"), (SaveManager.GetSkinsList()[3].SiblingIndex, SaveManager.GetSkinsList()[3].Skins[0]));
        SaveManager.DeleteSkinVariant(5);
        Assert.Equal(5, SaveManager.GetFreeId());
        Assert.Equal("outfit/outfit_4", SaveManager.GetSkinVariant(5).Skins[1]);
    }

    [Fact]
    public void Starting_over_keeps_decorations_and_bought_dolls()
    {
        SaveManager.SetCustomizationSettings(Item.GymRoom_Сarpet, 2);
        SaveManager.SetDollTypeBuy(4, DollTypeBuy.Rare);
        SaveManager.AddSkinsForReception([7]);
        SaveManager.AddSkinsForReception([4, 4, 7]);
        Assert.Equal([7, 4], SaveManager.GetSkinsForReception());
        SaveManager.ResetSaves();
        SaveManager.SetActiveCabinet(1);
        Restart();
        Assert.Empty(SaveManager.GetSkinsForReception());
        Assert.Equal((2, 0), (SaveManager.GetCustomizationSettings(Item.GymRoom_Сarpet, 0),
            SaveManager.GetCustomizationSettings(Item.Chair_0, 0)));
        Assert.Equal((DollTypeBuy.Rare, DollTypeBuy.Common), (SaveManager.GetDollTypeBuy(4), SaveManager.GetDollTypeBuy(5)));
    }

    [Fact]
    [ExpectError("This is no album")]
    public void An_album_comes_back_and_a_damaged_one_is_never_written_over()
    {
        var album = Path.Join(data.Folder, "Dresses.dat");
        Assert.Equal(FileState.Missing, IOHelper.ReadAlbum(album).State);
        IOHelper.WriteAlbum([[1, 2, 3], []], album);
        Assert.Equal([[1, 2, 3], []], IOHelper.ReadAlbum(album).Value);

        System.IO.File.WriteAllBytes(album, IOHelper.CompressDeflate([255, 255, 255, 127]));
        Assert.Equal(FileState.Unreadable, IOHelper.ReadAlbum(album).State);
        IOHelper.WriteAlbum([[4]], album);
        Assert.Equal([[4]], IOHelper.ReadAlbum(album).Value);
        Assert.True(System.IO.File.Exists(album + ".damaged"));
    }

    [Fact]
    public void Hidden_bytes_come_back_and_a_failed_write_is_no_accident()
    {
        byte[] plain = [0, 1, 255];
        var hidden = IOHelper.EncryptDecrypt(plain, 0x5A);
        Assert.NotEqual(plain, hidden);
        Assert.Equal(plain, IOHelper.EncryptDecrypt(hidden, 0x5A));
        Assert.True(IOHelper.TryWriteBinary(plain, Path.Join(data.Folder, "note")));
        Assert.False(IOHelper.TryWriteBinary(plain, Path.Join(data.Folder, "note", "below a file")));
    }

    [Fact]
    public void An_object_of_any_kind_comes_back_from_a_file_and_out_of_a_packed_block()
    {
        var (file, doll) = (Path.Join(data.Folder, "doll"), new SkinVariant(3, ["body/brown"]));
        IOHelper.WriteBinary(doll, file);
        Assert.True(IOHelper.TryReadBinary(file, out SkinVariant? read)
            && IOHelper.TryFromBinary(IOHelper.ToBinary(7), out int seven) && seven == 7);
        Assert.Equal((3, "body/brown"), (read!.ID, IOHelper.DecompressDeflate<SkinVariant>(IOHelper.CompressDeflate(doll)).Skins[0]));
        Assert.False(IOHelper.TryReadBinary<int>(file, out _) || IOHelper.TryReadBinary(file + "s", out read));
        Assert.False(IOHelper.TryWriteBinary<SkinVariant?>(null, file));
    }
}
