using System.Text.Json;

namespace Common.Infrastructure;

/// <summary>
/// Content beside the program, listed in <c>data/content.json</c>: a folder or a ZIP file in <c>packs</c>, laid out like the game's own
/// assets, or an HTTPS address. While a pack is open, its files are found like the game's own. To try the loading screen, a pack can be
/// made slow or break: <c>[{ "Name": "easter", "Megabytes": 1.5, "Seconds": 2 }]</c>.
/// </summary>
public sealed record ContentPack(string Name, float Megabytes = 0, float Seconds = 0, bool Breaks = false)
{
    public const float BytesPerMegabyte = 1024 * 1024;

    static IReadOnlyList<ContentPack>? all;

    AssetBundle? bundle;

    public static IReadOnlyList<ContentPack> All
    {
        get => all ??= Assets.Find("data/content.json") is { } file
            ? JsonSerializer.Deserialize<ContentPack[]>(File.ReadAllBytes(file))! : [];
        set => all = value;
    }

    /// <summary>The address from which the pack is downloaded once; empty for a pack that lies beside the program.</summary>
    public string Address { get; init; } = "";

    public bool IsOpen => bundle != null;

    /// <summary>The size of what has yet to be downloaded; 0 for a pack that is open.</summary>
    public long MissingBytes => IsOpen ? 0 : (long)(Megabytes * BytesPerMegabyte);

    /// <summary>Opens the pack. Returns false if it is missing or can't be read; the game then does without it.</summary>
    public bool Open()
    {
        bundle ??= AssetBundle.Load(Path.Join(Assets.Root, "packs", Name))
            ?? AssetBundle.Load(Path.Join(Assets.Root, "packs", Name + ".zip"), Name);
        if (!IsOpen) Log.Warning($"The content pack \"{Name}\" is missing.");
        return IsOpen;
    }

    /// <summary>Downloads and opens the pack. Returns false if that failed.</summary>
    public async Task<bool> Load(CancellationToken token, Action<float> progressed)
    {
        for (var time = 0f; time < Seconds; time += Time.RealDelta)
        {
            await Delay.NextFrame(token);
            if (Breaks && time > Seconds / 2) return false;
            progressed(Math.Min(1, time / Seconds));
        }
        return Address == "" ? Open() : await Fetch(token, progressed);
    }

    async Task<bool> Fetch(CancellationToken token, Action<float> progressed)
    {
        var loader = new LoadAssetBundle(Address).SetWaitNetworkReachable(false).OnComplete(loaded => bundle = loaded);
        loader.LoadAsync();
        using var _ = token.Register(loader.Dispose);
        while (!loader.isDone)
        {
            progressed(loader.progress);
            await Delay.NextFrame(token);
        }
        return IsOpen;
    }
}
