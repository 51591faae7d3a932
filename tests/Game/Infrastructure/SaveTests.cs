using System.Text.Json;
using Tests.Engine.Storage;

namespace Tests.Game.Infrastructure;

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
    [InlineData("null", false)]
    [InlineData("[]", false)]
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
        Assert.Empty(SaveManager.GetActiveCabinets());
        SaveManager.SetPriority(new Doll(3), 5);
        SaveManager.SetLifeTime(new Doll(3), 1.25f);
        Restart();
        Assert.Equal("body/brown", SaveManager.GetSkinVariant(3).Skins[0]);
        Assert.Equal((5, 1.25f, -1), (SaveManager.GetPriority(3), SaveManager.GetLifeTime(3), SaveManager.GetPriority(4)));
        Assert.Contains("pets", System.IO.File.ReadAllText(File));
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
        Assert.Equal((2, 0), (SaveManager.GetCustomizationSettings(Item.GymRoom_Сarpet, 0), SaveManager.GetCustomizationSettings(Item.Chair_0, 0)));
        Assert.Equal((DollTypeBuy.Rare, DollTypeBuy.Common), (SaveManager.GetDollTypeBuy(4), SaveManager.GetDollTypeBuy(5)));
    }

    [Fact]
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
}
