using System.Text.Json;
using System.Text.Json.Serialization;

namespace Common.Characters.Dressing;

/// <summary>An exclusive doll and its own things, by their names in the art. <c>data/exclusive-dolls.json</c> has all of them.</summary>
public sealed record ExclusivePersonData(OriginalDollType Type, string Tone, Dictionary<TypeSetOnPersItems, string> Things)
{
    static readonly JsonSerializerOptions format = new(JsonSerializerDefaults.Web) { Converters = { new JsonStringEnumConverter() } };

    static readonly Lazy<IReadOnlyList<ExclusivePersonData>> all =
        new(() => Assets.ReadJson<List<ExclusivePersonData>>("data/exclusive-dolls.json", [], format));

    public static IReadOnlyList<ExclusivePersonData> All => all.Value;

    public bool Has(TypeSetOnPersItems type, string name) => Things.GetValueOrDefault(type) == name;
}
