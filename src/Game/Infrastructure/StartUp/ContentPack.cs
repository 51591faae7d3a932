using System.Text.Json;

namespace Game.Infrastructure;

/// <summary>
/// Content beside the program. All of it lies on this computer, so nothing has to come from the net; <c>data/content.json</c> can list packs
/// that take their time or break, so that the loading screen can be tried: <c>[{ "Name": "art", "Megabytes": 1.5, "Seconds": 2 }]</c>.
/// </summary>
public sealed record ContentPack(string Name, float Megabytes, float Seconds, bool Breaks = false)
{
    static IReadOnlyList<ContentPack>? all;

    static ContentPack() => World.RunEnded += () => all = null;

    public static IReadOnlyList<ContentPack> All
    {
        get => all ??= Assets.Find("data/content.json") is { } file ? JsonSerializer.Deserialize<ContentPack[]>(File.ReadAllBytes(file))! : [];
        set => all = value;
    }

    public const float BytesPerMegabyte = 1024 * 1024;

    /// <summary>0 once it is there.</summary>
    public long MissingBytes => Progress >= 1 ? 0 : (long)(Megabytes * BytesPerMegabyte);

    public float Progress { get; private set; }

    /// <summary>False if it could not be had.</summary>
    public async Task<bool> Load(CancellationToken token, Action<float> progressed)
    {
        for (var time = 0f; time < Seconds; time += Time.RealDelta)
        {
            await Delay.NextFrame(token);
            if (Breaks && time > Seconds / 2) return false;
            progressed(Math.Min(1, time / Seconds));
        }
        Progress = 1;
        return true;
    }
}
