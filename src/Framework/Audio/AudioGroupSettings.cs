using System.Text.Json.Serialization;

namespace Ovra;

/// <summary>One group of sounds. Music goes on from scene to scene; in a solo group, a new sound ends the one before it.</summary>
[method: JsonConstructor]
public readonly record struct AudioGroupSettings(bool isMusicLike, bool isSoloGroup, float volume_multiplier)
{
    public const int FX = 0, VOICE = 1, MUSIC = 2;

    /// <summary>The name of a group, under which the player's volume is stored, too.</summary>
    public static string GetDefaultNameGroup(int index) => index switch
    {
        FX => "FX",
        VOICE => "VOICE",
        MUSIC => "MUSIC",
        _ => $"Id {index}",
    };
}
