using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game.Infrastructure;

/// <summary>The player's progress as it stands in <c>Save.json</c>. What another version of the game wrote there is kept.</summary>
public sealed class Save
{
    public List<int> activeCabinets { get; set => field = value ?? []; } = [];
    public List<CharacterReceptionInfo> characters { get; set => field = value ?? []; } = [];
    public List<SkinVariant> allUserSkins { get; set => field = value ?? []; } = [];
    public List<int> receptonSkins { get; set => field = value ?? []; } = [];
    public List<CustomizationSettings> customizationSettings { get; set => field = value ?? []; } = [];
    public List<DollTypeBuySettings> dollTypeBuySettings { get; set => field = value ?? []; } = [];

    [JsonExtensionData]
    public Dictionary<string, JsonElement>? Others { get; set; }

    /// <summary>The rooms that are open from the beginning.</summary>
    public static List<int> FirstCabinets =>
    [
        (int)CabinetType.RECEPTION_FLOOR_I, (int)CabinetType.FRESH_BAR, (int)CabinetType.GYM, (int)CabinetType.POOL,
        (int)CabinetType.GAME_ROOM, (int)CabinetType.SPA, (int)CabinetType.SAUNA,
    ];
}

/// <summary>A doll in the reception: how long it stays, and its turn.</summary>
public sealed class CharacterReceptionInfo
{
    public int index { get; set; }
    public float lifeTime { get; set; }
    public int priority { get; set; }
}

/// <summary>Which variant of a decoration was chosen.</summary>
public sealed class CustomizationSettings
{
    public int index { get; set; }

    /// <summary>The name of an <see cref="Item"/>.</summary>
    public string customizationType { get; set; } = "";
}

public sealed class DollTypeBuySettings
{
    public int index { get; set; }
    public DollTypeBuy dollTypeBuy { get; set; }
}
