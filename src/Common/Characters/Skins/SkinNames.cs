namespace Common.Characters.Skins;

/// <summary>
/// The names under which looks are saved, such as "3_4_hair/3_4_hair_12" or "outfit/outfit_4", and what they are called in the art.
/// What changes with the view has the view in its name.
/// </summary>
public static class SkinNames
{
    public const string Front = "front_";
    public const string ThreeQuarters = "3_4_";

    /// <summary>The name of the skeleton's base skin, which always shows and needn't be put on.</summary>
    public const string Base = "default";

    static readonly string[] tones = ["brown", "dark", "light", "middle"];

    static readonly Dictionary<Event, string> marks = new()
    {
        [Event.Easter] = "_est_", [Event.Summer] = "_sum_", [Event.Halloween] = "_hw_", [Event.WinterHolidays] = "_wh_",
    };

    /// <summary>Short haircuts; the eyes that go with them have plain lids without lashes.</summary>
    static readonly HashSet<string> plainEyed = ["hair_1", "hair_7", "hair_10", "hair_14", "hair_19", "hair_21", "hair_29",
        "hair_32", "hair_hw_1"];

    public static string InView(string skin, bool front) => front ? skin.Replace(ThreeQuarters, Front) : skin.Replace(Front, ThreeQuarters);

    /// <summary>Returns the body in the same tone as a head.</summary>
    public static string BodyFor(string head) => "body/" + (Array.Find(tones, head.Contains) ?? "white");

    /// <summary>Lists all skins of an item type, in the order of their numbers.</summary>
    public static IReadOnlyList<string> All(SkeletonData doll, ItemType type)
    {
        var part = PartOf(type.ToEntry());
        return [.. InOrder(doll, part).Select(name => Write(part, name))];
    }

    /// <summary>
    /// Lists a part's skins without those of feasts and those that last only for a moment: hair below a hat, wet hair, closed lids.
    /// </summary>
    internal static IReadOnlyList<string> InOrder(SkeletonData doll, string part) =>
        [.. Whole(doll, part).Where(name => FeastOf(name) == Event.None)];

    /// <summary>Lists the skins that dolls can wear only during a feast, such as "hair_hw_1".</summary>
    internal static IReadOnlyList<string> OfFeast(SkeletonData doll, string part, Event feast) =>
        marks.TryGetValue(feast, out var mark) ? [.. Whole(doll, part).Where(name => name.Contains(mark))] : [];

    /// <summary>The feast during which dolls can wear this, such as Halloween for "hair_hw_1"; None for what they can wear all year.</summary>
    internal static Event FeastOf(string name) => marks.FirstOrDefault(mark => name.Contains(mark.Value)).Key;

    static IEnumerable<string> Whole(SkeletonData doll, string part) =>
        doll.Names(part).Where(name => !name.EndsWith("_hat") && !name.StartsWith("wet_")
            && (!IsOnLids(part) || HasClosed(doll, part, name)))
            .OrderBy(name => name.Length).ThenBy(name => name, StringComparer.Ordinal);

    static bool IsOnLids(string part) => part is "eyes" or "shadow" or "liner" or "mascara";

    static bool HasClosed(SkeletonData doll, string part, string name) => doll.Names(part).Contains(name + "_closed");

    /// <summary>Splits a saved name into the skeleton's part and what that part wears, without dye and make-up.</summary>
    internal static (string Part, string Name) Read(string skin)
    {
        var plain = EyeMakeUp.Split(HairDye.Split(skin).Hair).Eyes.Replace(ThreeQuarters, "").Replace(Front, "");
        var slash = plain.IndexOf('/');
        if (slash < 0) return (plain, "");
        var (folder, name) = (plain[..slash], plain[(slash + 1)..]);
        return folder switch
        {
            "head" => ("head", name.Replace("_head", "")),
            "hats" or "masks" => (folder[..^1], name),
            _ => (folder, name),
        };
    }

    internal static string Write(string part, string name) => part switch
    {
        "body" or "outfit" or "shoes" or "beads" => $"{part}/{name}",
        "head" => $"{ThreeQuarters}head/{ThreeQuarters}{name}_head",
        "hat" or "mask" => $"{ThreeQuarters}{part}s/{ThreeQuarters}{name}",
        _ => $"{ThreeQuarters}{part}/{ThreeQuarters}{name}",
    };

    internal static string EyesFor(string hair) => plainEyed.Contains(hair) ? "plain" : "lashes";

    internal static LookEntry EntryOf(string part) => Enum.GetValues<LookEntry>().First(entry => PartOf(entry) == part);

    internal static string PartOf(LookEntry entry) => entry switch
    {
        LookEntry.Dress => "outfit",
        LookEntry.Masks => "mask",
        _ => entry.ToString().ToLowerInvariant(),
    };
}
