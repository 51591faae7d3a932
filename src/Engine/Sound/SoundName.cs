using System.Text.Json;
using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>
/// How a name sounds. <c>sounds/names.json</c> maps each name to another one or to a file, with changes that add up along the way:
/// <c>"sfx_camera": "camera"</c> or <c>"sfx_splash_far": { "play": "splash", "speed": 0.9, "level": -6 }</c>.
/// </summary>
sealed record SoundName(string Play, float Speed = 1, float Level = 0, float Vary = 0, bool Leads = false)
{
    const string File = "sounds/names.json";
    const int MostLinks = 5;

    static readonly Lazy<Dictionary<string, SoundName>> table = new(() =>
        Recipe.Read<Dictionary<string, JsonElement>>(Assets.ReadText(File), File)
            .ToDictionary(entry => entry.Key, entry => Read(entry.Value), StringComparer.OrdinalIgnoreCase));

    public static IEnumerable<string> All => table.Value.Keys;

    /// <summary>The name of the file, with all changes on the way to it.</summary>
    public static SoundName Resolve(string name)
    {
        var sound = new SoundName(name);
        for (var links = 0; links < MostLinks && table.Value.TryGetValue(sound.Play, out var next); links++)
        {
            var isFile = next.Play == sound.Play;
            sound = new(next.Play, sound.Speed * next.Speed, sound.Level + next.Level, MathF.Max(sound.Vary, next.Vary), sound.Leads || next.Leads);
            if (isFile) break;
        }
        return sound;
    }

    static SoundName Read(JsonElement entry) =>
        entry.ValueKind == JsonValueKind.String ? new(entry.GetString()!) : Recipe.Read<SoundName>(entry.GetRawText(), File);
}
