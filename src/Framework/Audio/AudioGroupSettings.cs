using System.Text.Json.Serialization;

namespace Ovra;

/// <summary>One group of sounds. Music goes on from scene to scene; in a solo group, a new sound ends the one before it.</summary>
[method: JsonConstructor]
public readonly record struct AudioGroupSettings(bool isMusicLike, bool isSoloGroup, float volume_multiplier);
