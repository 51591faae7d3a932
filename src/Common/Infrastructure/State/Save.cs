using System.Text.Json;
using System.Text.Json.Serialization;

namespace Common.Infrastructure;

/// <summary>The player's progress, as stored in <c>Save.json</c>. Values that only another version of the game knows are kept.</summary>
public sealed class Save
{
    [JsonConverter(typeof(SavedList<int>))]
    public List<int> activeCabinets { get; set => field = [.. (value ?? []).Union(FirstCabinets)]; } = FirstCabinets;

    [JsonConverter(typeof(SavedList<CharacterReceptionInfo>))]
    public List<CharacterReceptionInfo> characters { get; set => field = value ?? []; } = [];

    [JsonConverter(typeof(SavedList<SkinVariant>))]
    public List<SkinVariant> allUserSkins { get; set => field = [.. (value ?? []).DistinctBy(look => look.ID)]; } = [];

    /// <summary>The dolls on the floors. Players' files have the name in this spelling, which can't be mended any more.</summary>
    [JsonConverter(typeof(SavedList<int>))]
    public List<int> receptonSkins { get; set => field = value ?? []; } = [];

    [JsonConverter(typeof(SavedList<CustomizationSettings>))]
    public List<CustomizationSettings> customizationSettings { get; set => field = value ?? []; } = [];

    [JsonConverter(typeof(SavedList<DollTypeBuySettings>))]
    public List<DollTypeBuySettings> dollTypeBuySettings { get; set => field = value ?? []; } = [];

    [JsonExtensionData]
    public Dictionary<string, JsonElement>? Others { get; set; }

    /// <summary>
    /// False if this was read from a file that lacked a list, or an entry that can be read, so that something of the player's is missing.
    /// </summary>
    [JsonIgnore]
    public bool IsWhole { get; set; } = true;

    /// <summary>The lists that every version of the game has written. A list that comes later doesn't belong here.</summary>
    static readonly (string Name, Func<JsonElement, JsonSerializerOptions, bool> IsWhole)[] lists =
    [
        (nameof(activeCabinets), SavedList<int>.IsWhole), (nameof(characters), SavedList<CharacterReceptionInfo>.IsWhole),
        (nameof(allUserSkins), SavedList<SkinVariant>.IsWhole), (nameof(receptonSkins), SavedList<int>.IsWhole),
        (nameof(customizationSettings), SavedList<CustomizationSettings>.IsWhole),
        (nameof(dollTypeBuySettings), SavedList<DollTypeBuySettings>.IsWhole),
    ];

    public static bool HasAll(JsonElement file, JsonSerializerOptions options) =>
        Array.TrueForAll(lists, list => file.TryGetProperty(list.Name, out var stored) && list.IsWhole(stored, options));

    /// <summary>The rooms that are open from the beginning, whatever a file says.</summary>
    public static List<int> FirstCabinets =>
    [
        (int)CabinetType.RECEPTION_FLOOR_I, (int)CabinetType.FRESH_BAR, (int)CabinetType.GYM, (int)CabinetType.POOL,
        (int)CabinetType.GAME_ROOM, (int)CabinetType.SPA, (int)CabinetType.SAUNA,
    ];
}

/// <summary>An entry of one of the saved lists. Values that only another version of the game knows are kept.</summary>
public abstract class SavedRecord
{
    [JsonExtensionData]
    public Dictionary<string, JsonElement>? Others { get; set; }
}

/// <summary>A doll in the reception, with the time that it stays and its turn.</summary>
public sealed class CharacterReceptionInfo : SavedRecord
{
    [JsonRequired]
    public int index { get; set; }

    /// <summary>The time that the doll stays; values that JSON can't hold, such as infinity, become 0.</summary>
    public float lifeTime { get; set => field = float.IsFinite(value) ? value : 0; }

    public int priority { get; set; }
}

/// <summary>The chosen variant of one decoration.</summary>
public sealed class CustomizationSettings : SavedRecord
{
    public int index { get; set; }

    /// <summary>The name of an <see cref="Item"/>.</summary>
    [JsonRequired]
    public string customizationType { get; set => field = value ?? ""; } = "";
}

public sealed class DollTypeBuySettings : SavedRecord
{
    [JsonRequired]
    public int index { get; set; }

    public DollTypeBuy dollTypeBuy { get; set; } = DollTypeBuy.Common;
}
