/*
 * Turns a cabinet into a scene by asking the table first, then the cabinet's game record, and last
 * falling back to the default, so that a cabinet known to neither still leads somewhere.
 */
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Hub.Cabinets;

/// <summary>Finds the scene that a cabinet opens: its game, a room with several games, or what is listed here.</summary>
public static class SceneByCabinetData
{
    public const Scenes DefaultScene = Scenes.ReceptionFloor_1;

    /// <summary>
    /// An entry here wins over a game record of the same cabinet. Cabinets may share a scene, so
    /// the way back from scene to cabinet is not unique.
    /// </summary>
    static readonly Dictionary<CabinetType, Scenes> cabinetBySceneDict = new()
    {
        [ACCESSORIES_BOUTIQUE] = Scenes.ChooseAccessory,
        [FRESH_BAR] = Scenes.Transition,
        [GAME_ROOM] = Scenes.Transition,
        [POOL] = Scenes.Transition,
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
    };

    /// <summary>
    /// SPA gives ReceptionFloor_3 without a look at GameRecords; a cabinet with no entry and no
    /// record gives ReceptionFloor_1.
    /// </summary>
    public static Scenes GetSceneByCabinetType(CabinetType cabinet) =>
        cabinetBySceneDict.TryGetValue(cabinet, out var scene) ? scene : GameRecords.Find(cabinet)?.Scene ?? DefaultScene;
}
