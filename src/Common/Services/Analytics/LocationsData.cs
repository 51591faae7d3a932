using static Common.Infrastructure.Scenes;

namespace Common.Services;

/// <summary>The places of the house by the names under which visits are noted. Two scenes can be one place.</summary>
public static class LocationsData
{
    public const string None = "NONE";

    static readonly Dictionary<Scenes, string> LocationsDict = new()
    {
        [Barber] = "BARBER_Floor_1",
        [IterationBarber] = "BARBER_Floor_1",
        [Prepare] = "NAILS_Floor_1",
        [Paint] = "NAILS_Floor_1",
        [AccessorySelectType] = "CREATE_ACCESSORY_Floor_1",
        [AccessoryCreation] = "CREATE_ACCESSORY_Floor_1",
        [Makeup] = "MAKE_UP_Floor_1",
        [FittingScene] = "FITTING_Floor_1",
        [CreateCloth] = "CREATE_CLOTH_Floor_1",
        [Sidekick] = "MYSTERY_BALL_Floor_1",
        [AirHockey] = "GAME_AIR_HOCKEY_Floor_2",
        [Pachinko] = "GAME_PACHINKO_Floor_2",
        [Pinball] = "GAME_PINBALL_Floor_2",
        [ConnectPair] = "GAME_CONNECT_PAIR_Floor_2",
        [HealthyBar] = "FRESH_BAR_Floor_2",
        [WaterAerobics] = "POOL_WATER_AEROBICS_Floor_3",
        [WaterVolleyball] = "POOL_WATER_VOLLEYBALL_Floor_3",
        [SwimmingCompetition] = "POOL_WATER_COMPETITION_Floor_3",
        [Sauna] = "SAUNA_Floor_3",
        [MassageChair] = "MASSAGE_ROOM_Floor_4",
        [PerfumesCreation] = "PERFUME_CREATION_Floor_4",
        [BonsaiGrowing] = "BONSAI_GROWING_Floor_4",
        [RockGarden] = "ROCK_GARDEN_Floor_4",
        [CosmeticsCreation] = "COSMETIC_CREATION_Floor_4",
        [MakingIceCream] = "MAKING_ICE_CREAM_Floor_5",
        [MakingCoffee] = "MAKING_COFFEE_Floor_5",
        [CarbonatedDrinks] = "CARBONATED_DRINKS_Floor_5",
        [CookingPopCorn] = "COOKING_POPCORN_Floor_5",
        [FashionShow] = "FASHION_SHOW_Floor_5",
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

    static readonly HashSet<Scenes> LocationsDouble = [Barber, IterationBarber, Prepare, Paint, AccessorySelectType, AccessoryCreation];

    /// <summary>Leaving one of these ends no visit, nor does leaving a floor.</summary>
    static readonly HashSet<Scenes> SceneExceptions =
    [
        Scenes.None, Scenes.MainMenu, Scenes.RateMeScene, NewAdsDemo, Scenes.EventScene, DebugScene, Cabinets, MakeUpStart, BarberStart,
        AccessoryPaint, ChooseAccessory,
        EditBijouterie, ChooseBijoutery, AppearanceLottery, Scenes.CharacterCustomingScene, CharacterCustomingScene1,
        ReceptionFloor_4_Customization,
        ReceptionFloor_Roof_Customization, FallingBlocks, FinishMakeUp, PhotoRoom, Transition, VideoPlayer, Intro, IntroVideo,
        AddressablesLoader, DailyReward,
    ];

    public static string? TryGetLocation(Scenes scene) => LocationsDict.GetValueOrDefault(scene);

    /// <summary>A floor: entering it begins no visit.</summary>
    public static bool IsFloor(Scenes scene) => SceneFloors.All.Contains(scene);

    /// <summary>One of two scenes that are one place.</summary>
    public static bool IsDouble(Scenes scene) => LocationsDouble.Contains(scene);

    public static bool IsSceneException(Scenes scene) => SceneExceptions.Contains(scene) || IsFloor(scene);
}
