using System.Text;

namespace Tests.Engine.Storage;

public sealed class SafeFileTests : IDisposable
{
    readonly FreshData data = new();

    public SafeFileTests() => SafeFile.TriesToOpen = 5;

    public void Dispose()
    {
        SafeFile.TriesToOpen = 20;
        data.Dispose();
    }

    // In these tests, a file makes sense if its last letter is a full stop.
    static string? Parse(byte[] content) =>
        Encoding.UTF8.GetString(content) is var text && text.EndsWith('.') ? text : throw new FormatException("cut off");

    static void Write(string text) => SafeFile.Write("save", Encoding.UTF8.GetBytes(text));

    static Reading<string> Read() => SafeFile.Read("save", Parse);

    static void Damage(string name) => File.WriteAllText(DataFolder.PathOf(name), "gar");

    [Fact]
    [ExpectError("cut off")]
    public void A_crash_at_any_moment_of_a_write_leaves_a_whole_version()
    {
        var crashes = new List<string>();
        Write("one.");
        Write("two.");
        SafeFile.BetweenSteps = () => crashes.Add(Copy(data.Folder));
        Write("three.");
        SafeFile.BetweenSteps = null;

        var early = Copy(crashes[0]);
        File.WriteAllText(Path.Join(early, "save.new"), "thr");
        Assert.Equal(2, crashes.Count);
        foreach (var crash in crashes.Append(early))
        {
            FreshData.Use(crash);
            Assert.Equal("two.", Read().Value);
            Write("four.");
            Assert.Equal(new(FileState.Newest, "four."), Read());
            Damage("save");
            Assert.Equal(new(FileState.Backup, "two."), Read());
        }
        FreshData.Use(data.Folder);
        Assert.Equal(new(FileState.Newest, "three."), Read());
    }

    string Copy(string from)
    {
        var copy = Directory.CreateDirectory(Path.Join(data.Folder, Guid.NewGuid().ToString())).FullName;
        foreach (var file in Directory.GetFiles(from)) File.Copy(file, Path.Join(copy, Path.GetFileName(file)));
        return copy;
    }

    [Fact]
    [ExpectError("cut off")]
    public void Damaged_files_are_set_aside_and_never_overwritten()
    {
        Assert.Equal(FileState.Missing, Read().State);
        Write("one.");
        Write("two.");
        Damage("save");
        Assert.Equal(new(FileState.Backup, "one."), Read());
        Write("three.");
        Damage("save");
        Damage("save.backup");
        Assert.Equal(new(FileState.Unreadable, null), Read());
        Assert.Equal(FileState.Missing, Read().State);
        Write("four.");
        Assert.Equal("four.", Read().Value);
        Assert.Equal(3, Directory.GetFiles(data.Folder, "*.damaged*").Count(file => File.ReadAllText(file) == "gar"));
    }

    [Fact]
    public void What_a_full_disk_refuses_is_read_from_memory_and_written_later()
    {
        Write("one.");
        FreshData.FillDiskOnce();
        Assert.Throws<IOException>(() => Write("two."));
        Assert.Equal("one.", File.ReadAllText(DataFolder.PathOf("save")));
        Assert.Equal(new(FileState.Newest, "two."), Read());
        Assert.True(SafeFile.IsWaitingForRoom);
        SafeFile.Finish();
        Assert.False(SafeFile.IsWaitingForRoom);
        Assert.Equal("two.", File.ReadAllText(DataFolder.PathOf("save")));

        FreshData.FillDiskOnce();
        var hasBackup = new List<bool>();
        SafeFile.BetweenSteps = (() => hasBackup.Add(File.Exists(DataFolder.PathOf("save.backup")))) + SafeFile.BetweenSteps;
        Write("three."); // the old backup makes room for it
        Assert.Equal([true, false, true], hasBackup);
        Assert.Equal("three.", File.ReadAllText(DataFolder.PathOf("save")));
    }

    /// <summary>
    /// The file is locked by another program, or the disk fails. To imitate that, it leads to the process's own memory, whose beginning
    /// can't be read.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [ExpectError("save")]
    public async Task A_good_file_that_cannot_be_read_for_a_while_is_no_damaged_one(bool isHeld)
    {
        if (!OperatingSystem.IsLinux()) return;
        Write("one.");
        Write("two.");
        var path = DataFolder.PathOf("save");
        var letGo = Keep(path, isHeld);
        var token = TestContext.Current.CancellationToken;
        var later = Task.Delay(300, token).ContinueWith(_ => letGo(), token);
        SafeFile.TriesToOpen = 600; // on a busy computer, it may be let go much later
        Assert.Equal(new(FileState.Newest, "two."), Read());
        await later;
        SafeFile.TriesToOpen = 5;

        letGo = Keep(path, isHeld);
        Assert.Equal(new(FileState.Backup, "one."), Read());
        var isKeptElsewhere = false;
        Task Add() => SafeFile.ChangeAsync("save", Parse, before => Encoding.UTF8.GetBytes(before + "three."),
            done: () => isKeptElsewhere = false, otherwise: _ => isKeptElsewhere = true);
        await Assert.ThrowsAsync<IOException>(Add);
        Assert.True(isKeptElsewhere);
        letGo();
        await Add();
        Assert.False(isKeptElsewhere);
        Assert.Equal(new(FileState.Newest, "two.three."), Read());

        letGo = Keep(path, isHeld);
        Assert.Equal(new(FileState.Backup, "two."), Read());
        Write("two.four.");
        Write("two.five.");
        Assert.Equal(new(FileState.Newest, "two.five."), Read());
        letGo();
        Assert.Equal("two.three.", File.ReadAllText(path + ".kept"));
        Assert.Empty(Directory.GetFiles(data.Folder, "*.damaged"));
    }

    [Fact]
    [ExpectError("save")]
    public void What_is_written_while_nothing_can_be_read_counts_until_the_old_files_are_back()
    {
        if (!OperatingSystem.IsLinux()) return;
        Write("one.");
        Write("two.");
        var letGo = Keep(DataFolder.PathOf("save"), isHeld: false) + Keep(DataFolder.PathOf("save.backup"), isHeld: false);
        Assert.Equal(FileState.Unreadable, Read().State);
        Write("new.");
        Write("newer.");
        Assert.Equal("newer.", Read().Value);
        letGo();
        Assert.Equal(new(FileState.Newest, "two."), Read());
        Write("three.");
        Damage("save");
        Assert.Equal(new(FileState.Backup, "two."), Read());
        Assert.Equal("newer.", File.ReadAllText(DataFolder.PathOf("save.meanwhile.kept")));
    }

    /// <summary>On Windows, a file that another program holds can't be moved. A folder in the way of its backup has the same effect.</summary>
    [Fact]
    public void What_is_written_while_a_file_is_held_until_the_game_ends_is_there_at_the_next_start()
    {
        Write("one.");
        var obstacle = Directory.CreateDirectory(DataFolder.PathOf("save.backup"));
        foreach (var text in (string[])["two.", "three."]) Assert.ThrowsAny<SystemException>(() => Write(text));
        SafeFile.Finish();
        Assert.False(SafeFile.IsWaitingForRoom);
        var next = Copy(data.Folder);
        obstacle.Delete();
        FreshData.Use(next);
        Assert.Equal(new(FileState.Newest, "three."), Read());
        Assert.Equal("one.", File.ReadAllText(DataFolder.PathOf("save.kept")));
        Write("four.");
        Assert.Equal(new(FileState.Newest, "four."), Read());
        Assert.False(File.Exists(DataFolder.PathOf("save.next")));
    }

    /// <summary>Makes a file unreadable until the returned action is called.</summary>
    static Action Keep(string path, bool isHeld)
    {
        if (isHeld) return new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.None).Dispose;
        var (good, disk) = ($"{path}-{Guid.NewGuid()}", $"{path}-{Guid.NewGuid()}");
        File.Move(path, good);
        File.CreateSymbolicLink(disk, "/proc/self/mem");
        File.CreateSymbolicLink(path, disk);
        return () => File.Move(good, disk, overwrite: true);
    }

    [Fact]
    public void A_second_copy_of_the_game_finds_the_folder_taken_and_a_write_that_another_one_has_begun_goes_on()
    {
        Assert.True(DataFolder.Claim());
        Assert.False(DataFolder.Claim());
        DataFolder.Release();
        using (var winner = new FileStream(DataFolder.PathOf("save.new"), FileMode.Create, FileAccess.Write, FileShare.None))
            Assert.Throws<IOException>(() => Write("loser."));
        Assert.True(File.Exists(DataFolder.PathOf("save.new")));
    }

    [Fact]
    public void A_link_in_the_folder_leads_no_write_elsewhere()
    {
        if (OperatingSystem.IsWindows()) return; // links need a right there that few users have
        var precious = Path.Join(data.Folder, "precious");
        File.WriteAllText(precious, "letters");
        foreach (var name in (string[])["save.new", "running", "called", "trying-opengl"])
            File.CreateSymbolicLink(DataFolder.PathOf(name), precious);
        DataFolder.Claim();
        DataFolder.Release();
        DataFolder.Call();
        DriverTrial.Begin();
        Write("one.");
        Assert.Equal("letters", File.ReadAllText(precious));
        Assert.Equal("one.", Read().Value);
    }

    [Fact]
    public async Task Writes_of_one_file_keep_their_order()
    {
        var writes = Enumerable.Range(0, 50).Select(i => SafeFile.WriteAsync("save", Encoding.UTF8.GetBytes($"{i}."))).ToList();
        Assert.Equal("49.", Read().Value);
        await Task.WhenAll(writes);
        Assert.Equal("49.", (await SafeFile.ReadAsync("save", Parse)).Value);
        SafeFile.Delete("save");
        Assert.False(SafeFile.Exists("save"));
    }
}
