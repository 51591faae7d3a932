using System.Text.Json;

namespace Common.Characters.Creation;

/// <summary>
/// What dolls of one kind may look like: <c>data/doll-looks.json</c> lists the names for each part, the body before the head.
/// </summary>
public sealed class DollDataAsset
{
    const string File = "data/doll-looks.json";

    static readonly Lazy<Dictionary<string, DollDataAsset>> all = new(() =>
        Assets.ReadJson<Dictionary<string, DollPartInfo[]>>(File, [], JsonSerializerOptions.Web)
            .ToDictionary(kind => kind.Key, kind => new DollDataAsset(kind.Value)));

    readonly IReadOnlyList<DollPartInfo> parts;

    public DollDataAsset(IReadOnlyList<DollPartInfo> parts) => this.parts = parts;

    public static DollDataAsset Rare => Of("rare");
    public static DollDataAsset Uncommon => Of("uncommon");

    static DollDataAsset Of(string kind) => all.Value.GetValueOrDefault(kind) ?? new([]);

    /// <summary>Returns null, and logs an error, for a part that dolls of this kind don't have.</summary>
    public DollPartInfo? GetSkinsByPart(DollPartType partType)
    {
        if (parts.FirstOrDefault(part => part.Part == partType) is { } found) return found;
        OvraDebug.Game.Error($"part type \"{partType}\" was not found!");
        return null;
    }

    public bool HasPair(DollPartType partType, string name) => GetSkinsByPart(partType)?.Names.Contains(name) == true;

    /// <summary>Lists the skins that the art has for a part but this file lacks, for developers who add new clothes.</summary>
    public IReadOnlyList<string> CollectAttachments(DollPartType partType)
    {
        var part = partType == DollPartType.hats ? "hat" : partType.ToString();
        return [.. SkinNames.InOrder(SkeletonData.Load("doll"), part)
            .Except(parts.FirstOrDefault(known => known.Part == partType)?.Names ?? [])];
    }

    /// <summary>Draws a look: one name for each part, "null" for none. The head has the body's tone.</summary>
    /// <param name="overrides">Parts that the look must have, or must not have; the last entry for a part counts.</param>
    public string[] GetRandomSkin(IReadOnlyList<(DollPartType Part, bool Has)> overrides, bool isFront)
    {
        var tone = "";
        return [.. parts.Select(Draw)];

        string Draw(DollPartInfo part)
        {
            if (!IsWorn(part, overrides)) return SkinVariant.Nothing;
            var skin = part.GetRandomSkin(isFront);
            if (part.Part == DollPartType.body) tone = skin.Split('/')[^1];
            return part.Part == DollPartType.head ? DollPartInfo.InTone(skin, tone) : skin;
        }
    }

    static bool IsWorn(DollPartInfo part, IReadOnlyList<(DollPartType Part, bool Has)> overrides)
    {
        for (var i = overrides.Count - 1; i >= 0; i--)
            if (overrides[i].Part == part.Part) return overrides[i].Has;
        return part.IsNecessary || Chance.Coin;
    }
}
