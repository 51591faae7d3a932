using System.Text.Json.Serialization;

namespace Common.Characters.Creation;

/// <summary>The skins among which one part of a look is drawn.</summary>
/// <param name="Names">The skins' names in the art, such as "hair_12".</param>
public sealed record DollPartInfo([property: JsonConverter(typeof(JsonStringEnumConverter))] DollPartType Part, string[] Names)
{
    /// <summary>Whether every doll has this part; otherwise half of them go without it.</summary>
    public bool IsNecessary { get; init; } = true;

    public string GetRandomSkin(bool isFront) =>
        Names.Length == 0 ? SkinVariant.Nothing
            : SkinNames.InView(SkinNames.Write(Part == DollPartType.hats ? "hat" : Part.ToString(), Chance.Pick(Names)), isFront);

    /// <summary>
    /// Changes a head's tone, which is the word before the last one: "front_head/front_white_head" becomes "front_head/front_brown_head".
    /// </summary>
    internal static string InTone(string head, string tone)
    {
        var words = head.Split('_');
        if (words.Length < 2) return head;
        words[^2] = tone;
        return string.Join('_', words);
    }
}
