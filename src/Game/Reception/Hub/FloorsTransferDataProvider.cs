using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Hub;

/// <summary>Decides how a doll enters a floor, by the place from which it comes.</summary>
public static class FloorsTransferDataProvider
{
    static readonly HashSet<CabinetType> backFromElevatorCabinets =
        [RECEPTION_FLOOR_I, RECEPTION_FLOOR_II, RECEPTION_FLOOR_III, RECEPTION_FLOOR_IV, RECEPTION_FLOOR_ROOF];

    static readonly HashSet<CabinetType> backFromPositionsCabinets =
    [
        RECEPTION_CUSTOMIZATION_I_FLOOR, RECEPTION_CUSTOMIZATION_II_FLOOR, RECEPTION_CUSTOMIZATION_III_FLOOR,
        RECEPTION_CUSTOMIZATION_IV_FLOOR, RECEPTION_CUSTOMIZATION_ROOF_FLOOR, GAME_ROOM, GYM, SPA, POOL, COLLECTIONS,
    ];

    /// <summary>True for a doll that steps out of the elevator.</summary>
    public static bool IsCabinetElevatorEnterLogic(CabinetType from) => backFromElevatorCabinets.Contains(from);

    /// <summary>True for a doll that stands at the cabinet's door.</summary>
    public static bool IsCabinetPositionEnterLogic(CabinetType from) =>
        backFromPositionsCabinets.Contains(from) || GameRecords.Find(from) != null;
}
