using static Common.Infrastructure.Scenes;

namespace Common.Services;

/// <summary>The names of the house's places in the analytics. Two scenes can belong to one place.</summary>
public static class LocationsData
{
    public const string None = "NONE";

    /// <summary>The places that are no games.</summary>
    static readonly Dictionary<Scenes, string> LocationsDict = new()
    {
        [Sidekick] = "MYSTERY_BALL_Floor_1",
        [Collections] = "COLLECTIONS",
        [ReceptionFloor_1_Customization] = "RECEPTION_CUSTOMIZATION_I_FLOOR",
        [ReceptionFloor_2_Customization] = "RECEPTION_CUSTOMIZATION_II_FLOOR",
        [ReceptionFloor_3_Customization] = "RECEPTION_CUSTOMIZATION_III_FLOOR",
        [ReceptionFloor_1] = "RECEPTION_FLOOR_1",
        [ReceptionFloor_2] = "RECEPTION_FLOOR_2",
        [ReceptionFloor_3] = "RECEPTION_FLOOR_3",
        [ReceptionFloor_4] = "RECEPTION_FLOOR_4",
        [ReceptionFloor_Roof] = "RECEPTION_FLOOR_5_ROOF",
    };

    /// <summary>The scenes that end no visit when they are left. Floors end none either.</summary>
    static readonly HashSet<Scenes> SceneExceptions =
    [
        Scenes.None, Scenes.MainMenu, Scenes.RateMeScene, NewAdsDemo, Scenes.EventScene, DebugScene, Cabinets, MakeUpStart, BarberStart,
        AccessoryPaint, ChooseAccessory,
        EditBijouterie, ChooseBijoutery, AppearanceLottery, Scenes.CharacterCustomingScene, CharacterCustomingScene1,
        ReceptionFloor_4_Customization,
        ReceptionFloor_Roof_Customization, FallingBlocks, FinishMakeUp, PhotoRoom, Transition, VideoPlayer, Intro, IntroVideo,
        AddressablesLoader, DailyReward,
    ];

    public static string? TryGetLocation(Scenes scene) =>
        LocationsDict.TryGetValue(scene, out var place) ? place
        : GameRecords.Find(scene)?.Visits is { } visits and not None ? visits : null;

    /// <summary>Whether the scene is a floor, which begins no visit.</summary>
    public static bool IsFloor(Scenes scene) => SceneFloors.All.Contains(scene);

    /// <summary>Whether the scene belongs to a place of several scenes.</summary>
    public static bool IsDouble(Scenes scene) => GameRecords.Find(scene) is { Parts.Length: > 0 };

    public static bool IsSceneException(Scenes scene) => SceneExceptions.Contains(scene) || IsFloor(scene);
}
