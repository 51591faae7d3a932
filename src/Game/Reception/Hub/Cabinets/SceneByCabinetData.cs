using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Hub.Cabinets;

/// <summary>Which scene each cabinet opens.</summary>
public static class SceneByCabinetData
{
    public const Scenes DefaultScene = Scenes.ReceptionFloor_1;

    static readonly Dictionary<CabinetType, Scenes> cabinetBySceneDict = new()
    {
        [BARBER] = Scenes.Barber,
        [NAILS] = Scenes.Prepare,
        [MAKE_UP] = Scenes.Makeup,
        [FITTING] = Scenes.FittingScene,
        [CREATE_CLOTH] = Scenes.CreateCloth,
        [CREATE_ACCESSORY] = Scenes.AccessorySelectType,
        [ACCESSORIES_BOUTIQUE] = Scenes.ChooseAccessory,
        [FRESH_BAR] = Scenes.Transition,
        [GAME_ROOM] = Scenes.Transition,
        [POOL] = Scenes.Transition,
        [SAUNA] = Scenes.Sauna,
        [SIDEKICK] = Scenes.Sidekick,
        [SPA] = Scenes.ReceptionFloor_3,
        [RECEPTION_FLOOR_IV] = Scenes.ReceptionFloor_4,
        [RECEPTION_FLOOR_ROOF] = Scenes.ReceptionFloor_Roof,
        [RECEPTION_CUSTOMIZATION_I_FLOOR] = Scenes.ReceptionFloor_1_Customization,
        [RECEPTION_CUSTOMIZATION_II_FLOOR] = Scenes.ReceptionFloor_2_Customization,
        [RECEPTION_CUSTOMIZATION_III_FLOOR] = Scenes.ReceptionFloor_3_Customization,
        [RECEPTION_CUSTOMIZATION_IV_FLOOR] = Scenes.ReceptionFloor_4_Customization,
        [RECEPTION_CUSTOMIZATION_ROOF_FLOOR] = Scenes.ReceptionFloor_Roof_Customization,
        [COLLECTIONS] = Scenes.Collections,
        [MASSAGE_ROOM] = Scenes.MassageChair,
        [PERFUME_CREATION] = Scenes.PerfumesCreation,
        [ROCK_GARDEN] = Scenes.RockGarden,
        [BONSAI_GROWING] = Scenes.BonsaiGrowing,
        [COSMETIC_CREATION] = Scenes.CosmeticsCreation,
        [MAKING_ICE_CREAM] = Scenes.MakingIceCream,
        [MAKING_COFFEE] = Scenes.MakingCoffee,
        [FASHION_SHOW] = Scenes.FashionShow,
        [COOKING_POPCORN] = Scenes.CookingPopCorn,
        [CARBONATED_DRINKS] = Scenes.CarbonatedDrinks,
    };

    public static Scenes GetSceneByCabinetType(CabinetType cabinet) => cabinetBySceneDict.GetValueOrDefault(cabinet, DefaultScene);
}
