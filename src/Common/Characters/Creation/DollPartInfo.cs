using System.Text.Json.Serialization;

namespace Common.Characters.Creation;

/// <summary>The skins among which one part of a look is drawn.</summary>
/// <param name="Names">As in the art, such as "hair_12".</param>
public sealed record DollPartInfo([property: JsonConverter(typeof(JsonStringEnumConverter))] DollPartType Part, string[] Names)
{
    /// <summary>False: half of all dolls do without it.</summary>
    public bool IsNecessary { get; init; } = true;

    public string GetRandomSkin(bool isFront) =>
        Names.Length == 0 ? SkinVariant.Nothing
            : SkinNames.InView(SkinNames.Write(Part == DollPartType.hats ? "hat" : Part.ToString(), Chance.Pick(Names)), isFront);

    /// <summary>"front_head/front_white_head" in "brown" is "front_head/front_brown_head": the word before the last one changes.</summary>
    internal static string InTone(string head, string tone)
    {
        var words = head.Split('_');
        if (words.Length < 2) return head;
        words[^2] = tone;
        return string.Join('_', words);
    }
}
