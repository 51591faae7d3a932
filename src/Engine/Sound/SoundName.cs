using System.Text.Json;
using Engine.Sound.Synth;

namespace Engine.Sound;

/// <summary>
/// The sound that belongs to a name. <c>sounds/names.json</c>, and the file of the same name in each game's folder of sounds, map each name
/// to another one or to a file, with changes that add up along the way:
/// <c>"sfx_camera": "camera"</c> or <c>"sfx_splash_far": { "play": "splash", "speed": 0.9, "level": -6 }</c>.
/// With <c>"or"</c>, a second file takes turns with the first.
/// An entry that can't be read is reported once, and only its own sounds are missing.
/// </summary>
sealed record SoundName(string Play, float Speed = 1, float Level = 0, float Vary = 0, bool Leads = false, string? Or = null)
{
    const int MostLinks = 5;

    static readonly Lazy<JoinedTable<SoundName>> table = new(ReadAll);

    public static IEnumerable<string> All => table.Value.Names;

    /// <summary>The name of the file, with all changes on the way to it.</summary>
    public static SoundName Resolve(string name)
    {
        var sound = new SoundName(name);
        for (var links = 0; links < MostLinks && table.Value.TryGetValue(sound.Play, out var next); links++)
        {
            var isFile = next.Play == sound.Play;
            sound = new(next.Play, sound.Speed * next.Speed, sound.Level + next.Level, MathF.Max(sound.Vary, next.Vary),
                sound.Leads || next.Leads, sound.Or ?? next.Or);
            if (isFile) break;
        }
        return sound;
    }

    internal static JoinedTable<SoundName> ReadAll()
    {
        var all = new JoinedTable<SoundName>(StringComparer.OrdinalIgnoreCase);
        foreach (var file in Assets.List("sounds", "names.json").Distinct())
            Guard.Call(() =>
            {
                foreach (var entry in Recipe.Read<JsonElement>(Assets.ReadText(file), file).EnumerateObject())
                    Guard.Call(() => all.Add(file, entry.Name, Read(entry.Value, file)), "sounds");
            }, "sounds");
        return all;
    }

    static SoundName Read(JsonElement entry, string file) =>
        entry.ValueKind == JsonValueKind.String ? new(entry.GetString()!) : Recipe.Read<SoundName>(entry.GetRawText(), file);
}
