using Game.Reception.Dolls;

namespace Game.Reception.Hub.Cabinets;

/// <summary>Knows in which cabinet's part of the floor a doll is. Now and then the narrator remarks on it.</summary>
public sealed class CabinetsPositionChecker : Component
{
    const float Talkative = 0.2f;

    static readonly Dictionary<Scenes, CabinetType> halls = new()
    {
        [Scenes.ReceptionFloor_1] = CabinetType.RECEPTION_FLOOR_I,
        [Scenes.ReceptionFloor_2] = CabinetType.FRESH_BAR,
        [Scenes.ReceptionFloor_3] = CabinetType.POOL,
        [Scenes.ReceptionFloor_4] = CabinetType.RECEPTION_FLOOR_IV,
        [Scenes.ReceptionFloor_Roof] = CabinetType.RECEPTION_FLOOR_ROOF,
    };

    static readonly Dictionary<CabinetType, (VoiceType Floor, int Line)> remarks = new()
    {
        [CabinetType.BARBER] = (VoiceType.ON_1ST_FLOOR_CABINET_ENTRY, 0),
        [CabinetType.NAILS] = (VoiceType.ON_1ST_FLOOR_CABINET_ENTRY, 1),
        [CabinetType.FITTING] = (VoiceType.ON_1ST_FLOOR_CABINET_ENTRY, 2),
        [CabinetType.CREATE_ACCESSORY] = (VoiceType.ON_1ST_FLOOR_CABINET_ENTRY, 3),
        [CabinetType.MAKE_UP] = (VoiceType.ON_1ST_FLOOR_CABINET_ENTRY, 4),
        [CabinetType.CREATE_CLOTH] = (VoiceType.ON_1ST_FLOOR_CABINET_ENTRY, 5),
        [CabinetType.GAME_ROOM] = (VoiceType.ON_2ND_FLOOR_CABINET_ENTRY, 0),
        [CabinetType.FRESH_BAR] = (VoiceType.ON_2ND_FLOOR_CABINET_ENTRY, 1),
        [CabinetType.GYM] = (VoiceType.ON_2ND_FLOOR_CABINET_ENTRY, 2),
        [CabinetType.SAUNA] = (VoiceType.ON_3D_FLOOR_CABINET_ENTRY, 0),
        [CabinetType.SPA] = (VoiceType.ON_3D_FLOOR_CABINET_ENTRY, 1),
        [CabinetType.POOL] = (VoiceType.ON_3D_FLOOR_CABINET_ENTRY, 2),
    };

    IReadOnlyList<CabinetData> sceneCabinetsData = [];
    CabinetType cabinetTypeLast = CabinetType.NONE;
    bool initialized;

    /// <summary>
    /// The doll. While it is carried, it still belongs to the part where it was picked up, so that its wish lasts until it is put down.
    /// </summary>
    PersonageController? Doll => field ??= Node.Get<PersonageController>();

    /// <summary>Raised when the doll has come into another cabinet's part.</summary>
    public event Action? cabinetChanged;

    /// <summary>The part of the floor where the doll is; null on a floor that has only one.</summary>
    public CabinetData? Zone { get; private set; }

    public CabinetType CabinetTypeIn { get; private set; } = CabinetType.NONE;

    public void Initialize(float delay) => Run(Begin(delay));

    IEnumerator Begin(float delay)
    {
        yield return Wait.Seconds(delay);
        sceneCabinetsData = ScriptsController.Instance?.floorController.Plan.Zones ?? [];
        CabinetTypeIn = halls.GetValueOrDefault(SceneLoader.GetCurrentScene(), CabinetType.NONE);
        initialized = true;
    }

    protected override void OnUpdate()
    {
        if (!initialized || Doll?.IsOnDraging == true) return;
        var x = Node.WorldPosition.X;
        foreach (var zone in sceneCabinetsData)
        {
            if (!zone.Contains(x)) continue;
            (Zone, CabinetTypeIn) = (zone, zone.cabinetType);
            if (CabinetTypeIn != cabinetTypeLast) Enter();
            return;
        }
    }

    void Enter()
    {
        cabinetTypeLast = CabinetTypeIn;
        cabinetChanged?.Invoke();
        if (Chance.Range(0f, 1f) >= Talkative
            || Node.GetBelow<DollsSkinController>()?.SkinIndex != MainGameController.Instance?.currentDollSkin) return;
        if (remarks.TryGetValue(CabinetTypeIn, out var remark)) VoicePlayer.Play(remark.Floor, remark.Line);
    }
}
