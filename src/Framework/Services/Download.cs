namespace Ovra;

/// <summary>Brings one file from the net. It appears under its name only when it is whole; without a name, it stays in memory.</summary>
public sealed class Download(string url, string? file = null) : IWait, IDisposable
{
    static readonly Lazy<HttpClient> client = new(() => new() { Timeout = Timeout.InfiniteTimeSpan });

    readonly CancellationTokenSource cancel = new();
    Task? task;
    long received;

    /// <summary>Answers in place of the net, for tests. Then a file is there at once, in every run at the same moment.</summary>
    internal static Func<string, CancellationToken, Task<HttpResponseMessage>>? Answer { get; set; }

    /// <summary>In bytes; 0 until the server has told it.</summary>
    public long Length { get; private set; }

    public long Received => Interlocked.Read(ref received);

    public float Progress => IsOver && Error == "" ? 1 : Length > 0 ? Math.Min(1, (float)Received / Length) : 0;

    /// <summary>The server's answer, such as 404; 0 without one.</summary>
    public int Code { get; private set; }

    /// <summary>What has come, if it has no file.</summary>
    public byte[] Content { get; private set; } = [];

    /// <summary>Empty when all went well.</summary>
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
            await using (Stream target = part == null ? memory : File.Create(part))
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

    /// <summary>Gives up, if it still runs.</summary>
    public void Dispose() => cancel.Cancel();

    /// <summary>The name under which the file of an address is kept: no two addresses share one, and none leaves its folder.</summary>
    public static string NameFor(string url) =>
        Convert.ToHexStringLower(System.Security.Cryptography.SHA256.HashData(System.Text.Encoding.UTF8.GetBytes(url)))[..32];

    public static bool IsValidURL(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme == Uri.UriSchemeHttps;
}
