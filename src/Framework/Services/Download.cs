namespace Ovra;

/// <summary>Downloads one file. It gets its name on the disk only when it is complete; without a name, it stays in memory.</summary>
public sealed class Download(string url, string? file = null) : IWait, IDisposable
{
    static readonly Lazy<HttpClient> client = new(() => new() { Timeout = Timeout.InfiniteTimeSpan });

    readonly CancellationTokenSource cancel = new();
    Task? task;
    long received;

    /// <summary>Replaces the network in tests. Files then arrive at once, in every run at the same moment.</summary>
    [field: Kept("A test may answer in several runs.")]
    internal static Func<string, CancellationToken, Task<HttpResponseMessage>>? Answer { get; set; }

    /// <summary>The file's size in bytes; 0 until the server has sent it.</summary>
    public long Length { get; private set; }

    public long Received => Interlocked.Read(ref received);

    public float Progress => IsOver && Error == "" ? 1 : Length > 0 ? Math.Min(1, (float)Received / Length) : 0;

    /// <summary>The HTTP status of the server's answer, such as 404; 0 without an answer.</summary>
    public int Code { get; private set; }

    /// <summary>The downloaded content, if it isn't written to a file.</summary>
    public byte[] Content { get; private set; } = [];

    /// <summary>The error message; empty without an error.</summary>
    public string Error { get; private set; } = "";

    public bool IsOver => task is { IsCompleted: true };

    public Download Begin()
    {
        task ??= Task.Run(Run);
        if (Answer != null) task.Wait();
        return this;
    }

    async Task Run()
    {
        var part = file == null ? null : $"{file}.part";
        try
        {
            if (part != null) Directory.CreateDirectory(Path.GetDirectoryName(part)!);
            using var answer = await (Answer?.Invoke(url, cancel.Token)
                ?? client.Value.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, cancel.Token));
            Code = (int)answer.StatusCode;
            answer.EnsureSuccessStatusCode();
            Length = answer.Content.Headers.ContentLength ?? 0;
            var memory = new MemoryStream();
            await using (Stream target = part == null ? memory : DataFolder.Create(part))
                await Copy(await answer.Content.ReadAsStreamAsync(cancel.Token), target);
            if (Length > 0 && Received != Length) throw new IOException($"Only {Received} of {Length} bytes came.");
            if (part == null) Content = memory.ToArray();
            else File.Move(part, file!, overwrite: true);
        }
        catch (Exception exception)
        {
            Error = exception.Message;
            if (part != null) File.Delete(part);
        }
    }

    async Task Copy(Stream source, Stream target)
    {
        var buffer = new byte[1 << 16];
        for (int count; (count = await source.ReadAsync(buffer, cancel.Token)) > 0; Interlocked.Add(ref received, count))
            await target.WriteAsync(buffer.AsMemory(0, count), cancel.Token);
    }

    /// <summary>Cancels the download if it still runs.</summary>
    public void Dispose() => cancel.Cancel();

    /// <summary>The file name for an address. No two addresses share one, and none leads out of its folder.</summary>
    public static string NameFor(string url) => Sha256.Of(System.Text.Encoding.UTF8.GetBytes(url))[..32];

    public static bool IsValidURL(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme == Uri.UriSchemeHttps;
}
